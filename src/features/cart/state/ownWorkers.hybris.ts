import { put } from 'redux-saga/effects';
import { ApiClientError } from '@/api/ApiClientError';
import type { LineRecord } from '@/features/analytics/facts/commerceFacts';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { LocaleService } from '@/i18n/LocaleService';
import { request } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { CartRepository } from '../hybris/CartRepository';
import { callFor } from '../hybris/currentCart';
import { DeliveryRepository } from '../hybris/DeliveryRepository';
import { changeCart } from '../services/changeCart';
import { CartActions } from './CartActions';
import { CartActionTypes as Types } from './CartActionTypes';
import type { BillingDetailsRequest, CartIds, CartRequest, ShippingDetailsRequest } from './CartRequests';
import { cartOf } from './sharedCartSelector';
import { accepted, validated } from './validated';

const ids = ({ cartId = '', guid = '' }: CartIds = {}): CartIds => ({ cartId, guid });

const getOvantiPoints = request<CartIds, unknown>({
  name: 'Points of the cart',
  call: async (payload) => CartRepository.getOvantiPoints(await callFor(ids(payload), { fields: 'DEFAULT' })),
  success: (points) => CartActions.getCartOvantiPointsSuccess(points as object),
  failure: CartActions.getCartOvantiPointsFailure,
});

const getShippableProducts = request<CartIds, unknown>({
  name: 'What the cart ships abroad',
  call: async (payload) => CartRepository.getInternationalShippableData(await callFor(ids(payload))),
  success: (products) => CartActions.fetchIsMdcCartProductDetailsSuccess(products as object),
  failure: CartActions.fetchIsMdcCartProductDetailsFailure,
});

const getShippingDetails = request<ShippingDetailsRequest, object>({
  name: 'Delivery details',
  call: ({ deliveryMode, ...payload }) =>
    changeCart({
      name: 'getShippingDetails',
      unknownReason: 'checkOut:checkoutNotOpened',
      async send() {
        const country = LocaleService.current().country.toUpperCase();
        const params = { country, fields: 'FULL', ...(deliveryMode && { deliveryMode }) };
        return (await CartRepository.getShippingDetails(await callFor(ids(payload), params))) as object;
      },
    }),
  success: CartActions.getShippingDetailsSuccess,
  failure: CartActions.getShippingDetailsFailure,
  *after(details, { cart }) {
    if (cart) yield put(AnalyticsActions.trackInitiateCheckout({ cart, hasPaymentInfo: false }));
    const { entries } = (details as { cart?: { entries?: LineRecord[] } }).cart ?? {};
    if (entries) yield put(AnalyticsActions.trackCheckoutFlow({ step: 1, entries, isFromBasket: true }));
  },
  answer: validated,
});

const country = (): string => LocaleService.current().country;

/** True for a cart that is paid beside the basket, until the shopper returns to the basket. */
const isPaidApart = ({ guid }: CartIds): boolean =>
  guid !== undefined && cartOf(StoreProviderService.getStore().getState()).checkoutCart?.guid === guid;

/** The end of the delivery step: where the order goes. With it payment begins. */
const getBillingDetails = request<BillingDetailsRequest, object>({
  name: 'Billing details',
  call: ({ address, walletSelected = false, isOpt, samedayDeliverySelected = false, ...payload }) =>
    changeCart({
      name: 'getBillingDetails',
      unknownReason: 'checkOut:paymentNotOpened',
      cartId: () => payload.cartId ?? '',
      async send() {
        const params = {
          country: country().toUpperCase(),
          fields: 'FULL',
          walletSelected,
          isOpt,
          samedayDeliverySelected,
        };
        const call = await callFor(ids(payload), params, { ...address });
        const wasApart = isPaidApart(payload);
        const details = accepted(await DeliveryRepository.getBillingDetails(call));
        if (wasApart && !isPaidApart(payload)) throw new ApiClientError('Another cart is paid by now');
        return details;
      },
    }),
  success: CartActions.getBillingDetailsSuccess,
  failure: CartActions.getBillingDetailsFailure,
});

type ClickCollectRequest = CartRequest<{ data: object; params?: object }>;

/** Does the same for pickup. */
const addClickCollect = request<ClickCollectRequest, object>({
  name: 'Click & collect',
  call: ({ data, params, ...payload }) =>
    changeCart({
      name: 'addClickCollect',
      unknownReason: 'checkOut:paymentNotOpened',
      cartId: () => payload.cartId ?? '',
      async send() {
        const call = await callFor(
          ids(payload),
          { country: country().toLowerCase(), ...params },
          { ...data },
        );
        return accepted(await DeliveryRepository.addClickCollect(call));
      },
    }),
  success: CartActions.addClickCollectSuccess,
  failure: CartActions.addClickCollectFailure,
});

/** Requests that the commerce back end answers. */
export const ownWorkers: [type: string, worker: unknown][] = [
  [Types.GET_CART_OVANTI_POINTS.FETCH, getOvantiPoints],
  [Types.GET_IS_MDC_PRODUCTS_DETAILS.FETCH, getShippableProducts],
  [Types.SHIPPING_DETAILS.FETCH, getShippingDetails],
  [Types.BILLING_DETAILS.FETCH, getBillingDetails],
  [Types.ADD_CLICK_COLLECT.FETCH, addClickCollect],
];
