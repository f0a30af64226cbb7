import { createReducer } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { CommonActions } from '@/store/CommonActions';
import { keepAnswers } from '@/store/requestAction';
import type { Sender } from '../services/GiftCardServiceTypes';
import { GiftCardActions, type UpdateGiftCard } from './GiftCardActions';

type Json = Record<string, unknown>;

export interface GiftCardState
  extends Record<'giftCardProduct' | 'cart' | 'formerCart' | 'giftCards', Json | null> {
  /** Changes since the list was last read. */
  unread: Pick<UpdateGiftCard, 'cartEntryNumber' | 'data'>[];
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
  formerCart: null,
  giftCards: null,
  unread: [],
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
    .addCase(GiftCardActions.cartOpened, (state, { payload }) => ({ ...state, ...payload, unread: [] }))
    .addCase(GiftCardActions.cardChanged, (state, { payload }) => {
      state.unread.push(payload);
    })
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
      state.formerCart = state.cart ?? state.formerCart;
      state.cart = null;
    })
    .addCase(GiftCardActions.forgetGiftCards, () => initialGiftCardState)
    .addCase(CommonActions.resetProductState, () => initialGiftCardState)
    .addMatcher(GiftCardActions.fetchGiftCardList.done.match, (state) => {
      state.unread = [];
    });
});
