import { createSelector } from '@reduxjs/toolkit';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { Cart } from '../models/Cart';
import {
  cartState,
  type FreeDelivery,
  type State,
  selectField,
  sharedCartSelector,
} from './sharedCartSelector';

const selectCart = (place: 'cart' | 'basketData') =>
  createSelector(selectField(place), (json) => (json ? readModel(Cart, json) : null));

const getCart = selectCart('cart');
const getBasketData = selectCart('basketData');

const countPieces = (state: State) => cartState(state).cart?.totalUnitCount as number | undefined;

export const CartSelector = {
  ...sharedCartSelector,
  /** The last answer about the shopper's cart. A basic answer has no lines. */
  getCart,
  /** The cart as it was last read with its lines. */
  getBasketData,
  getBasketCount: (state: State): number => countPieces(state) ?? 0,
  /** False for a member’s cart that was found and not read yet. */
  isPieceCountKnown: (state: State): boolean => countPieces(state) !== undefined,
  /** The order value from which delivery is free, with the missing amount; nothing when there is none. */
  getFreeDelivery: createSelector(getBasketData, (cart): FreeDelivery | null => {
    const { freeShippingAmount: threshold = 0, missingForFreeDelivery: missingAmount } = cart ?? {};
    // Two zeros come from shops where it never is.
    const isUnknown = missingAmount === undefined || threshold + missingAmount === 0;
    return isUnknown ? null : { threshold, missingAmount };
  }),
  /** Tells whether the basket's page has to read the cart again. */
  shouldRefreshCart: (state: State): boolean =>
    cartState(state).isDirty || !ConfigHelper.isBasketOptimisationEnabled(),
};
