import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { UserActionTypes } from '@/features/session/state/UserActionTypes';
import { CommonActionTypes } from '@/store/CommonActions';

type Json = Record<string, unknown>;
type Kept = 'giftCardProduct' | 'cart' | 'denominations' | 'giftCards';
export type GiftCardRequestKind = Kept | 'addGiftCard' | 'updateGiftCard' | 'deleteGiftCard';

export interface GiftCardState extends Record<Kept, Json | null> {
  shownLoginInFlow: boolean;
  error: Record<GiftCardRequestKind, string>;
  loaders: Record<GiftCardRequestKind, boolean>;
}

/** Requests by type, with the data that each makes outdated at once. */
const REQUESTS: Record<string, [kind: GiftCardRequestKind, forgotten?: Kept[]]> = {
  'GiftCard/FETCH': ['giftCardProduct', ['giftCardProduct', 'denominations', 'cart', 'giftCards']],
  'GiftCard/INITIALIZE_CART': ['cart'],
  'GiftCard/FETCH_DENOMINATIONS': ['denominations', ['denominations']],
  'GiftCard/FETCH_GIFTCARDS': ['giftCards'],
  'GiftCard/ADD_GIFTCARD': ['addGiftCard'],
  'GiftCard/UPDATE_GIFTCARD': ['updateGiftCard'],
  'GiftCard/DELETE_GIFTCARD': ['deleteGiftCard'],
};

const forAll = <Value>(value: Value) =>
  Object.fromEntries(Object.values(REQUESTS).map(([kind]) => [kind, value])) as Record<
    GiftCardRequestKind,
    Value
  >;

export const initialGiftCardState: GiftCardState = {
  giftCardProduct: null,
  cart: null,
  denominations: null,
  giftCards: null,
  shownLoginInFlow: false,
  error: forAll(''),
  loaders: forAll(false),
};

interface Outcome extends UnknownAction {
  payload?: Json;
  error?: string;
}

const [SUCCESS, FAILURE] = ['_SUCCESS', '_FAILURE'];

export const giftCardReducer = createReducer(initialGiftCardState, (builder) => {
  for (const [type, [kind, forgotten = []]] of Object.entries(REQUESTS)) {
    builder
      .addCase(type, (state) => {
        for (const place of forgotten) state[place] = null;
        state.loaders[kind] = true;
        state.error[kind] = '';
      })
      .addCase(type + SUCCESS, (state, { payload }: Outcome) => {
        if (payload) state[kind as Kept] = payload;
        state.loaders[kind] = false;
      })
      .addCase(type + FAILURE, (state, { error = '' }: Outcome) => {
        state.error[kind] = error;
        state.loaders[kind] = false;
      });
  }
  builder
    .addCase('GiftCard/SHOWN_LOGIN', (state) => {
      state.shownLoginInFlow = true;
    })
    // Only its guest can open the cart.
    .addCase(UserActionTypes.AUTH.LOGIN_USER_SUCCESS, (state) => {
      state.cart = null;
      state.giftCards = null;
    })
    .addCase('GiftCard/FORGET', () => initialGiftCardState)
    .addCase(CommonActionTypes.RESET_PRODUCT_STATE, () => initialGiftCardState);
});
