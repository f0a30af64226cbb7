import { createAction } from '@reduxjs/toolkit';
import { answerJson, requestAction } from '@/store/requestAction';
import type {
  BillingDetailsRequest,
  BuyNow,
  CartIds,
  CartLevel,
  CartRequest,
  CreateCart,
  GetCart,
  ShippingDetailsRequest,
} from './CartRequests';

/** A cart as the Broadleaf service writes it. */
interface VersionedCart {
  id: string;
  version: number;
}

type Json = Record<string, unknown>;

const PREFIX = 'Cart/';
const createCartAction = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);
const createCartRequest = <Payload = void, Answer = unknown>(name: string) =>
  requestAction<Payload, Answer>(PREFIX + name);

/** Requests about the basket, their results, and changes of the slice without a request. */
export const CartActions = {
  openCart: createCartAction<CreateCart | undefined>('CREATE_CART'),
  getCart: createCartAction<GetCart>('GET_CART'),
  getCartSuccess: createAction(`${PREFIX}GET_CART_SUCCESS`, (cart: object, fields: CartLevel = 'FULL') => ({
    payload: answerJson(cart) as Json,
    meta: { fields },
  })),
  getCartFailure: createCartAction<string>('GET_CART_FAILURE'),
  clearCart: createCartAction('CLEAR_CART'),
  /** The basket must read the cart again before it is shown. */
  markCartDirty: createCartAction<boolean>('MARK_DIRTY'),
  saveCart: createCartAction<VersionedCart>('SAVE_CART'),
  /** The checkout now pays this cart. `null` returns to the basket. */
  setSeparateCart: createCartAction<object | null>('PAY_APART'),
  buyNow: createCartRequest<BuyNow>('BUY_NOW'),

  getShippingDetails: createCartRequest<ShippingDetailsRequest>('SHIPPING_DETAILS'),
  addClickCollect: createCartRequest<CartRequest<{ data: object; params?: object }>>('ADD_CLICK_COLLECT'),
  /** The cart as it is after a change of its delivery. */
  saveCartDelivery: createAction(`${PREFIX}DELIVERY_CHANGED`, (cart: object) => ({
    payload: answerJson(cart) as Json,
  })),
  getFulfillmentOptionsForCart: createCartRequest<CartIds, { name: string }[]>('FULFILLMENT_OPTIONS'),
  getArticlesFromAbroad: createCartRequest<CartIds>('SHIPPABLE_PRODUCTS'),
  getBillingDetails: createCartRequest<BillingDetailsRequest>('BILLING_DETAILS'),

  getCartOvantiPoints: createCartRequest<CartIds>('OVANTI_POINTS'),
  fetchFunnelMessage: createCartRequest('FUNNEL_MESSAGE'),
  setShowsUpsell: createCartAction<boolean>('SHOW_UPSELL'),
  saveMarketingMessages: createCartAction<unknown>('SAVE_MARKETING_MESSAGE'),
  /** The articles for which the back end has refused the cart; none once that is over. */
  saveOutOfStockProducts: createCartAction<readonly string[]>('SAVE_OOS_PRODUCTS'),
};
