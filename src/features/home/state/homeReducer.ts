import { createReducer, type UnknownAction } from '@reduxjs/toolkit';
import type { ShippingMethod } from '@/features/cart/models/shippingBands';
import { CommonActionTypes } from '@/store/CommonActions';
import { type HomeActions, HomeActionTypes, type Json, type ReviewData } from './HomeActions';

export interface HomeState {
  /** The account menu. */
  navigationNode: Json | null;
  /** Messages by page type. */
  emptySlotMessages: Partial<Record<string, Json | null>>;
  /** True when stock figures are live. */
  isSSEActive: boolean;
  reviews: {
    reviewData: ReviewData | null;
    reviewsDataReceived: boolean;
    isReviewBannerHidden: boolean;
    isReviewModalShown: boolean | null;
  };
  shippingThreshold: ShippingMethod[] | null;
  searchDynamicPlaceholders: unknown;
}

export const initialHomeState: HomeState = {
  navigationNode: null,
  emptySlotMessages: { page: null },
  isSSEActive: false,
  reviews: {
    reviewData: null,
    reviewsDataReceived: false,
    isReviewBannerHidden: false,
    isReviewModalShown: null,
  },
  shippingThreshold: null,
  searchDynamicPlaceholders: null,
};

type Action<Name extends keyof typeof HomeActions> = ReturnType<(typeof HomeActions)[Name]>;

interface Outcome<Payload = never> extends UnknownAction {
  payload: Payload;
  error: string;
}

const { HOME } = HomeActionTypes;

export const homeReducer = createReducer(initialHomeState, (builder) => {
  const keep = <Key extends keyof HomeState>(type: string, key: Key) =>
    builder.addCase(type, (state, { payload }: Outcome<HomeState[Key]>) => {
      (state as HomeState)[key] = payload;
    });

  keep(HOME.NAVIGATION_NODE_SUCCESS, 'navigationNode');
  keep(HOME.SHIPPING_THRESHOLD_SUCESS, 'shippingThreshold');
  keep(HOME.FETCH_IS_SSE_ACTIVE_SUCCESSS, 'isSSEActive');
  keep(HOME.SEARCH_DYNAMIC_PLACEHOLDERS, 'searchDynamicPlaceholders');
  keep(HOME.EMPTY_MESSAGES_SUCCESS, 'emptySlotMessages');

  builder
    .addCase(HOME.FETCH_IS_SSE_ACTIVE_FAILURE, (state) => {
      state.isSSEActive = false;
    })
    .addCase(
      HOME.PRODUCTS_TO_REVIEW_SUCCESS,
      ({ reviews }, { payload }: Action<'fetchProductsToReviewSuccess'>) => {
        reviews.reviewData = payload;
        reviews.reviewsDataReceived = true;
      },
    )
    .addCase(
      HOME.REVIEW_BANNER_VISIBILITY,
      ({ reviews }, { payload }: Action<'updateReviewBannerVisibility'>) => {
        reviews.isReviewBannerHidden = payload;
      },
    )
    .addCase(
      HOME.REVIEW_MODAL_VISIBILITY,
      ({ reviews }, { payload }: Action<'updateReviewModalVisibility'>) => {
        reviews.isReviewModalShown = payload;
      },
    )
    // Reloads the home page for the next shopper. Public data stays.
    .addCase(CommonActionTypes.RESET_USER_STATE, (state) => ({
      ...initialHomeState,
      navigationNode: state.navigationNode,
      shippingThreshold: state.shippingThreshold,
      isSSEActive: state.isSSEActive,
      searchDynamicPlaceholders: state.searchDynamicPlaceholders,
      emptySlotMessages: state.emptySlotMessages,
    }));
});
