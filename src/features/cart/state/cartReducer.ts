import { createReducer } from '@reduxjs/toolkit';
import { UserActions } from '@/features/session/state/UserActions';
import { isHybris } from '@/root';
import { CommonActions } from '@/store/CommonActions';
import { keepResponses } from '@/store/requestAction';
import { keepOrder } from '@/utils/keepOrder';
import { CartActions } from './CartActions';
import type { CartLevel, RefusedArticles } from './CartRequests';

type Json = Record<string, unknown>;

export interface CartState {
  /** The cart in the form of the root's back end. */
  cart: Json | null;
  /** The Hybris root's cart as it was last read with its lines. */
  basketData: Json | null;
  /** Cart for gift cards, paid separately from the basket. */
  separateCart: Json | null;
  isDirty: boolean;
  billingDetails: Json | null;
  shippingDetails: Json | null;
  articlesFromAbroad: unknown;
  funnelMessage: Json | null;
  /** Separate delivery details, for purchases beside the basket. */
  buyNow: { qrtBillingPageData?: Json } | null;
  refusedArticles: RefusedArticles;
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
  articlesFromAbroad: null,
  funnelMessage: null,
  buyNow: null,
  refusedArticles: {},
  marketingMessages: null,
  showsUpsell: true,
  loaders: {},
  error: {},
};

const cartIdOf = (cart: Json | null | undefined) => (isHybris ? cart?.code : cart?.id);

/** Late answers must not undo newer ones. Only Broadleaf numbers its carts. */
const hasOlderVersion = (cart: Json, storedCart: Json | null): boolean =>
  !isHybris && cart.id === storedCart?.id && Number(cart.version) < Number(storedCart?.version);

/** Lists the lines as the shopper knows them: each answer may have another order. Only Hybris numbers its lines. */
function sortLines(cart: Json, shownCart: Json | null): Json {
  const { entries, cartItems } = cart as { entries?: Json[]; cartItems?: Json[] };
  if (entries)
    return {
      ...cart,
      entries: [...entries].sort((one, other) => Number(one.entryNumber) - Number(other.entryNumber)),
    };
  const shownItems = (shownCart?.cartItems ?? []) as Json[];
  return cartItems ? { ...cart, cartItems: keepOrder(cartItems, shownItems, ({ id }) => id) } : cart;
}

function storeCart(state: CartState, cart: Json | null, level: CartLevel = 'FULL'): void {
  if (!cart || hasOlderVersion(cart, state.cart)) return;
  if (cartIdOf(cart) !== cartIdOf(state.cart)) state.basketData = null;
  state.cart = sortLines(cart, state.basketData);
  if (level !== 'BASIC') state.basketData = state.cart;
}

/**
 * Replaces this cart wherever the state holds it: basket, delivery, payment, buy now. A response about delivery or
 * payment may leave out the lines and the guid, which it can't change.
 */
function replaceCartCopies(state: CartState, response?: Json | null): void {
  if (!response) return;
  const knownCarts = [state.basketData, state.shippingDetails?.cart, state.buyNow?.qrtBillingPageData?.cart];
  const knownCart = knownCarts.find((known) => cartIdOf(known as Json | null) === cartIdOf(response)) as Json;
  const { entries = knownCart?.entries, guid = knownCart?.guid } = response;
  const cart = isHybris ? { ...response, entries, guid } : response;
  const { cart: basket, billingDetails, shippingDetails, buyNow } = state;
  const buyNowData = buyNow?.qrtBillingPageData;
  const isSame = (storedCart: unknown): boolean => cartIdOf(storedCart as Json | null) === cartIdOf(cart);
  // A cart for gift cards begins with a single id: a shopper's with its code, a guest's with its guid.
  const separateGuid = state.separateCart?.guid;
  const isSeparate = isHybris && separateGuid !== undefined && [cart.code, cart.guid].includes(separateGuid);
  if (isSeparate) state.separateCart = cart;
  // Answers about an earlier purchase beside the basket may come late.
  else if (!isSame(buyNowData?.cart) && (!basket || isSame(basket))) storeCart(state, cart);
  for (const details of [billingDetails, shippingDetails, buyNowData]) {
    if (details && isSame(details.cart)) details.cart = cart;
  }
}

export const cartReducer = createReducer(initialCartState, (builder) => {
  keepResponses(builder, {
    shippingDetails: CartActions.getShippingDetails,
    articlesFromAbroad: CartActions.getArticlesFromAbroad,
    funnelMessage: CartActions.fetchFunnelMessage,
    buyNow: CartActions.buyNow,
  });
  builder
    .addCase(CartActions.getCart, ({ loaders, error }) => {
      loaders.cart = true;
      delete error.cart;
    })
    .addCase(CartActions.saveCart, (state, { payload, meta }) => {
      state.loaders.cart = false;
      state.isDirty = meta.level === 'BASIC';
      delete state.error.cart;
      storeCart(state, payload, meta.level);
    })
    .addCase(CartActions.getCartFailure, (state, { payload }) => {
      state.loaders.cart = false;
      state.error.cart = payload;
      state.isDirty = true;
    })
    .addCase(CartActions.clearCart, (state) => {
      delete state.error.cart;
      // The next basket may be offered something again.
      Object.assign(state, { cart: null, basketData: null, isDirty: false, showsUpsell: true, loaders: {} });
    })
    .addCase(CartActions.markCartDirty, (state, { payload }) => {
      state.isDirty = payload;
      // An earlier failure is no reason against reading the cart now.
      if (payload) delete state.error.cart;
    })
    .addCase(CartActions.setSeparateCart, (state, { payload }) => {
      state.separateCart = payload as Json | null;
    })
    .addCase(CartActions.saveRefusedArticles, (state, { payload }) => {
      state.refusedArticles = payload;
    })
    .addCase(CartActions.saveMarketingMessages, (state, { payload }) => {
      state.marketingMessages = payload;
    })
    .addCase(CartActions.setShowsUpsell, (state, { payload }) => {
      state.showsUpsell = payload;
    })
    .addCase(CartActions.getCartOvantiPoints.done, ({ cart, basketData }, { payload }) => {
      const { totalLoyaltyPoints } = payload as Json;
      for (const storedCart of [cart, basketData])
        if (storedCart && totalLoyaltyPoints !== undefined) Object.assign(storedCart, { totalLoyaltyPoints });
    })
    .addCase(CartActions.saveBillingDetails, (state, { payload }) => {
      state.billingDetails = payload;
      replaceCartCopies(state, payload?.cart as Json | undefined);
    })
    // Requests of a guest are dropped with the sign-in.
    .addCase(UserActions.loginUserSuccess, (state) => {
      state.loaders = {};
    })
    .addCase(CommonActions.resetUserState, () => initialCartState)
    .addCase(CartActions.saveCartDelivery, (state, { payload }) => replaceCartCopies(state, payload));
});
