import { put } from 'redux-saga/effects';
import { BLService } from '@/api/broadleaf/BLService';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { request } from '@/store/request';
import { BLCartRepository } from '../broadleaf/BLCartRepository';
import { inWords } from '../services/inWords';
import { CartActions } from './CartActions';
import { CartActionTypes as Types } from './CartActionTypes';
import type { CartIds, ShippingDetailsRequest } from './CartRequests';
import { validated } from './validated';

const getShippableProducts = request<CartIds, object>({
  name: 'What the cart ships abroad',
  call: ({ cartId = '' }) => BLService.getInstance().getInternationalShippableData(cartId),
  success: CartActions.fetchIsMdcCartProductDetailsSuccess,
  failure: CartActions.fetchIsMdcCartProductDetailsFailure,
});

const getFunnelMessage = request({
  name: 'Funnel message',
  call: () => BLService.getInstance().getFunnelMessage(),
  success: CartActions.fetchFunnelMessageSuccess,
});

const getShippingDetails = request<ShippingDetailsRequest, object>({
  name: 'Delivery details',
  call: ({ cartId = '' }) =>
    inWords(BLCartRepository.getShippingDetails(cartId), 'checkOut:checkoutNotOpened'),
  success: CartActions.getShippingDetailsSuccess,
  failure: CartActions.getShippingDetailsFailure,
  *after(_details, { cart }) {
    if (cart) yield put(AnalyticsActions.trackInitiateCheckout({ cart, hasPaymentInfo: false }));
  },
  answer: validated,
});

/** Requests that the Broadleaf services answer. */
export const ownWorkers: [type: string, worker: unknown][] = [
  [Types.GET_IS_MDC_PRODUCTS_DETAILS.FETCH, getShippableProducts],
  [Types.FUNNEL_MESSAGE.FETCH, getFunnelMessage],
  [Types.SHIPPING_DETAILS.FETCH, getShippingDetails],
];
