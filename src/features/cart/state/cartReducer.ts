import { createReducer, isAnyOf } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { isHybris } from '@/root';
import { CommonActions } from '@/store/CommonActions';
import { keepResponses } from '@/store/requestAction';
import { CartActions } from './CartActions';
import type { CartLevel } from './CartRequests';

type Json = Record<string, unknown>;

export interface CartState {
  /** The cart in the form of the root's back end. */
  cart: Json | null;
  /** The Hybris root's cart as it was last read with its lines. */
  basketData: Json | null;
  /** Paid beside the basket, which stays as it is: gift cards have a cart of their own. */
  separateCart: Json | null;
  isDirty: boolean;
  billingDetails: Json | null;
  shippingDetails: Json | null;
  shippableProducts: unknown;
  funnelMessage: Json | null;
  fulFillmentoptions: { name: string }[];
  /** Separate delivery details, for purchases beside the basket. */
  buyNow: { qrtBillingPageData?: Json } | null;
  /** Articles that a refusal has named as gone. */
  oosProducts: readonly string[];
  marketingMessages: unknown;
  showsUpsell: boolean;
  loaders: { cart?: boolean };
  error: { cart?: string };
}

export const initialCartState: CartState = {
  cart: null,
  basketData: null,
  separateCart: null,
  isDirty: false,
  billingDetails: null,
  shippingDetails: null,
  shippableProducts: null,
  funnelMessage: null,
  fulFillmentoptions: [],
  buyNow: null,
  oosProducts: [],
  marketingMessages: null,
  showsUpsell: true,
  loaders: {},
  error: {},
};

const idOf = (cart: Json | null | undefined) => (isHybris ? cart?.code : cart?.id);

/** Late answers must not undo newer ones. Only Broadleaf numbers its carts. */
const isOlder = (cart: Json, storedCart: Json | null): boolean =>
  !isHybris && cart.id === storedCart?.id && Number(cart.version) < Number(storedCart?.version);

function storeCart(state: CartState, cart: Json | null, fields: CartLevel = 'FULL'): void {
  if (!cart || isOlder(cart, state.cart)) return;
  if (idOf(cart) !== idOf(state.cart)) state.basketData = null;
  state.cart = cart;
  if (fields !== 'BASIC') state.basketData = cart;
}

/** Updates the copies of the cart in the data of delivery and payment. */
function updateCartCopies(state: CartState, cart?: Json | null): void {
  if (!cart) return;
  // A cart for gift cards begins with a single id: a shopper's with its code, a guest's with its guid.
  const separateGuid = state.separateCart?.guid;
  if (isHybris && separateGuid !== undefined && [cart.code, cart.guid].includes(separateGuid)) {
    state.separateCart = cart;
    if (state.billingDetails) state.billingDetails.cart = cart;
    return;
  }
  const { cart: basket, billingDetails, shippingDetails, buyNow } = state;
  const buyNowData = buyNow?.qrtBillingPageData;
  const isSame = (storedCart: unknown): boolean => idOf(storedCart as Json | null) === idOf(cart);
  // Answers about an earlier purchase beside the basket may come late.
  if (!isSame(buyNowData?.cart) && (!basket || isSame(basket))) storeCart(state, cart);
  for (const details of [billingDetails, shippingDetails, buyNowData]) {
    if (details && isSame(details.cart)) details.cart = cart;
  }
}

const { getBillingDetails, addClickCollect } = CartActions;

export const cartReducer = createReducer(initialCartState, (builder) => {
  keepResponses(builder, {
    billingDetails: getBillingDetails,
    shippingDetails: CartActions.getShippingDetails,
    shippableProducts: CartActions.fetchIsMdcCartProductDetails,
    fulFillmentoptions: CartActions.getFulfillmentOptionsForCart,
    funnelMessage: CartActions.fetchFunnelMessage,
    buyNow: CartActions.buyNow,
  });
  builder
    .addCase(CartActions.getCart, ({ loaders, error }) => {
      loaders.cart = true;
      delete error.cart;
    })
    .addCase(CartActions.getCartSuccess, (state, { payload, meta }) => {
      state.loaders.cart = false;
      delete state.error.cart;
      storeCart(state, payload, meta.fields);
    })
    .addCase(CartActions.getCartFailure, (state, { payload }) => {
      state.loaders.cart = false;
      state.error.cart = payload;
      state.isDirty = true;
    })
    .addCase(CartActions.saveCart, (state, { payload }) => {
      state.loaders.cart = false;
      state.isDirty = false;
      delete state.error.cart;
      storeCart(state, payload as object as Json);
    })
    .addCase(CartActions.clearCart, (state) =>
      // The next basket may be offered something again.
      Object.assign(state, { cart: null, basketData: null, isDirty: false, showsUpsell: true }),
    )
    .addCase(CartActions.markCartDirty, (state, { payload }) => {
      state.isDirty = payload;
      // An earlier failure is no reason against reading the cart now.
      if (payload) delete state.error.cart;
    })
    .addCase(CartActions.setSeparateCart, (state, { payload }) => {
      state.separateCart = payload as Json | null;
    })
    .addCase(CartActions.saveOosProducts, (state, { payload }) => {
      state.oosProducts = payload as string[];
    })
    .addCase(CartActions.saveMarketingMessage, (state, { payload }) => {
      state.marketingMessages = payload;
    })
    .addCase(CartActions.showUpSell, (state, { payload }) => {
      state.showsUpsell = payload;
    })
    .addCase(CartActions.getCartOvantiPoints.done, ({ cart, basketData }, { payload }) => {
      for (const storedCart of [cart, basketData]) if (storedCart) Object.assign(storedCart, payload);
    })
    .addCase(addClickCollect.done, (state, { payload }) => {
      state.billingDetails = payload as Json;
    })
    // Requests of a guest are dropped with the sign-in.
    .addCase(UserActions.loginUserSuccess, (state) => {
      state.loaders = {};
    })
    .addCase(CommonActions.resetUserState, () => initialCartState)
    .addCase(CartActions.deliveryChanged, (state, { payload }) => updateCartCopies(state, payload))
    // Later steps have the cart inside their answer.
    .addMatcher(isAnyOf(getBillingDetails.done, addClickCollect.done), (state, { payload }) =>
      updateCartCopies(state, (payload as { cart?: Json } | null)?.cart),
    );
});
