import type { ShippingMethod } from '@/features/cart/models/shippingBands';

const PREFIX = 'Home/';

export const HomeActionTypes = {
  HOME: {
    SHIPPING_THRESHOLD: `${PREFIX}SHIPPING_THRESHOLD`,
    SHIPPING_THRESHOLD_SUCESS: `${PREFIX}SHIPPING_THRESHOLD_SUCESS`,
    SHIPPING_THRESHOLD_FAILURE: `${PREFIX}SHIPPING_THRESHOLD_FAILURE`,
    FETCH_IS_SSE_ACTIVE: `${PREFIX}FETCH_IS_SSE_ACTIVE`,
    FETCH_IS_SSE_ACTIVE_SUCCESSS: `${PREFIX}FETCH_IS_SSE_ACTIVE_SUCCESSS`,
    FETCH_IS_SSE_ACTIVE_FAILURE: `${PREFIX}FETCH_IS_SSE_ACTIVE_FAILURE`,
    SEARCH_DYNAMIC_PLACEHOLDERS: `${PREFIX}SEARCH_DYNAMIC_PLACEHOLDERS`,

    // The account menu, empty messages and reviews belong to the Hybris root.
    NAVIGATION_NODE: `${PREFIX}NAVIGATION_NODE`,
    NAVIGATION_NODE_SUCCESS: `${PREFIX}NAVIGATION_NODE_SUCCESS`,
    NAVIGATION_NODE_FAILURE: `${PREFIX}NAVIGATION_NODE_FAILURE`,
    EMPTY_MESSAGES: `${PREFIX}EMPTY_MESSAGES`,
    EMPTY_MESSAGES_SUCCESS: `${PREFIX}EMPTY_MESSAGES_SUCCESS`,
    PRODUCTS_TO_REVIEW: `${PREFIX}PRODUCTS_TO_REVIEW`,
    PRODUCTS_TO_REVIEW_SUCCESS: `${PREFIX}PRODUCTS_TO_REVIEW_SUCCESS`,
    SAVE_PRODUCT_REVIEWS: `${PREFIX}SAVE_PRODUCT_REVIEWS`,
    REVIEW_BANNER_VISIBILITY: `${PREFIX}REVIEW_BANNER_VISIBILITY`,
    REVIEW_MODAL_VISIBILITY: `${PREFIX}REVIEW_MODAL_VISIBILITY`,
  },
} as const;

const { HOME } = HomeActionTypes;

export type Json = Record<string, unknown>;

export interface ProductReview {
  productCode: string;
  rating: number;
  headline?: string;
  comment?: string;
}

export interface ReviewData {
  productToReview?: Json[];
}

export const HomeActions = {
  getShippingThreshold: () => ({ type: HOME.SHIPPING_THRESHOLD }),
  getShippingThresholdSucess: (methods: ShippingMethod[]) => ({
    type: HOME.SHIPPING_THRESHOLD_SUCESS,
    payload: methods,
  }),
  getShippingThresholdFailure: (error: string) => ({ type: HOME.SHIPPING_THRESHOLD_FAILURE, error }),
  getIsSSEActive: () => ({ type: HOME.FETCH_IS_SSE_ACTIVE }),
  getIsSSEActiveSuccess: (isActive: boolean) => ({
    type: HOME.FETCH_IS_SSE_ACTIVE_SUCCESSS,
    payload: isActive,
  }),
  getIsSSEActiveFailure: (error: string) => ({ type: HOME.FETCH_IS_SSE_ACTIVE_FAILURE, error }),

  storeSearchDynamicPlaceholders: (placeholders: unknown) => ({
    type: HOME.SEARCH_DYNAMIC_PLACEHOLDERS,
    payload: placeholders,
  }),

  getNavigationNode: () => ({ type: HOME.NAVIGATION_NODE }),
  getNavigationNodeSuccess: (menu: Json) => ({ type: HOME.NAVIGATION_NODE_SUCCESS, payload: menu }),
  getNavigationNodeFailure: (error: string) => ({ type: HOME.NAVIGATION_NODE_FAILURE, error }),
  getEmptyMessages: () => ({ type: HOME.EMPTY_MESSAGES }),
  getEmptyMessagesSuccess: (byPage: Json) => ({ type: HOME.EMPTY_MESSAGES_SUCCESS, payload: byPage }),
  fetchProductsToReview: () => ({ type: HOME.PRODUCTS_TO_REVIEW }),
  fetchProductsToReviewSuccess: (data: ReviewData) => ({
    type: HOME.PRODUCTS_TO_REVIEW_SUCCESS,
    payload: data,
  }),
  saveProductReviews: (payload: {
    reviews: ProductReview[];
    callback?: (result: { left?: readonly string[] }) => void;
  }) => ({
    type: HOME.SAVE_PRODUCT_REVIEWS,
    payload,
  }),
  updateReviewBannerVisibility: (isHidden: boolean) => ({
    type: HOME.REVIEW_BANNER_VISIBILITY,
    payload: isHidden,
  }),
  updateReviewModalVisibility: (isShown: boolean) => ({
    type: HOME.REVIEW_MODAL_VISIBILITY,
    payload: isShown,
  }),
};
