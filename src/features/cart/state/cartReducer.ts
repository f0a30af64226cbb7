import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import { UserActionTypes } from '@/features/session/state/UserActionTypes';
import { isHybris } from '@/root';
import { CommonActionTypes } from '@/store/CommonActions';
import { CartActionTypes as Types } from './CartActionTypes';
import type { CartLevel } from './CartRequests';

type Json = Record<string, unknown>;

export interface CartState {
  /** The cart in the form of the root's back end. */
  cart: Json | null;
  /** The Hybris root's cart as it was last read with its lines. */
  basketData: Json | null;
  /** Paid beside the basket, which stays as it is: gift cards have a cart of their own. */
  checkoutCart: Json | null;
  isDirty: boolean;
  billingDetails: Json | null;
  shippingDetails: Json | null;
  shippableProducts: unknown;
  loyaltyPoints: Json | null;
  funnelMessage: Json | null;
  fulFillmentoptions: { name: string }[];
  /** Separate delivery details, for purchases beside the basket. */
  buyNow: { qrtBillingPageData?: Json } | null;
  /** Articles that a refusal has named as gone. */
  oosProducts: readonly string[];
  marketingMessages: unknown;
  showsUpsell: boolean;
  loaders: Partial<Record<CartRequestKind, boolean>>;
  error: Partial<Record<CartRequestKind, string>>;
}

type Place = Exclude<keyof CartState, 'loaders' | 'error'>;

/** Each request by its name: its types, and where the slice keeps its answer. */
const REQUESTS = {
  create: [Types.CREATE.CREATE_CART, Types.CREATE],
  cart: [Types.GET_CART.FETCH_GET_CART, Types.GET_CART],
  buyNow: [Types.BUY_NOW.FETCH, Types.BUY_NOW, 'buyNow'],
  billing: [Types.BILLING_DETAILS.FETCH, Types.BILLING_DETAILS, 'billingDetails'],
  shipping: [Types.SHIPPING_DETAILS.FETCH, Types.SHIPPING_DETAILS, 'shippingDetails'],
  clickCollect: [Types.ADD_CLICK_COLLECT.FETCH, Types.ADD_CLICK_COLLECT, 'billingDetails'],
  shippableProducts: [
    Types.GET_IS_MDC_PRODUCTS_DETAILS.FETCH,
    Types.GET_IS_MDC_PRODUCTS_DETAILS,
    'shippableProducts',
  ],
  loyaltyPoints: [Types.GET_CART_OVANTI_POINTS.FETCH, Types.GET_CART_OVANTI_POINTS, 'loyaltyPoints'],
  fulfillmentOptions: [
    Types.GET_FULFILLMENT_OPTIONS_FOR_CART.FETCH,
    Types.GET_FULFILLMENT_OPTIONS_FOR_CART,
    'fulFillmentoptions',
  ],
} as const satisfies Record<string, readonly [string, { SUCCESS: string; FAILURE: string }, string?]>;

export type CartRequestKind = keyof typeof REQUESTS;

export const initialCartState: CartState = {
  cart: null,
  basketData: null,
  checkoutCart: null,
  isDirty: false,
  billingDetails: null,
  shippingDetails: null,
  shippableProducts: null,
  loyaltyPoints: null,
  funnelMessage: null,
  fulFillmentoptions: [],
  buyNow: null,
  oosProducts: [],
  marketingMessages: null,
  showsUpsell: true,
  loaders: {},
  error: {},
};

interface Outcome extends UnknownAction {
  payload: never;
  meta?: { fields: CartLevel };
}

/** Actions that put their payload into one place of the slice. */
const VALUES: [type: string, place: Place][] = [
  [Types.STATE.MARK_DIRTY, 'isDirty'],
  [Types.STATE.PAY_APART, 'checkoutCart'],
  [Types.STATE.SAVE_OOS_PRODUCTS, 'oosProducts'],
  [Types.STATE.SAVE_MARKETING_MESSAGE, 'marketingMessages'],
  [Types.STATE.SHOW_UPSELL, 'showsUpsell'],
  [Types.FUNNEL_MESSAGE.SUCCESS, 'funnelMessage'],
];

const idOf = (cart: Json | null | undefined) => (isHybris ? cart?.code : cart?.id);

