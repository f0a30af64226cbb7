/** Events of the Vue recommendation service. */
export const IVueEventNames = {
  addToCart: 'addToCart',
  categoryPageView: 'categoryPageView',
  pageView: 'pageView',
  recommendationView: 'recommendationView',
  recommendedProductView: 'recommendedProductView',
} as const;

/**
 * Each value equals its key, and `as const` keeps the values as literal types, so that a union of
 * them can be derived.
 */
export const IVueEventPageTypes = {
  cart: 'cart',
  cat: 'cat',
  checkout: 'checkout',
  listing: 'listing',
  pdp: 'pdp',
  pdp_popup: 'pdp_popup',
  search: 'search',
  wishlist: 'wishlist',
} as const;
