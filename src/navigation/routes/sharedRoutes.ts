import { isHybris } from '@/root';
import { noSwipeBack, type RouteOptions, type RouteTable } from './routeTable';

const listingOptions: RouteOptions = isHybris ? { ...noSwipeBack, animation: 'none' } : { animation: 'none' };

export const productDetails = {
  shows: 'ProductDetailsScreen',
  hidesTabs: true,
} as const;

/** A swipe would leave the filters without asking about choices that are lost. */
const filters = { options: noSwipeBack };

export const filterRoutes = {
  categoryFilter: 'CategoryFilterScreen',
  refine: { shows: 'RefineScreen', ...filters },
  refineSelection: 'RefineSelectionScreen',
  refineRevamp: { shows: 'RefineRevampScreen', ...filters },
} satisfies RouteTable;

/** Screens that can open from anywhere. They are part of every tab's stack, and of the level above the tabs. */
export const sharedRoutes = {
  // Content
  department: 'ContentPageScreen',
  conceptLandingScreen: 'ContentPageScreen',
  inHouseLandingScreen: 'ContentPageScreen',
  offers: 'ContentPageScreen',
  departmentListing: 'NodeListScreen',
  shopMoreBrands: 'NodeListScreen',
  ...(!isHybris && { menuNavigation: 'EditorsMenuScreen' }),
  myAccountMore: 'MoreScreen',
  notificationCenter: 'NotificationCenterScreen',
  notificationsSetting: 'NotificationsSettingScreen',
  scanScreen: 'ScanScreen',
  writeToUs: 'WriteToUsScreen',
  commonWebView: 'CommonWebViewScreen',

  // Search
  search: 'SearchScreen',
  productSearch: { shows: 'ProductSearchScreen', options: listingOptions },
  noSearchResultsScreen: 'NoSearchResultsScreen',
  ...(!isHybris && {
    productSearchBloomReach: { shows: 'BLRProductSearchScreen', options: listingOptions },
    ...filterRoutes,
    blrRefineRevamp: { shows: 'BLRRefineRevampScreen', ...filters },
  }),

  // Products
  productDetails,
  deliveryAndReturn: 'DeliveryAndReturnScreen',
  findInStoreScreen: 'FindInStoreScreen',
  findInStoreSearch: 'FindInStoreSearchScreen',
  sizeGuide: 'SizeGuideScreen',
  addANewReview: 'AddNewReviewScreen',
  ...(isHybris && {
    homeRecommendationScreen: 'RecommendationsScreen',
    preCheckout: 'PreCheckoutScreen',
    emiDetail: 'EmiDetailScreen',
    PDPCreditCardInfo: 'CreditCardInfoScreen',
  }),
  ...(!isHybris && {
    productDetailsFlexMedia: 'BLPDPFlexMediaScreen',
    productSpecification: 'ProductSpecificationScreen',
  }),

  // Addresses and stores
  addressList: 'AddressListScreen',
  addressSearchList: 'AddressSearchListScreen',
  areaDelivery: 'AreaDeliveryScreen',
  locationSelection: 'LocationSelectionScreen',
  myAccountAddAddressScreen: 'MyAccountAddAddressScreen',
  fodelPlacesList: { shows: 'FodelPlacesListScreen', options: noSwipeBack },
  ksaLearnMoreSNA: 'KSALearnMoreSNA',
  storeLocation: 'StoreLocationScreen',

  // Orders
  purchaseHistory: 'OrderHistoryScreen',
  orderDetails: 'OrderDetailsScreen',
  orderDetailsAddNewAddressScreen: 'NewAddressScreen',
  cancelReturnOrderScreen: 'CancelReturnOrderScreen',
  refundDestinationSelectionScreen: 'RefundDestinationSelectionScreen',
  deliveryNPSScreen: 'DeliveryNPSScreen',
  purchaseDetailsScreen: 'PurchaseDetailsScreen',
  invoiceDetail: 'InvoiceDetailScreen',
  invoiceDetailRevamp: 'InvoiceDetailRevampScreen',
  survey: 'SurveyWebViewScreen',

  // Account
  confirmMobileNumber: 'ConfirmMobileNumberScreen',
  loyalty: 'LoyaltyScreen',
  ovantiPayWalletScreen: 'OvantiPayWalletScreen',
  ovantiPayWalletBenefits: 'OvantiPayWalletBenefitsScreen',
  ovantiPayTransactions: 'OvantiPayTransactionsScreen',
  ovantiPayExpiringBalance: 'OvantiPayExpiringBalanceScreen',
  ovantiPayPendingCashback: 'OvantiPayPendingCashbackScreen',
  ovantiPayLearn: 'OvantiPayLearnScreen',
  entertainerListScreen: 'EntertainerListScreen',
  partnerOfferDetails: 'EntertainerDetailsScreen',
  crestleLanding: 'CrestleMembershipScreen',
  giftCardListScreen: 'GiftCardListScreen',
  giftCardDetails: 'GiftCardDetailsScreen',
  giftCardAdd: 'AddGiftCardScreen',
  giftCardAddContactDetailsScreen: 'GiftCardAddContactDetailsScreen',
} satisfies RouteTable;
