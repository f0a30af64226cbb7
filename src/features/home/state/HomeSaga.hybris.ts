import { takeEvery } from 'redux-saga/effects';
import { voucherSegment } from '@/api/hybris/voucherSegment';
import { ObjectMapper } from '@/models/ObjectMapper';
import { request } from '@/store/request';
import { ShopFrontRepository } from '../hybris/ShopFrontRepository';
import { CmsPageService } from '../services/CmsPageService';
import { CMSUtils } from '../transform/CMSUtils';
import { HomeActions, type Json } from './HomeActions';
import { watchSharedRequests } from './sharedRequests';

const getIsSSEActive = request(HomeActions.getIsSSEActive, {
  isPublic: true,
  call: async () => (await ShopFrontRepository.getStockFlag()).isSSEActive,
});

const getEmptyMessages = request(HomeActions.getEmptyMessages, {
  isPublic: true,
  async call(): Promise<Json> {
    const { content } = await CmsPageService.getEmptyMessages();
    const shown = content.items.flatMap(({ page, message }) => {
      const first = message.find(({ isRestricted }) => !isRestricted);
      return first ? [[page, ObjectMapper.serialize(first)]] : [];
    });
    return Object.fromEntries(shown);
  },
});

const fetchProductsToReview = request(HomeActions.fetchProductsToReview, {
  call: ShopFrontRepository.getProductsToReview,
});

/** Sends reviews one by one. The caller gets the products whose reviews failed. */
const saveProductReviews = request(HomeActions.saveProductReviews, {
  async call({ reviews }): Promise<string[]> {
    const results = await Promise.allSettled(reviews.map(ShopFrontRepository.saveProductReview));
    return reviews.flatMap(({ productCode }, at) => (results[at].status === 'rejected' ? productCode : []));
  },
  answer: (left) => ({ status: left.length === 0, left }),
});

export function* watchGetCMSPageData(): Generator {
  voucherSegment.provide(async () => CMSUtils.getSegmentationDetails('', true));
  yield* watchSharedRequests();
  yield takeEvery(HomeActions.getIsSSEActive, getIsSSEActive);
  yield takeEvery(HomeActions.getEmptyMessages, getEmptyMessages);
  yield takeEvery(HomeActions.fetchProductsToReview, fetchProductsToReview);
  yield takeEvery(HomeActions.saveProductReviews, saveProductReviews);
}
