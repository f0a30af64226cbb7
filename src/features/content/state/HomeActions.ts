import { createAction } from '@reduxjs/toolkit';
import type { ShippingMethod } from '@/features/cart/models/shippingBands';
import { requestAction } from '@/store/requestAction';
import type { SegmentVoucherAPI } from '../models/SegmentVoucherAPI';

export type Json = Record<string, unknown>;

const PREFIX = 'Home/';

export const HomeActions = {
  getShippingThreshold: requestAction<void, ShippingMethod[]>(`${PREFIX}SHIPPING_THRESHOLD`),
  getIsSSEActive: requestAction<void, boolean>(`${PREFIX}FETCH_IS_SSE_ACTIVE`),
  /** Vouchers for groups of shoppers. Not every shop has them. */
  getSegmentVouchers: requestAction<void, SegmentVoucherAPI | null>(`${PREFIX}SEGMENT_VOUCHERS`),
  // Empty messages and reviews belong to the Hybris root.
  getEmptyMessages: requestAction<void, Json>(`${PREFIX}EMPTY_MESSAGES`),
  fetchProductsToReview: requestAction<void, Json[]>(`${PREFIX}PRODUCTS_TO_REVIEW`),
  hideReviewPrompt: createAction(`${PREFIX}HIDE_REVIEW_PROMPT`),
};
