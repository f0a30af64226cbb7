import { createAction } from '@reduxjs/toolkit';
import { requestAction, responseJson } from '@/store/requestAction';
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
const change = <Payload = void>(name: string) => createAction<Payload>(PREFIX + name);
const request = <Payload = void, Answer = unknown>(name: string) =>
  requestAction<Payload, Answer>(PREFIX + name);

/** Requests about the basket, their results, and changes of the slice without a request. */
export const CartActions = {
  createCart: change<CreateCart | undefined>('CREATE_CART'),
  getCart: change<GetCart>('GET_CART'),
  getCartSuccess: createAction(`${PREFIX}GET_CART_SUCCESS`, (cart: object, fields: CartLevel = 'FULL') => ({
    payload: responseJson(cart) as Json,
    meta: { fields },
  })),
  getCartFailure: change<string>('GET_CART_FAILURE'),
  clearCart: change('CLEAR_CART'),
  /** The basket must read the cart again before it is shown. */
  markCartDirty: change<boolean>('MARK_DIRTY'),
  saveCart: change<VersionedCart>('SAVE_CART'),
  /** The checkout now pays this cart. `null` returns to the basket. */
  setSeparateCart: change<object | null>('PAY_APART'),
  buyNow: request<BuyNow>('BUY_NOW'),

  getShippingDetails: request<ShippingDetailsRequest>('SHIPPING_DETAILS'),
  addClickCollect: request<CartRequest<{ data: object; params?: object }>>('ADD_CLICK_COLLECT'),
  /** The cart as it is after a change of its delivery. */
  deliveryChanged: createAction(`${PREFIX}DELIVERY_CHANGED`, (cart: object) => ({
    payload: responseJson(cart) as Json,
  })),
  getFulfillmentOptionsForCart: request<CartIds, { name: string }[]>('FULFILLMENT_OPTIONS'),
  fetchIsMdcCartProductDetails: request<CartIds>('SHIPPABLE_PRODUCTS'),
  getBillingDetails: request<BillingDetailsRequest>('BILLING_DETAILS'),

  getCartOvantiPoints: request<CartIds>('OVANTI_POINTS'),
  fetchFunnelMessage: request('FUNNEL_MESSAGE'),
  showUpSell: change<boolean>('SHOW_UPSELL'),
  saveMarketingMessage: change<unknown>('SAVE_MARKETING_MESSAGE'),
  /** The articles for which the back end has refused the cart; none once that is over. */
  saveOosProducts: change<readonly string[]>('SAVE_OOS_PRODUCTS'),
};
