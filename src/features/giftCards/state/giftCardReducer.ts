import { createReducer } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { CommonActions } from '@/store/CommonActions';
import { keepAnswers } from '@/store/requestAction';
import { GiftCardActions } from './GiftCardActions';

type Json = Record<string, unknown>;
export type GiftCardPlace = 'giftCardProduct' | 'denominations' | 'giftCards';

export interface GiftCardState extends Record<GiftCardPlace | 'cart', Json | null> {
  shownLoginInFlow: boolean;
  error: Partial<Record<GiftCardPlace, string>>;
  loaders: Partial<Record<GiftCardPlace, boolean>>;
}

const nothing = { giftCardProduct: null, cart: null, denominations: null, giftCards: null };

export const initialGiftCardState: GiftCardState = {
  ...nothing,
  shownLoginInFlow: false,
  error: {},
  loaders: {},
};

export const giftCardReducer = createReducer(initialGiftCardState, (builder) => {
  keepAnswers(builder, {
    giftCardProduct: GiftCardActions.fetchGiftCardDetails,
    denominations: GiftCardActions.fetchGiftCardDenominations,
    giftCards: GiftCardActions.fetchGiftCardList,
  });
  builder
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
    .addCase(CommonActions.resetProductState, () => initialGiftCardState)
    // What is known of the former design no longer holds.
    .addMatcher(GiftCardActions.fetchGiftCardDetails.match, (state) => Object.assign(state, nothing))
    .addMatcher(GiftCardActions.fetchGiftCardDenominations.match, (state) => {
      state.denominations = null;
    });
});
