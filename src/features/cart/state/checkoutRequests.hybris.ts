import { takeEvery, takeLatest } from 'redux-saga/effects';
import { ApiClientError } from '@/api/ApiClientError';
import type { LineRecord } from '@/features/analytics/facts/commerceFacts';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { request } from '@/store/request';
import { buildCartCall, currentCartState } from '../currentCart';
import type { Billing } from '../hybris/BillingRepository';
import { CartRepository } from '../hybris/CartRepository';
import {
  type DestinationRequest,
  sendDestinationAndGetCheckout,
} from '../hybris/sendDestinationAndGetCheckout';
import { changeCart } from '../services/changeCart';
import { CartActions } from './CartActions';
import type { CartIds } from './CartRequests';
import { readRequestResult } from './cartValidation';

const getLoyaltyPoints = request(CartActions.getCartOvantiPoints, {
  call: async (payload) =>
    CartRepository.getLoyaltyPoints(await buildCartCall(payload, { fields: 'DEFAULT' })),
});

const getArticlesFromAbroad = request(CartActions.getArticlesFromAbroad, {
  call: async (payload) => CartRepository.getArticlesFromAbroad(await buildCartCall(payload)),
});

const getShippingDetails = request(CartActions.getShippingDetails, {
  call: ({ deliveryMode, ...payload }) =>
    changeCart({
      fallbackText: 'checkOut:checkoutNotOpened',
      async send() {
        const params = {
          country: LocaleService.current().countryCode,
          fields: 'FULL',
          ...(deliveryMode && { deliveryMode }),
        };
        return (await CartRepository.getShippingDetails(await buildCartCall(payload, params))) as object;
      },
    }),
  after(details, { cart }) {
    if (cart) AnalyticsServiceHelper.trackInitiateCheckout({ cart, hasPaymentInfo: false });
    const { entries } = (details as { cart?: { entries?: LineRecord[] } }).cart ?? {};
    if (entries) AnalyticsServiceHelper.trackCheckoutFlow({ step: 1, entries, isFromBasket: true });
  },
  resultData: readRequestResult,
});

/** True for a cart that is paid beside the basket, until the shopper returns to the basket. */
const isPaidBesideBasket = ({ guid }: CartIds): boolean =>
  guid !== undefined && currentCartState().separateCart?.guid === guid;

/** Ends the delivery step. The answer has the payment's data. */
const sendDestination = (ids: CartIds, destination: DestinationRequest): Promise<Billing> =>
  changeCart({
    fallbackText: 'checkOut:paymentNotOpened',
    cartId: () => ids.cartId ?? '',
    async send() {
      const wasPaidBesideBasket = isPaidBesideBasket(ids);
      const details = await sendDestinationAndGetCheckout(ids, destination);
      if (wasPaidBesideBasket && !isPaidBesideBasket(ids))
        throw new ApiClientError('Another cart is paid by now');
      return details;
    },
  });

const sendDeliveryAddress = request(CartActions.sendDeliveryAddress, {
  success: CartActions.saveBillingDetails,
  call: ({ address, walletSelected = false, isOpt, samedayDeliverySelected = false, ...ids }) =>
    sendDestination(ids, {
      isCollected: false,
      params: {
        country: LocaleService.current().countryCode,
        fields: 'FULL',
        walletSelected,
        isOpt,
        samedayDeliverySelected,
      },
      data: { ...address },
    }),
});

const sendPickUpDetails = request(CartActions.sendPickUpDetails, {
  success: CartActions.saveBillingDetails,
  call: ({ data, params, ...ids }) =>
    sendDestination(ids, {
      isCollected: true,
      params: { country: LocaleService.current().country, ...params },
      data: { ...data },
    }),
});

export function* watchCheckoutRequests(): Generator {
  // A late answer about an older cart is ignored.
  yield takeLatest(CartActions.getCartOvantiPoints, getLoyaltyPoints);
  yield takeLatest(CartActions.getArticlesFromAbroad, getArticlesFromAbroad);
  yield takeEvery(CartActions.getShippingDetails, getShippingDetails);
  yield takeEvery(CartActions.sendDeliveryAddress, sendDeliveryAddress);
  yield takeEvery(CartActions.sendPickUpDetails, sendPickUpDetails);
}
