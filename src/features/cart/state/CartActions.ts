import { ObjectMapper } from '@/models/ObjectMapper';
import { CartActionTypes as Types } from './CartActionTypes';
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

type Fields = Record<string, unknown>;

/** A cart as the Broadleaf service writes it. */
interface VersionedCart {
  id: string;
  version: number;
}

const bare = (type: string) => () => ({ type });
const carry =
  <Payload>(type: string) =>
  (payload: Payload) => ({ type, payload });

/** The store holds plain JSON; callers may hand over models. */
const json = (value: object | null | undefined): Fields | null => {
  if (!value) return null;
  return 'jsonType' in value.constructor ? ObjectMapper.serialize(value) : (value as Fields);
};
const result = (type: string) => (value?: object | null) => ({ type, payload: json(value) });
const message = carry<string>;

/** A request of which nothing but its own fields is known here. */
const asks = <Own extends object>(type: string) => carry<CartRequest<Own>>(type);

const cart = {
  createCart: (payload: CreateCart = {}) => ({ type: Types.CREATE.CREATE_CART, payload }),
  createCartSuccess: result(Types.CREATE.SUCCESS),
  createCartFailure: message(Types.CREATE.FAILURE),
  getCart: carry<GetCart>(Types.GET_CART.FETCH_GET_CART),
  getCartSuccess: (value: object, fields: CartLevel = 'FULL') => ({
    type: Types.GET_CART.SUCCESS,
    payload: json(value),
    meta: { fields },
  }),
  getCartFailure: message(Types.GET_CART.FAILURE),
  clearCart: bare(Types.STATE.CLEAR_CART),
  /** The basket must read the cart again before it is shown. */
  markCartDirty: carry<boolean>(Types.STATE.MARK_DIRTY),
  saveCart: carry<VersionedCart>(Types.STATE.SAVE_CART),
  /** The checkout now pays this cart. `null` returns to the basket. */
  payApart: (cart: object | null) => ({ type: Types.STATE.PAY_APART, payload: cart }),

  buyNow: carry<BuyNow>(Types.BUY_NOW.FETCH),
  buyNowSuccess: result(Types.BUY_NOW.SUCCESS),
  buyNowFailure: message(Types.BUY_NOW.FAILURE),
};

const delivery = {
  getShippingDetails: carry<ShippingDetailsRequest>(Types.SHIPPING_DETAILS.FETCH),
  getShippingDetailsSuccess: result(Types.SHIPPING_DETAILS.SUCCESS),
  getShippingDetailsFailure: message(Types.SHIPPING_DETAILS.FAILURE),
  addClickCollect: asks<{ data: object; params?: object }>(Types.ADD_CLICK_COLLECT.FETCH),
  addClickCollectSuccess: result(Types.ADD_CLICK_COLLECT.SUCCESS),
  addClickCollectFailure: message(Types.ADD_CLICK_COLLECT.FAILURE),
  /** The cart as it is after a change of its delivery. */
  deliveryChanged: (cart: object) => ({ type: Types.STATE.DELIVERY_CHANGED, payload: json(cart) }),
  donationChanged: (cart: object) => ({ type: Types.STATE.DONATION_CHANGED, payload: json(cart) }),
  getFulfillmentOptionsForCart: asks(Types.GET_FULFILLMENT_OPTIONS_FOR_CART.FETCH),
  getFulfillmentOptionsForCartSuccess: carry<{ name: string }[]>(
    Types.GET_FULFILLMENT_OPTIONS_FOR_CART.SUCCESS,
  ),
  getFulfillmentOptionsForCartFailure: message(Types.GET_FULFILLMENT_OPTIONS_FOR_CART.FAILURE),
  fetchIsMdcCartProductDetails: carry<CartIds>(Types.GET_IS_MDC_PRODUCTS_DETAILS.FETCH),
  fetchIsMdcCartProductDetailsSuccess: result(Types.GET_IS_MDC_PRODUCTS_DETAILS.SUCCESS),
  fetchIsMdcCartProductDetailsFailure: message(Types.GET_IS_MDC_PRODUCTS_DETAILS.FAILURE),
  startCheckout: asks<{ referenceID: string | number }>(Types.START_CHECKOUT.FETCH),
};

const payment = {
  getBillingDetails: carry<BillingDetailsRequest>(Types.BILLING_DETAILS.FETCH),
  getBillingDetailsSuccess: result(Types.BILLING_DETAILS.SUCCESS),
  getBillingDetailsFailure: message(Types.BILLING_DETAILS.FAILURE),
};

const basket = {
  getCartOvantiPoints: carry<CartIds>(Types.GET_CART_OVANTI_POINTS.FETCH),
  getCartOvantiPointsSuccess: result(Types.GET_CART_OVANTI_POINTS.SUCCESS),
  getCartOvantiPointsFailure: message(Types.GET_CART_OVANTI_POINTS.FAILURE),
  fetchFunnelMessage: bare(Types.FUNNEL_MESSAGE.FETCH),
  fetchFunnelMessageSuccess: result(Types.FUNNEL_MESSAGE.SUCCESS),
  showUpSell: carry<boolean>(Types.STATE.SHOW_UPSELL),
  saveMarketingMessage: carry<unknown>(Types.STATE.SAVE_MARKETING_MESSAGE),
  /** The articles for which the back end has refused the cart; none once that is over. */
  saveOosProducts: carry<readonly string[]>(Types.STATE.SAVE_OOS_PRODUCTS),
};

/** Requests about the basket, and their results. */
export const CartActions = { ...cart, ...delivery, ...payment, ...basket };
