/** Names of traces: the load of a page, or the way from one to the next. */
export const PagePerfBreakPoints = {
  APP_LAUNCH_TO_COUNTRY_SELECTION: 'appLaunchToCountrySelection',
  APP_LAUNCH_TO_HOME: 'appLaunchToHomeScreen',
  SPLASH_PAGE_LOAD: 'splashLoadTime',
  HOME_PAGE_LOAD: 'homeLoadTime',
  PLP_PAGE_LOAD: 'plpLoadTime',
  PLP_PAGE_LOAD_BLR: 'plpLoadTimeBLR',
  CATEGORY_PAGE_LOAD: 'categoryPageLoad',
  PDP_PAGE_LOAD: 'pdpLoadTime',
  HOME_TO_PLP: 'homeToPLP',
  HOME_TO_PLP_BLR: 'homeToPLPBLR',
  CATEGORY_TO_PLP: 'categoryToPLP',
  CATEGORY_TO_PLP_BLR: 'categoryToPLPBLR',
  SUBNAV_TO_PLP: 'subNavToPLP',
  SUBNAV_TO_PLP_BLR: 'subNavToPLPBLR',
  SEARCH_TO_PLP: 'searchToPLP',
  SEARCH_TO_PLP_BLR: 'searchToPLPBLR',
  PLP_SEARCH_TO_PLP: 'categorySearchToPLP',
  PDP_SEARCH_TO_PLP: 'pdpSearchToPLP',
  PLP_TO_PDP: 'plpToPdp',
  BASKET_PAGE_LOAD: 'basketLoadTime',
  BASKET_TO_SHIPPING: 'basketToShipping',
  /** Followed by "-" and the delivery mode. */
  SHIPPING_TO_PAYMENT: 'shippingToPayment',
  PAYMENT_TO_THANKYOU: 'paymentToThankyou',
} as const;

/** Names of traces: one thing that the shopper waits for. */
export const PerfBreakPoints = {
  BUNDLE_STARTUP_TIME: 'bundleStartup',
  VERSION_CONFIG: 'versionConfig',
  JSON_CONFIG: 'jsonConfig',
  HOME_DEPARTMENT_LISTING: 'homeDepartmentListing',
  /** The next two names are followed by "-" and the id of the department or category. */
  DEPARTMENT_SWITCH: 'departmentSwitch',
  CATEGORY_SWITCH: 'categorySwitch',
  PLP_TO_PDP_STATIC: 'plpToPdpStatic',
  PLP_TO_PDP_PARALLEL: 'plpToPdpParallel',
  PLP_ADD_TO_CART: 'plpAddToCart',
  PLP_BLR_ADD_TO_CART: 'plpBlrAddToCart',
  CSP_PLP_ADD_TO_CART: 'cspPlpAddToCart',
  PDP_ADD_TO_CART: 'pdpAddToCart',
  ACCOUNT_LOGIN: 'accountLogin',
  BASKET_LOGIN: 'basketLogin',
  GET_CART: 'getCart',
  UPDATE_CART: 'updateCart',
  REMOVE_CART: 'removeCart',
} as const;

/** Names of traces: one call inside the load of a page. */
export const PerfAPIBreakPoints = {
  BUNDLE_STARTUP_TIME: 'bundleStartup',
  API_GUEST_TOKEN: 'apiGuestToken',
  API_VERSION_CONFIG: 'apiVersionConfig',
  API_APP_CONFIG: 'apiAppConfig',
  API_DEPARTMENT_LIST: 'apiDepartmentList',
  API_DEPARTMENT_CONTENT: 'apiDepartmentContent',
  API_ALGOLIA_CATEGORY_CALL: 'apiAlgoliaCategoryCall',
  API_ALGOLIA_PRODUCT_CALL: 'apiAlgoliaProductCall',
  API_BLOOMREACH_PRODUCT_CALL: 'apiBloomreachProductCall',
  API_GET_PRODUCT_BY_SKU: 'apiGetProductBySku',
  API_GET_PRODUCT_BY_ID: 'apiGetProductById',
  API_GET_CART: 'apiGetCart',
  API_GET_SHIPPING_DETAILS: 'apiGetShippingDetails',
} as const;
