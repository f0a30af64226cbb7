import { createReducer } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { keepResponses } from '@/store/requestAction';
import type { Sender } from '../services/GiftCardServiceTypes';
import { type CardChange, GiftCardActions } from './GiftCardActions';

type Json = Record<string, unknown>;

export interface GiftCardState
  extends Record<'giftCardProduct' | 'cart' | 'formerCart' | 'giftCards', Json | null> {
  /** The cards that were copied into this cart from the former one. */
  copies: Json | null;
  /** Changes since the list was last read. */
  unreadChanges: CardChange[];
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
  copies: null,
  giftCards: null,
  unreadChanges: [],
  sender: null,
  isSenderProved: false,
  shownLoginInFlow: false,
  error: {},
  loaders: {},
};

const cardsIn = (list: Json | null) => (list?.giftCardEntries ?? []) as Json[];

/** A card without its number, which changes with the cart and its other cards. */
const cardKey = (card: Json): string => JSON.stringify({ ...card, cartEntryNumber: '' });

/** The cards stay in the store until the next cart has them. */
function makeCartFormer(state: GiftCardState): void {
  state.formerCart = state.cart ?? state.formerCart;
  state.cart = null;
}

export const giftCardReducer = createReducer(initialGiftCardState, (builder) => {
  keepResponses(builder, { giftCards: GiftCardActions.loadOrCreateCart });
  builder
    .addCase(GiftCardActions.productChosen, (state, { payload }) => {
      state.giftCardProduct = payload;
    })
    .addCase(GiftCardActions.cartOpened, (state, { payload }) => ({
      ...state,
      ...payload,
      copies: payload.giftCards,
      unreadChanges: [],
    }))
    .addCase(GiftCardActions.cardChanged, (state, { payload }) => {
      state.unreadChanges.push(payload);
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
    // Only its guest can open the cart.
    .addCase(UserActions.loginUserSuccess, makeCartFormer)
    .addCase(GiftCardActions.cartExpired, makeCartFormer)
    .addCase(GiftCardActions.forgetGiftCards, (state, { payload: cartId }) => {
      const { cart, formerCart } = state;
      // A shop may give out the same cart again.
      const isCopied = cart && formerCart && formerCart.cartId === cartId && cart.cartId !== cartId;
      if (!isCopied) return initialGiftCardState;
      // Only what was in that cart is paid. The others wait for the next one.
      const cards = cardsIn(state.giftCards);
      for (const paidKey of cardsIn(state.copies).map(cardKey)) {
        const index = cards.map(cardKey).indexOf(paidKey);
        if (index >= 0) cards.splice(index, 1);
      }
      return makeCartFormer(state);
    })
    .addMatcher(GiftCardActions.loadOrCreateCart.done.match, (state) => {
      state.unreadChanges = [];
    });
});
