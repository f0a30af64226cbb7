import { createReducer } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { CommonActions } from '@/store/CommonActions';
import { keepAnswers } from '@/store/requestAction';
import { GiftCardActions } from './GiftCardActions';

type Json = Record<string, unknown>;

export interface GiftCardState extends Record<'giftCardProduct' | 'cart' | 'giftCards', Json | null> {
  shownLoginInFlow: boolean;
  error: { giftCards?: string };
  loaders: { giftCards?: boolean };
}

export const initialGiftCardState: GiftCardState = {
  giftCardProduct: null,
  cart: null,
  giftCards: null,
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
    .addCase(GiftCardActions.cartOpened, (state, { payload }) => {
      state.cart = payload;
    })
    .addCase(GiftCardActions.setLoginShownInGiftCardFlow, (state) => {
      state.shownLoginInFlow = true;
    })
    // Only its guest can open the cart.
    .addCase(UserActions.loginUserSuccess, (state) => {
      state.cart = null;
      state.giftCards = null;
    })
    .addCase(GiftCardActions.forgetGiftCards, () => initialGiftCardState)
    .addCase(CommonActions.resetProductState, () => initialGiftCardState);
});
