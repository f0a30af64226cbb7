import { createReducer } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { CommonActions } from '@/store/CommonActions';
import { keepAnswers } from '@/store/requestAction';
import type { Sender } from '../services/GiftCardServiceTypes';
import { GiftCardActions } from './GiftCardActions';

type Json = Record<string, unknown>;

export interface GiftCardState extends Record<'giftCardProduct' | 'cart' | 'giftCards', Json | null> {
  /** The buyer's details as typed so far. */
  sender: Sender | null;
  /** A code has confirmed the buyer's number. */
  isSenderProved: boolean;
  shownLoginInFlow: boolean;
  error: { giftCards?: string };
  loaders: { giftCards?: boolean };
}

export const initialGiftCardState: GiftCardState = {
  giftCardProduct: null,
  cart: null,
  giftCards: null,
  sender: null,
  isSenderProved: false,
  shownLoginInFlow: false,
  error: {},
  loaders: {},
};

export const giftCardReducer = createReducer(initialGiftCardState, (builder) => {
  keepAnswers(builder, { giftCards: GiftCardActions.fetchGiftCardList });
  builder
    .addCase(GiftCardActions.productChosen, (state, { payload }) => {
      state.giftCardProduct = payload;
    })
    .addCase(GiftCardActions.cartOpened, (state, { payload }) => ({ ...state, ...payload }))
    .addCase(GiftCardActions.senderTyped, (state, { payload }) => {
      state.sender = payload;
    })
    .addCase(GiftCardActions.senderProved, (state, { payload }) => {
      state.isSenderProved = payload;
    })
    .addCase(GiftCardActions.setLoginShownInGiftCardFlow, (state) => {
      state.shownLoginInFlow = true;
    })
    // Only its guest can open the cart. The cards stay here until they lie in the shopper's own.
    .addCase(UserActions.loginUserSuccess, (state) => {
      state.cart = null;
    })
    .addCase(GiftCardActions.forgetGiftCards, () => initialGiftCardState)
    .addCase(CommonActions.resetProductState, () => initialGiftCardState);
});
