import { takeEvery } from 'redux-saga/effects';
import { voucherSegment } from '@/api/hybris/voucherSegment';
import { ObjectMapper } from '@/models/ObjectMapper';
import { request } from '@/store/request';
import { ShopFrontRepository } from '../hybris/ShopFrontRepository';
import { CmsPageService } from '../services/CmsPageService';
import { CMSUtils } from '../transform/CMSUtils';
import { HomeActions, HomeActionTypes, type Json, type ProductReview } from './HomeActions';
import { watchSharedRequests } from './sharedRequests';

const { HOME } = HomeActionTypes;

const getNavigationNode = request({
  name: 'Account menu',
  isPublic: true,
  call: ShopFrontRepository.getNavigation,
  success: HomeActions.getNavigationNodeSuccess,
  failure: HomeActions.getNavigationNodeFailure,
});

const getIsSSEActive = request({
  name: 'Live stock flag',
  isPublic: true,
  call: ShopFrontRepository.getStockFlag,
  success: ({ isSSEActive }) => HomeActions.getIsSSEActiveSuccess(isSSEActive),
  failure: HomeActions.getIsSSEActiveFailure,
});

const getEmptyMessages = request({
  name: 'Messages for empty places',
  isPublic: true,
  async call(): Promise<Json> {
    const { content } = await CmsPageService.getEmptyMessages();
    const shown = content.items.flatMap(({ page, message }) => {
      const first = message.find(({ isRestricted }) => !isRestricted);
      return first ? [[page, ObjectMapper.serialize(first)]] : [];
    });
    return Object.fromEntries(shown);
  },
  success: HomeActions.getEmptyMessagesSuccess,
});

const fetchProductsToReview = request({
  name: 'Products to review',
  call: ShopFrontRepository.getProductsToReview,
  success: HomeActions.fetchProductsToReviewSuccess,
});

/** Sends reviews one by one. The caller gets the products whose reviews failed. */
const saveProductReviews = request({
  name: 'Product reviews',
  async call({ reviews }: { reviews: ProductReview[] }): Promise<string[]> {
    const results = await Promise.allSettled(reviews.map(ShopFrontRepository.saveProductReview));
    return reviews.flatMap(({ productCode }, at) => (results[at].status === 'rejected' ? productCode : []));
  },
  answer: (left) => ({ status: left.length === 0, left }),
});

export function* watchGetCMSPageData(): Generator {
  voucherSegment.provide(async () => CMSUtils.getSegmentationDetails('', true));
  yield* watchSharedRequests();
  yield takeEvery(HOME.NAVIGATION_NODE, getNavigationNode);
  yield takeEvery(HOME.FETCH_IS_SSE_ACTIVE, getIsSSEActive);
  yield takeEvery(HOME.EMPTY_MESSAGES, getEmptyMessages);
  yield takeEvery(HOME.PRODUCTS_TO_REVIEW, fetchProductsToReview);
  yield takeEvery(HOME.SAVE_PRODUCT_REVIEWS, saveProductReviews);
}
