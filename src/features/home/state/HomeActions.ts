import { createAction } from '@reduxjs/toolkit';
import type { ShippingMethod } from '@/features/cart/models/shippingBands';
import { requestAction } from '@/store/requestAction';

export type Json = Record<string, unknown>;

export interface ReviewData {
  productToReview?: Json[];
}

const PREFIX = 'Home/';

export const HomeActions = {
  getShippingThreshold: requestAction<void, ShippingMethod[]>(`${PREFIX}SHIPPING_THRESHOLD`),
  getIsSSEActive: requestAction<void, boolean>(`${PREFIX}FETCH_IS_SSE_ACTIVE`),
  storeSearchDynamicPlaceholders: createAction<unknown>(`${PREFIX}SEARCH_DYNAMIC_PLACEHOLDERS`),
  // Empty messages and reviews belong to the Hybris root.
  getEmptyMessages: requestAction<void, Json>(`${PREFIX}EMPTY_MESSAGES`),
  fetchProductsToReview: requestAction<void, ReviewData>(`${PREFIX}PRODUCTS_TO_REVIEW`),
  updateReviewBannerVisibility: createAction<boolean>(`${PREFIX}REVIEW_BANNER_VISIBILITY`),
  updateReviewModalVisibility: createAction<boolean>(`${PREFIX}REVIEW_MODAL_VISIBILITY`),
};
