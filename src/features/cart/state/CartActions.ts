import { createAction } from '@reduxjs/toolkit';
import { requestAction, responseJson } from '@/store/requestAction';
import type {
  BuyNow,
  CartIds,
  CartLevel,
  DeliveryAddressRequest,
  GetCart,
  OpenCart,
  PickUpRequest,
  RefusedArticles,
  ShippingDetailsRequest,
} from './CartRequests';

type Json = Record<string, unknown>;

const PREFIX = 'Cart/';
const createCartAction = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);
const createCartRequest = <Payload = void, Answer = unknown>(name: string) =>
  requestAction<Payload, Answer>(PREFIX + name);

/** Requests about the basket, their results, and changes of the slice without a request. */
export const CartActions = {
  openCart: createCartAction<OpenCart | undefined>('OPEN_CART'),
  getCart: createCartAction<GetCart>('GET_CART'),
  /** The cart as a response has it. A basic one has no lines. */
  saveCart: createAction(`${PREFIX}SAVE_CART`, (cart: object, level: CartLevel = 'FULL') => ({
    payload: responseJson(cart) as Json,
    meta: { level },
  })),
  getCartFailure: createCartAction<string>('GET_CART_FAILURE'),
  clearCart: createCartAction('CLEAR_CART'),
  /** The basket must read the cart again before it is shown. */
  markCartDirty: createCartAction<boolean>('MARK_DIRTY'),
  /** The checkout now pays this cart. `null` returns to the basket. */
  setSeparateCart: createCartAction<object | null>('SET_SEPARATE_CART'),
  buyNow: createCartRequest<BuyNow>('BUY_NOW'),

  getShippingDetails: createCartRequest<ShippingDetailsRequest>('SHIPPING_DETAILS'),
  sendDeliveryAddress: createCartAction<DeliveryAddressRequest>('SEND_DELIVERY_ADDRESS'),
  sendPickUpDetails: createCartAction<PickUpRequest>('SEND_PICK_UP_DETAILS'),
  /** The payment's data, with its cart. `null` ends the payment. */
  saveBillingDetails: createAction(`${PREFIX}SAVE_BILLING_DETAILS`, (details: object | null) => ({
    payload: responseJson(details) as Json | null,
  })),
  /** The cart as it is after a change of its delivery. */
  saveCartDelivery: createAction(`${PREFIX}SAVE_DELIVERY`, (cart: object) => ({
    payload: responseJson(cart) as Json,
  })),
  getArticlesFromAbroad: createCartRequest<CartIds>('ARTICLES_FROM_ABROAD'),

  getCartOvantiPoints: createCartRequest<CartIds>('OVANTI_POINTS'),
  fetchFunnelMessage: createCartRequest('FUNNEL_MESSAGE'),
  setShowsUpsell: createCartAction<boolean>('SET_SHOWS_UPSELL'),
  saveMarketingMessages: createCartAction<unknown>('SAVE_MARKETING_MESSAGES'),
  /** Articles for which the back end refused the cart, with the reasons. An empty record clears them. */
  saveRefusedArticles: createCartAction<RefusedArticles>('SAVE_REFUSED_ARTICLES'),
};
