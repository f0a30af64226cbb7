import { takeEvery, takeLatest } from 'redux-saga/effects';
import { ApiClientError } from '@/api/ApiClientError';
import type { LineRecord } from '@/features/analytics/facts/commerceFacts';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { request } from '@/store/request';
import { buildCartCall, currentCartState } from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import { sendDestinationAndGetCheckout } from '../hybris/sendDestinationAndGetCheckout';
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

/** Ends the delivery step with the order's destination. The answer has the payment's data. */
const sendDeliveryAddress = request(CartActions.sendDeliveryAddress, {
  success: CartActions.saveBillingDetails,
  call: ({ address, walletSelected = false, isOpt, samedayDeliverySelected = false, ...payload }) =>
    changeCart({
      fallbackText: 'checkOut:paymentNotOpened',
      cartId: () => payload.cartId ?? '',
      async send() {
        const params = {
          country: LocaleService.current().countryCode,
          fields: 'FULL',
          walletSelected,
          isOpt,
          samedayDeliverySelected,
        };
        const wasPaidBesideBasket = isPaidBesideBasket(payload);
        const details = await sendDestinationAndGetCheckout(payload, {
          isCollected: false,
          params,
          data: { ...address },
        });
        if (wasPaidBesideBasket && !isPaidBesideBasket(payload))
          throw new ApiClientError('Another cart is paid by now');
        return details;
      },
    }),
});

/** Does the same for pickup. */
const sendPickUpDetails = request(CartActions.sendPickUpDetails, {
  success: CartActions.saveBillingDetails,
  call: ({ data, params, ...payload }) =>
    changeCart({
      fallbackText: 'checkOut:paymentNotOpened',
      cartId: () => payload.cartId ?? '',
      send: () =>
        sendDestinationAndGetCheckout(payload, {
          isCollected: true,
          params: { country: LocaleService.current().country, ...params },
          data: { ...data },
        }),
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
