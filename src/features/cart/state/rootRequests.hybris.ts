import { put, takeEvery, takeLatest } from 'redux-saga/effects';
import { ApiClientError } from '@/api/ApiClientError';
import type { LineRecord } from '@/features/analytics/facts/commerceFacts';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { LocaleService } from '@/i18n/LocaleService';
import { request } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { buildCartCall } from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import { sendDestination } from '../hybris/sendDestination';
import { changeCart } from '../services/changeCart';
import { CartActions } from './CartActions';
import type { CartIds } from './CartRequests';
import { readRequestResult } from './cartValidation';
import { cartState } from './sharedCartSelector';

const cartIdsOf = ({ cartId = '', guid = '' }: CartIds = {}): CartIds => ({ cartId, guid });

const getOvantiPoints = request(CartActions.getCartOvantiPoints, {
  call: async (payload) =>
    CartRepository.getOvantiPoints(await buildCartCall(cartIdsOf(payload), { fields: 'DEFAULT' })),
});

const getShippableProducts = request(CartActions.fetchIsMdcCartProductDetails, {
  call: async (payload) =>
    CartRepository.getInternationalShippableData(await buildCartCall(cartIdsOf(payload))),
});

const getShippingDetails = request(CartActions.getShippingDetails, {
  call: ({ deliveryMode, ...payload }) =>
    changeCart({
      unknownReason: 'checkOut:checkoutNotOpened',
      async send() {
        const country = LocaleService.current().country.toUpperCase();
        const params = { country, fields: 'FULL', ...(deliveryMode && { deliveryMode }) };
        return (await CartRepository.getShippingDetails(
          await buildCartCall(cartIdsOf(payload), params),
        )) as object;
      },
    }),
  *after(details, { cart }) {
    if (cart) yield put(AnalyticsActions.trackInitiateCheckout({ cart, hasPaymentInfo: false }));
    const { entries } = (details as { cart?: { entries?: LineRecord[] } }).cart ?? {};
    if (entries) yield put(AnalyticsActions.trackCheckoutFlow({ step: 1, entries, isFromBasket: true }));
  },
  resultData: readRequestResult,
});

const country = (): string => LocaleService.current().country;

/** True for a cart that is paid beside the basket, until the shopper returns to the basket. */
const isSeparateCart = ({ guid }: CartIds): boolean =>
  guid !== undefined && cartState(StoreProviderService.getStore().getState()).separateCart?.guid === guid;

/** Ends the delivery step with the order's destination. The answer has the payment's data. */
const getBillingDetails = request(CartActions.getBillingDetails, {
  call: ({ address, walletSelected = false, isOpt, samedayDeliverySelected = false, ...payload }) =>
    changeCart({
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
        const wasSeparateCart = isSeparateCart(payload);
        const details = await sendDestination(cartIdsOf(payload), {
          isCollected: false,
          params,
          data: { ...address },
        });
        if (wasSeparateCart && !isSeparateCart(payload))
          throw new ApiClientError('Another cart is paid by now');
        return details;
      },
    }),
});

/** Does the same for pickup. */
const addClickCollect = request(CartActions.addClickCollect, {
  call: ({ data, params, ...payload }) =>
    changeCart({
      unknownReason: 'checkOut:paymentNotOpened',
      cartId: () => payload.cartId ?? '',
      send: () =>
        sendDestination(cartIdsOf(payload), {
          isCollected: true,
          params: { country: country().toLowerCase(), ...params },
          data: { ...data },
        }),
    }),
});

export function* watchRootRequests(): Generator {
  // A late answer about an older cart is ignored.
  yield takeLatest(CartActions.getCartOvantiPoints, getOvantiPoints);
  yield takeLatest(CartActions.fetchIsMdcCartProductDetails, getShippableProducts);
  yield takeEvery(CartActions.getShippingDetails, getShippingDetails);
  yield takeEvery(CartActions.getBillingDetails, getBillingDetails);
  yield takeEvery(CartActions.addClickCollect, addClickCollect);
}
