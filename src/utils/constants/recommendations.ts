/** Events of the Vue recommendation service. */
export const IVueEventNames = {
  addToCart: 'addToCart',
  categoryPageView: 'categoryPageView',
  pageView: 'pageView',
  recommendationView: 'recommendationView',
  recommendedProductView: 'recommendedProductView',
} as const;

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

/** Slots of the Vue rails; the configuration lists and titles them by these ids. */
export const IVueRecoRailSlotID = {
  customersAlsoViewd: 'customersAlsoViewd',
  freeShipping: 'rec_free_shipping',
  GoesWellWith: 'GoesWellWith',
  YML: 'YML',
} as const;

export const IVueEventMediumTypes = { sourceVarnel: 'varnel' } as const;

export const IVueFilterOperator = { contains: 'contains', exact: 'exact', range: 'range' } as const;

/** Catalogue fields whose filter values have a special format. */
export const IVueFilterKeys = { salePrice: 'sale_price', sizeAll: 'size_all' } as const;