/** Late answers must not undo newer ones. Only Broadleaf numbers its carts. */
const isOlder = (cart: Json, held: Json | null): boolean =>
  !isHybris && cart.id === held?.id && Number(cart.version) < Number(held?.version);

function putCart(state: CartState, cart: Json | null, fields: CartLevel = 'FULL'): void {
  if (!cart || isOlder(cart, state.cart)) return;
  if (idOf(cart) !== idOf(state.cart)) state.basketData = null;
  state.cart = cart;
  if (fields !== 'BASIC') state.basketData = cart;
}

/** Changes made in a later step answer with the cart, some of them inside their answer. */
const CART_CHANGES: Record<string, (payload: Json) => unknown> = {
  [Types.STATE.DELIVERY_CHANGED]: (cart) => cart,
  [Types.STATE.DONATION_CHANGED]: (cart) => cart,
  [Types.BILLING_DETAILS.SUCCESS]: ({ cart }) => cart,
  [Types.ADD_CLICK_COLLECT.SUCCESS]: ({ cart }) => cart,
};

/** Updates the copies of the cart in the data of delivery and payment. */
function putChangedCart(state: CartState, { type, payload }: UnknownAction): void {
  const cart = payload ? (CART_CHANGES[type](payload as Json) as Json | undefined) : undefined;
  if (!cart) return;
  // A cart for gift cards begins with a single id: a shopper's with its code, a guest's with its guid.
  const apartId = state.checkoutCart?.guid;
  if (isHybris && apartId !== undefined && [cart.code, cart.guid].includes(apartId)) {
    state.checkoutCart = cart;
    if (state.billingDetails) state.billingDetails.cart = cart;
    return;
  }
  const { cart: basket, billingDetails, shippingDetails, buyNow } = state;
  const apart = buyNow?.qrtBillingPageData;
  const isSame = (held: unknown): boolean => idOf(held as Json | null) === idOf(cart);
  // Answers about an earlier purchase beside the basket may come late.
  if (!isSame(apart?.cart) && (!basket || isSame(basket))) putCart(state, cart);
  for (const details of [billingDetails, shippingDetails, apart]) {
    if (details && isSame(details.cart)) details.cart = cart;
  }
}

export const cartReducer = createReducer(initialCartState, (builder) => {
  for (const kind of Object.keys(REQUESTS) as CartRequestKind[]) {
    const [type, outcomes, place] = REQUESTS[kind] as readonly [string, typeof Types.CREATE, Place?];
    const holdsCart = kind === 'cart' || kind === 'create';
    builder
      .addCase(type, ({ loaders, error }) => {
        loaders[kind] = true;
        delete error[kind];
      })
      .addCase(outcomes.SUCCESS, (state, { payload, meta }: Outcome) => {
        state.loaders[kind] = false;
        delete state.error[kind];
        if (place) state[place] = payload;
        if (holdsCart) putCart(state, payload, meta?.fields ?? 'BASIC');
      })
      .addCase(outcomes.FAILURE, (state, { payload }: Outcome) => {
        state.loaders[kind] = false;
        state.error[kind] = payload;
      });
  }
  for (const [type, place] of VALUES) {
    builder.addCase(type, (state, { payload }: Outcome) => {
      state[place] = payload;
    });
  }
  builder
    .addCase(Types.STATE.SAVE_CART, (state, { payload }: Outcome) => {
      state.loaders.cart = false;
      state.isDirty = false;
      delete state.error.cart;
      putCart(state, payload);
    })
    // Requests of a guest are dropped with the sign-in.
    .addCase(UserActionTypes.AUTH.LOGIN_USER_SUCCESS, (state) => {
      state.loaders = {};
    })
    .addCase(Types.STATE.CLEAR_CART, (state) =>
      // The next basket may be offered something again.
      Object.assign(state, { cart: null, basketData: null, isDirty: false, showsUpsell: true }),
    )
    .addCase(CommonActionTypes.RESET_USER_STATE, () => initialCartState)
    .addMatcher(
      ({ type }: UnknownAction) => type === Types.GET_CART_OVANTI_POINTS.SUCCESS,
      ({ cart, basketData }, { payload }: Outcome) => {
        for (const held of [cart, basketData]) if (held) Object.assign(held, payload);
      },
    )
    .addMatcher(({ type }: UnknownAction) => type in CART_CHANGES, putChangedCart);
});
