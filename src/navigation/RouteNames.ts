/** Every route, by the stack that first needed it. Several spellings are older than this table and stay. */
const KEYS = [
  // Top level
  'splash',
  'onBoarding',
  'app',
  'appMaintenanceStack',
  'appUpgradeStack',
  'appDecommissionStack',
  'appMaintenanceScreen',
  'AppUpgradeScreen',
  'AppConfigErrorScreen',
  'decommissionSceen',

  // Stacks
  'appStack',
  'authStack',
  'productStack',
  'reviewStack',
  'loyaltyStack',
  'tab',
  'homeStack',
  'shopStack',
  'searchStack',
  'favouritesStack',
  'myListStack',
  'basketStack',
  'myAccountStack',

  // First launch
  'countryLanguage',
  'notifyMe',
  'featureOnBoarding',
  'uspWalkThrough',
  'deptSelectionOnBoarding',
  'enableLocation',
  'storeStockOnBoardingScreen',

  // Sessions
  'signIn',
  'signUp',
  'forgotPassword',
  'resetPassword',
  'confirmMobileNumber',
  'mobileNumberInUse',
  'countrySelection',
  'myAccountWebViewAuth',
  'ovantiPopupAccountFoundScreen',
  'ovantiPopupBecomeMemberScreen',

  // Home and content
  'home',
  'shop',
  'department',
  'departmentListing',
  'conceptLandingScreen',
  'inHouseLandingScreen',
  'offers',
  'shopMoreBrands',
  'menuNavigation',
  'more',
  'homeRecommendationScreen',
  'notificationCenterScreen',
  'homeNotificationCenterScreen',
  'homeNotificationsSettingScreen',
  'scanScreen',
  'blank',

  // Search and listings
  'search',
  'plpSearchScreen',
  'noSearchResultsScreen',
  'productSearch',
  'productSearchBloomReach',
  'homeProductSearch',
  'homeProductSearchBloomReach',
  'favouriteProductSearch',
  'myListProductSearch',
  'basketProductSearch',
  'basketBLRProductSearch',
  'categoryFilter',
  'homeRefine',
  'searchRefine',
  'favouriteRefine',
  'myAccountRefine',
  'basketRefine',
  'homeRefineSelection',
  'searchRefineSelection',
  'favouriteRefineSelection',
  'myAccountRefineSelection',
  'basketRefineSelection',
  'homeRefineRevamp',
  'searchRefineRevamp',
  'favouriteRefineRevamp',
  'myAccountRefineRevamp',
  'basketRefineRevamp',
  'shopeRefineRevamp',
  'blrRefineRevamp',

  // Products
  'productDetails',
  'homeProductDetails',
  'searchProductDetails',
  'favouriteProductDetails',
  'myListProductDetails',
  'basketProductDetails',
  'myAccountProductDetails',
  'productDetailsFlexMedia',
  'productSpecification',
  'searchDeliveryAndReturn',
  'favouriteDeliveryAndReturn',
  'findInStoreScreen',
  'findInStoreSearch',
  'sizeGuide',
  'sizeGuideScreen',
  'sizeGuideHtmlWebView',
  'emiDetail',
  'PDPCreditCardInfo',
  'addANewReview',
  'writeNewReview',

  // Favourites and lists
  'favourite',
  'myLists',
  'myViewList',
  'sharedViewList',

  // Basket and checkout
  'basket',
  'basketUpSell',
  'searchPreCheckout',
  'favouritePreCheckout',
  'myListPreCheckout',
  'basketPreCheckout',
  'shipping',
  'payment',
  'paymentGateway',
  'addCardPaymentOptions',
  'addBillingAddressScreen',
  'orderConfirmation',
  'storeSearch',
  'storeMapSearch',
  'fodelStoresListScreen',
  'fodelStoreDetails',
  'fodelPlacesList',

  // Addresses and stores
  'addressList',
  'addressSearchList',
  'areaDelivery',
  'shippingAddressNewAddress',
  'shippingLocationSelector',
  'locationSelection',
  'ksaLearnMoreSNA',
  'storeLocation',

  // Orders
  'purchaseHistory',
  'orderDetails',
  'orderDetailsAddNewAddressScreen',
  'cancelReturnOrderScreen',
  'refundDestinationSelectionScreen',
  'deliveryNPSScreen',
  'purchaseDetailsScreen',
  'invoiceDetail',
  'invoiceDetailRevamp',

  // Account
  'myAccount',
  'myAccountMore',
  'myAccountSubScreen',
  'myAccountAddressBook',
  'myAccountAddAddressScreen',
  'myAccountEditAddressScreen',
  'myAccountStoreSearch',
  'myAccountNotificationsCenterScreen',
  'myAccountNotificationsSettingScreen',
  'clickAndCollectSelectStore',
  'accountSetting',
  'editProfileInfo',
  'changePassword',
  'deleteMyAccount',
  'communications',
  'myReviews',
  'savedCards',
  'myCredit',
  'myReferrals',
  'survey',
  'writeToUs',
  'developerScreen',

  // Loyalty, wallet and gift cards
  'loyalty',
  'homeLoyalty',
  'aboutLoyalty',
  'loyaltyCreate',
  'loyaltyClaim',
  'loyaltyOTP',
  'loyaltyOtp',
  'loyaltyError',
  'ovantiPayWalletScreen',
  'ovantiPayWalletBenefits',
  'ovantiPayTransactions',
  'ovantiPayExpiringBalance',
  'ovantiPayPendingCashback',
  'ovantiPayLearn',
  'entertainerListScreen',
  'partnerOfferDetails',
  'cbccLandingScreen',
  'crestleLanding',
  'giftCardListScreen',
  'giftCardDetails',
  'giftCardAdd',
  'giftCardAddContactDetailsScreen',

  // Web pages
  'commonWebView',
  'htmlWebView',
  'bloomreachWebView',
] as const;

export type RouteKey = (typeof KEYS)[number];

/**
 * A stack's text stands in front of the screens that it registers under its own names ("BasketShipping"), so
 * the first screens of the stacks must not take it.
 */
const OWN_TEXTS = {
  homeStack: 'Home',
  shopStack: 'Shop',
  searchStack: 'Search',
  favouritesStack: 'Favourites',
  myListStack: 'MyList',
  basketStack: 'Basket',
  myAccountStack: 'MyAccount',
  home: 'HomeScreen',
  shop: 'ShopScreen',
  search: 'SearchScreen',
  basket: 'BasketScreen',
  myAccount: 'MyAccountScreen',
  payment: 'PaymentScreen',
} as const;

type RouteNameTable = {
  readonly [Key in RouteKey]: Key extends keyof typeof OWN_TEXTS ? (typeof OWN_TEXTS)[Key] : Capitalize<Key>;
};

const textOf = (key: RouteKey): string =>
  (OWN_TEXTS as Partial<Record<RouteKey, string>>)[key] ?? key[0].toUpperCase() + key.slice(1);

/** The name under which each route is registered: its key with a capital, but for the texts above. */
export const RouteNames = Object.fromEntries(KEYS.map((key) => [key, textOf(key)])) as RouteNameTable;

export type RouteName = (typeof RouteNames)[RouteKey];
