import { takeEvery, takeLatest } from 'redux-saga/effects';
import { ApiClientError } from '@/api/ApiClientError';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import { request } from '@/store/request';
import { withExtra } from '@/utils/withExtra';
import { BLCartRepository } from '../broadleaf/BLCartRepository';
import { toCartLines } from '../broadleaf/cartEntries';
import { reportIfFails } from '../broadleaf/reportIfFails';
import { isClosed } from '../currentCart';
import { changeCart } from '../services/changeCart';
import { CartActions } from './CartActions';
import { readRequestResult } from './cartValidation';

const getArticlesFromAbroad = request(CartActions.getArticlesFromAbroad, {
  call: ({ cartId = '' }) => BLCartRepository.getArticlesFromAbroad(cartId),
});

const getFunnelMessage = request(CartActions.fetchFunnelMessage, {
  call: () => BLCartRepository.getFunnelMessage(),
});

const getShippingDetails = request(CartActions.getShippingDetails, {
  call: ({ cartId = '' }) =>
    changeCart({
      fallbackText: 'checkOut:checkoutNotOpened',
      async send() {
        const [details, fulfillmentOptions] = await withExtra(
          reportIfFails('getShippingDetails', BLCartRepository.getShippingDetails(cartId)),
          BLCartRepository.getFulfillmentOptions(cartId),
        );
        if (isClosed(details.cart)) throw new ApiClientError(I18nService.t('checkOut:basketGone'));
        return { ...details, fulfillmentOptions };
      },
    }),
  after(details, { cart }) {
    if (cart) AnalyticsServiceHelper.trackInitiateCheckout({ cart, hasPaymentInfo: false });
    if (!details.cart) return;
    const entries = toCartLines(details.cart.cartItems);
    AnalyticsServiceHelper.trackCheckoutFlow({ step: 1, entries, isFromBasket: true });
  },
  resultData: readRequestResult,
});

export function* watchCheckoutRequests(): Generator {
  // A late answer about an older cart is ignored.
  yield takeLatest(CartActions.getArticlesFromAbroad, getArticlesFromAbroad);
  yield takeEvery(CartActions.fetchFunnelMessage, getFunnelMessage);
  yield takeEvery(CartActions.getShippingDetails, getShippingDetails);
}
