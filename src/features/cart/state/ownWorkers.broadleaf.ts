import { put } from 'redux-saga/effects';
import { ApiClientError } from '@/api/ApiClientError';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { I18nService } from '@/i18n/I18nService';
import { request } from '@/store/request';
import { BLCartRepository } from '../broadleaf/BLCartRepository';
import type { BroadleafCart, FulfillmentOption } from '../broadleaf/BroadleafCart';
import { CheckoutRepository, type StartCheckout } from '../broadleaf/CheckoutRepository';
import { getEntries } from '../broadleaf/cartEntries';
import { isOrdered } from '../broadleaf/currentCart';
import { kept } from '../broadleaf/keepCart';
import { changeCart } from '../services/changeCart';
import { CartActions } from './CartActions';
import { CartActionTypes as Types } from './CartActionTypes';
import type { CartIds, ShippingDetailsRequest } from './CartRequests';
import { validated } from './validated';

const getShippableProducts = request<CartIds, object>({
  name: 'What the cart ships abroad',
  call: ({ cartId = '' }) => BLCartRepository.getInternationalShippableData(cartId),
  success: CartActions.fetchIsMdcCartProductDetailsSuccess,
  failure: CartActions.fetchIsMdcCartProductDetailsFailure,
});

const getFunnelMessage = request({
  name: 'Funnel message',
  call: () => BLCartRepository.getFunnelMessage(),
  success: CartActions.fetchFunnelMessageSuccess,
});

const getShippingDetails = request<ShippingDetailsRequest, { cart?: BroadleafCart }>({
  name: 'Delivery details',
  call: ({ cartId = '' }) =>
    changeCart({
      name: 'getShippingDetails',
      unknownReason: 'checkOut:checkoutNotOpened',
      async send() {
        const details = await BLCartRepository.getShippingDetails(cartId);
        if (isOrdered(details.cart)) throw new ApiClientError(I18nService.t('checkOut:basketGone'));
        return details;
      },
    }),
  success: CartActions.getShippingDetailsSuccess,
  failure: CartActions.getShippingDetailsFailure,
  *after(details, { cart }) {
    if (cart) yield put(AnalyticsActions.trackInitiateCheckout({ cart, hasPaymentInfo: false }));
    if (!details.cart) return;
    const entries = getEntries(details.cart);
    yield put(AnalyticsActions.trackCheckoutFlow({ step: 1, entries, isFromBasket: true }));
  },
  answer: validated,
});

const getFulfillmentOptions = request<CartIds, FulfillmentOption[]>({
  name: 'Ways of delivery',
  call: ({ cartId = '' }) => BLCartRepository.getFulfillmentOptionsForCart({ cartId }),
  success: CartActions.getFulfillmentOptionsForCartSuccess,
  failure: CartActions.getFulfillmentOptionsForCartFailure,
});

const startCheckout = request<StartCheckout, BroadleafCart>({
  name: 'Start of the checkout',
  call: (wanted) =>
    changeCart({ name: 'startCheckout', send: () => kept(CheckoutRepository.startCheckoutApi(wanted)) }),
  answer: (data) => ({ message: 'success', data }),
});

/** Requests that the Broadleaf services answer. */
export const ownWorkers: [type: string, worker: unknown][] = [
  [Types.GET_IS_MDC_PRODUCTS_DETAILS.FETCH, getShippableProducts],
  [Types.FUNNEL_MESSAGE.FETCH, getFunnelMessage],
  [Types.SHIPPING_DETAILS.FETCH, getShippingDetails],
  [Types.GET_FULFILLMENT_OPTIONS_FOR_CART.FETCH, getFulfillmentOptions],
  [Types.START_CHECKOUT.FETCH, startCheckout],
];
