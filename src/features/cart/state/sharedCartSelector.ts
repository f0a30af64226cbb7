import { createSelector } from '@reduxjs/toolkit';
import { flagOf } from '@/utils/flagOf';
import { type CartState, initialCartState } from './cartReducer';

export interface State {
  cart?: unknown;
}

export interface FreeDelivery {
  threshold: number;
  missingAmount: number;
}

export const cartState = ({ cart }: State): CartState => (cart as CartState | undefined) ?? initialCartState;

export const selectField =
  <Place extends keyof CartState>(place: Place) =>
  (state: State): CartState[Place] =>
    cartState(state)[place];

interface Shippable {
  products?: string[];
  cartItems?: { sku: string; internalAttributes?: { isInternationalShippable?: unknown } }[];
}

/** Articles from abroad. Hybris lists them, Broadleaf marks them in the cart. */
const readArticlesFromAbroad = (answer: unknown): readonly string[] => {
  const { products = [], cartItems = [] } = (answer ?? {}) as Shippable;
  const markedItems = cartItems.filter(({ internalAttributes }) =>
    flagOf(internalAttributes?.isInternationalShippable),
  );
  return [...products, ...markedItems.map(({ sku }) => sku)];
};

export const sharedCartSelector = {
  isCartLoading: (state: State): boolean => cartState(state).loaders.cart ?? false,
  getCartError: (state: State): string => cartState(state).error.cart ?? '',

  getBillingDetails: selectField('billingDetails'),
  getShippingDetails: selectField('shippingDetails'),
  showsUpsell: selectField('showsUpsell'),
  getArticlesFromAbroad: createSelector(selectField('articlesFromAbroad'), readArticlesFromAbroad),
  getRefusedArticles: selectField('refusedArticles'),
  /** Tells whether the cart may have changed since its lines were last read. */
  isCartDirty: selectField('isDirty'),
};
