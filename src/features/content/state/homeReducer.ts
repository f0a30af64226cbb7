import { createReducer } from '@reduxjs/toolkit';
import type { ShippingMethod } from '@/features/cart/models/shippingBands';
import { CommonActions } from '@/store/CommonActions';
import { keepResponses } from '@/store/requestAction';
import type { SegmentVoucherAPI } from '../models/SegmentVoucherAPI';
import { HomeActions, type Json } from './HomeActions';

export interface HomeState {
  /** Messages by page type. */
  emptySlotMessages: Partial<Record<string, Json>>;
  /** True when stock figures are live. */
  isSSEActive: boolean;
  /** Purchases that the home page asks to review; null until they have loaded. */
  productsToReview: Json[] | null;
  shippingThreshold: ShippingMethod[] | null;
  segmentVouchers: SegmentVoucherAPI | null;
  loaders: object;
  error: object;
}

export const initialHomeState: HomeState = {
  emptySlotMessages: {},
  isSSEActive: false,
  productsToReview: null,
  shippingThreshold: null,
  segmentVouchers: null,
  loaders: {},
  error: {},
};

export const homeReducer = createReducer(initialHomeState, (builder) => {
  keepResponses(builder, {
    shippingThreshold: HomeActions.getShippingThreshold,
    isSSEActive: HomeActions.getIsSSEActive,
    emptySlotMessages: HomeActions.getEmptyMessages,
    productsToReview: HomeActions.fetchProductsToReview,
    segmentVouchers: HomeActions.getSegmentVouchers,
  });
  builder
    .addCase(HomeActions.hideReviewPrompt, (state) => {
      state.productsToReview = [];
    })
    // Reloads the home page for the next shopper. Public data stays.
    .addCase(CommonActions.resetUserState, (state) => {
      const { productsToReview, loaders, error } = initialHomeState;
      Object.assign(state, { productsToReview, loaders, error });
    })
    // If the flag can't be loaded, stock figures don't count as live.
    .addMatcher(HomeActions.getIsSSEActive.failed.match, (state) => {
      state.isSSEActive = false;
    });
});
