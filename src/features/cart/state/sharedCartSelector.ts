import { createSelector } from '@reduxjs/toolkit';
import { flagOf } from '@/utils/flagOf';
import { type CartState, initialCartState } from './cartReducer';

export interface State {
  cart?: unknown;
}

export interface FreeDelivery {
  threshold: number;
  missing: number;
}

export const cartOf = ({ cart }: State): CartState => (cart as CartState | undefined) ?? initialCartState;

export const read =
  <Place extends keyof CartState>(place: Place) =>
  (state: State): CartState[Place] =>
    cartOf(state)[place];

interface Shippable {
  products?: string[];
  cartItems?: { sku: string; internalAttributes?: { isInternationalShippable?: unknown } }[];
}

/** Articles from abroad. Hybris lists them, Broadleaf marks them in the cart. */
const articlesFromAbroad = (answer: unknown): readonly string[] => {
  const { products = [], cartItems = [] } = (answer ?? {}) as Shippable;
  const marked = cartItems.filter(({ internalAttributes }) =>
    flagOf(internalAttributes?.isInternationalShippable),
  );
  return [...products, ...marked.map(({ sku }) => sku)];
};

/** Selectors of both roots. */
export const sharedCartSelector = {
  isCartLoading: (state: State): boolean => cartOf(state).loaders.cart ?? false,
  getCartError: (state: State): string => cartOf(state).error.cart ?? '',

  getBillingDetails: read('billingDetails'),
  getShippingDetails: read('shippingDetails'),
  showsUpsell: read('showsUpsell'),
  /** The articles that are sent from another country. */
  getArticlesFromAbroad: createSelector(read('shippableProducts'), articlesFromAbroad),
  /** Articles that the last refusal has named as gone. */
  getOutOfStockProducts: read('oosProducts'),
  /** Tells whether the cart may have changed since its lines were last read. */
  isCartDirty: read('isDirty'),
};
