import { takeEvery } from 'redux-saga/effects';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { isHybris } from '@/root';
import { request } from '@/store/request';
import { BuyNowRepository } from '../services/BuyNowRepository';
import { CartService } from '../services/CartService';
import { CartActions } from './CartActions';
import { watchCheckoutRequests } from './checkoutRequests';

const readCart = request(CartActions.getCart, {
  call: ({ fields }) => CartService.tryMergeAndReload({ fields }),
  failure: CartActions.getCartFailure,
});

const openCart = request(CartActions.openCart, {
  call: (payload) => CartService.mergeOrOpen(payload?.basketLogin ? 'FULL' : 'BASIC'),
});

const buyNow = request(CartActions.buyNow, {
  call: ({ code, quantity }) => BuyNowRepository.buyNow(code, quantity),
  afterCallback({ qrtBillingPageData }) {
    const { entries, appliedProductPromotions = [] } = qrtBillingPageData?.cart ?? {};
    if (!entries) return;
    const promotions = appliedProductPromotions.flatMap(({ promotion }) => promotion ?? []);
    AnalyticsServiceHelper.trackCheckoutFlow({
      step: 1,
      entries,
      isFromBasket: false,
      ...(isHybris && {
        promotion_id: promotions.map(({ code }) => code),
        promotion_name: promotions.map(({ title }) => title),
      }),
    });
  },
});

export function* watchCart(): Generator {
  yield takeEvery(CartActions.getCart, readCart);
  yield takeEvery(CartActions.openCart, openCart);
  yield takeEvery(CartActions.buyNow, buyNow);
  yield* watchCheckoutRequests();
}
