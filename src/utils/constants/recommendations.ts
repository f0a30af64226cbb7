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
export const IVueEventRecoSlotID = IVueRecoRailSlotID;

export const IVueEventMediumTypes = { sourceVarnel: 'varnel' } as const;

export const IVueEventActions = { click: 'click', view: 'view' } as const;

/** Keys of a Vue event record. */
export const IVueEventParams = {
  correlationId: 'correlationId',
  dest_prodid: 'dest_prodid',
  event_name: 'event_name',
  module_id: 'module_id',
  module_name: 'module_name',
  page_name: 'page_name',
  page_type: 'page_type',
  position_of_reco: 'position_of_reco',
  product_price: 'product_price',
  recos_served: 'recos_served',
  slot_id: 'slot_id',
  source: 'source',
  source_prodid: 'source_prodid',
  strategy_id: 'strategy_id',
  strategy_name: 'strategy_name',
} as const;

export const IVueFilterOperator = { contains: 'contains', exact: 'exact', range: 'range' } as const;

/** Catalogue fields whose filter values need a form of their own. */
export const IVueFilterKeys = { salePrice: 'sale_price', sizeAll: 'size_all' } as const;

export const SegmentationTypes = { DEPT_AB_TESTING: 'DEPT_AB_TESTING' } as const;
