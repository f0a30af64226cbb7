/*
 * Serves the home screen's requests on the Hybris root: messages for empty slots and products to
 * review, next to the requests that both roots share. The source of the voucher segment is set
 * before the watchers start.
 */
import { takeEvery } from 'redux-saga/effects';
import { voucherSegment } from '@/api/hybris/voucherSegment';
import { writeModel } from '@/models/model';
import { request } from '@/store/request';
import { ShopFrontRepository } from '../hybris/ShopFrontRepository';
import { CmsPageService } from '../services/CmsPageService';
import { userSegment } from '../transform/audience';
import { HomeActions, type Json } from './HomeActions';
import { watchSharedRequests } from './sharedRequests';

const getEmptyMessages = request(HomeActions.getEmptyMessages, {
  isPublic: true,
  async call(): Promise<Json> {
    const { items } = await CmsPageService.getEmptyMessages();
    // Page names become lower case, so 'PreBasket' is found as 'prebasket'. If two items name the
    // same page, the last one wins.
    const messagesByPage = items.flatMap(({ page, message }) => {
      const first = message.find(({ isRestricted }) => !isRestricted);
      // The double brackets keep the pair whole, since flatMap removes one level. A page with
      // restricted messages only gets no entry.
      return first ? [[page.toLowerCase(), writeModel(first)]] : [];
    });
    return Object.fromEntries(messagesByPage);
  },
});

const fetchProductsToReview = request(HomeActions.fetchProductsToReview, {
  call: ShopFrontRepository.getProductsToReview,
});

export function* watchHome(): Generator {
  voucherSegment.provide(async () => userSegment());
  yield* watchSharedRequests(ShopFrontRepository.getStockFlag);
  yield takeEvery(HomeActions.getEmptyMessages, getEmptyMessages);
  yield takeEvery(HomeActions.fetchProductsToReview, fetchProductsToReview);
}
