import { type CartRequestKind, type CartState, initialCartState } from './cartReducer';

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

const isLoading = (kind: CartRequestKind) => (state: State) => cartOf(state).loaders[kind] ?? false;
const errorOf = (kind: CartRequestKind) => (state: State) => cartOf(state).error[kind] ?? '';

const NONE: readonly unknown[] = [];

/** The back ends answer with a list, with a record that holds one, or with a cart. */
function productsOf(answer: unknown): readonly unknown[] {
  if (Array.isArray(answer)) return answer;
  const { products, cartItems } = (answer ?? {}) as { products?: unknown[]; cartItems?: unknown[] };
  return products ?? cartItems ?? NONE;
}

/** What is read alike in both roots. */
export const sharedCartSelector = {
  getCartLoading: isLoading('cart'),
  getCreateCartLoading: isLoading('create'),
  getShippingLoading: isLoading('shipping'),
  getBillingLoading: isLoading('billing'),
  getCartError: errorOf('cart'),
  getShippingErrorMessage: errorOf('shipping'),

  getBillingDetails: read('billingDetails'),
  getShippingDetails: (state: State, _isFromBasket = false) => cartOf(state).shippingDetails,
  getIsWalletRedeemEligible: (state: State, _isFromBasket = false): boolean =>
    cartOf(state).shippingDetails?.isWalletRedeemEligible === true,
  getDeliveryEstimate: read('deliveryEstimate'),
  showUpsellScreen: read('showsUpsell'),
  /** What ships abroad. */
  getIsMdcProducts: (state: State): readonly unknown[] => productsOf(cartOf(state).shippableProducts),
  /** Whether the cart may have changed since it was last read with its lines. */
  isCartDirty: read('isDirty'),
};
