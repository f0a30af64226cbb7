import type { ScreenKey } from '@/navigation/ScreenKey';
import { rootScreens } from './rootScreens';

/** Pages about the data of an account. Guests are invited to sign in there. */
const forMembers = {
  CancelReturnOrderScreen: () => import('@/features/purchases/returns/screens/CancelReturnOrderScreen'),
  ChangePasswordScreen: () => import('@/features/myAccount/screens/ChangePasswordScreen'),
  CommunicationsScreen: () => import('@/features/myAccount/screens/CommunicationsScreen'),
  DefaultStoreScreen: () => import('@/features/storeLocator/screens/DefaultStoreScreen'),
  DeleteMyAccountScreen: () => import('@/features/signIn/screens/DeleteMyAccountScreen'),
  DeliveryNPSScreen: () => import('@/features/orders/screens/DeliveryNPSScreen'),
  EditProfileInfoScreen: () => import('@/features/myAccount/screens/EditProfileInfoScreen'),
  InvoiceDetailRevampScreen: () => import('@/features/purchases/screens/InvoiceDetailRevampScreen'),
  InvoiceDetailScreen: () => import('@/features/purchases/screens/InvoiceDetailScreen'),
  MyAccountAddAddressScreen: () => import('@/features/address/screens/NewAddressScreen'),
  MyAccountAddressBookScreen: () => import('@/features/myAccount/screens/MyAccountAddressBookScreen'),
  MyCreditScreen: () => import('@/features/myAccount/screens/MyCreditScreen'),
  MyReviewsScreen: () => import('@/features/myAccount/screens/MyReviewsScreen'),
  MyViewListScreen: () => import('@/features/myLists/screens/MyViewListScreen'),
  OrderDetailsScreen: () => import('@/features/purchases/screens/OrderDetailsScreen'),
  OrderHistoryScreen: () => import('@/features/purchases/screens/OrderHistoryScreen'),
  OvantiPayExpiringBalanceScreen: () => import('@/features/ovantiPay/screens/OvantiPayExpiringBalanceScreen'),
  OvantiPayPendingCashbackScreen: () => import('@/features/ovantiPay/screens/OvantiPayPendingCashbackScreen'),
  OvantiPayTransactionsScreen: () => import('@/features/ovantiPay/screens/OvantiPayTransactionsScreen'),
  OvantiPayWalletScreen: () => import('@/features/ovantiPay/screens/OvantiPayWalletScreen'),
  PurchaseDetailsScreen: () => import('@/features/purchases/screens/PurchaseDetailsScreen'),
  ReferralScreen: () => import('@/features/myAccount/screens/ReferralScreen'),
  RefundDestinationSelectionScreen: () =>
    import('@/features/purchases/returns/screens/RefundDestinationSelectionScreen'),
  SavedCardsScreen: () => import('@/features/myAccount/screens/SavedCardsScreen'),
};
export type MemberScreen = keyof typeof forMembers;

/**
 * Pages that guests use too, but that show somebody's order, address, number or search, or return a choice to such a
 * page.
 */
const withShopperData = {
  ...rootScreens.withShopperData,
  AccountSettingScreen: () => import('@/features/myAccount/screens/AccountSettingScreen'),
  AddCardScreen: () => import('@/features/payment/screens/AddCardScreen'),
  AddGiftCardScreen: () => import('@/features/giftCards/screens/AddGiftCardScreen'),
  AddressListScreen: () => import('@/features/address/screens/AddressListScreen'),
  AddressSearchListScreen: () => import('@/features/address/screens/AddressSearchListScreen'),
  BasketUpsellScreen: () => import('@/features/basket/upsell/BasketUpsellScreen'),
  BLRProductSearchScreen: () => import('@/features/listing/screens/ProductSearchScreen'),
  BLRRefineRevampScreen: () => import('@/features/listing/screens/RefineScreen'),
  CategoryFilterScreen: () => import('@/features/listing/screens/CategoryFilterScreen'),
  CbccLandingScreen: () => import('@/features/coBrandCard/screens/CbccLandingScreen'),
  ClickCollectStoreSearchScreen: () =>
    import('@/features/storeLocator/screens/ClickCollectStoreSearchScreen'),
  ClickCollectStoreSelectionScreen: () =>
    import('@/features/storeLocator/screens/ClickCollectStoreSelectionScreen'),
  CommonWebViewScreen: () => import('@/features/myAccount/screens/CommonWebViewScreen'),
  ConfirmMobileNumberScreen: () => import('@/features/signIn/screens/ConfirmMobileNumberScreen'),
  FodelPlacesListScreen: () => import('@/features/storeLocator/screens/FodelPlacesListScreen'),
  FodelStoreDetailsScreen: () => import('@/features/storeLocator/screens/FodelStoreDetailsScreen'),
  FodelStoresListScreen: () => import('@/features/storeLocator/screens/FodelStoresListScreen'),
  GiftCardAddContactDetailsScreen: () =>
    import('@/features/giftCards/screens/GiftCardAddContactDetailsScreen'),
  GiftCardDetailsScreen: () => import('@/features/giftCards/screens/GiftCardDetailsScreen'),
  LocationSelectionScreen: () => import('@/features/storeLocator/screens/LocationSelectionScreen'),
  LoyaltyClaimScreen: () => import('@/features/loyalty/screens/LoyaltyClaimScreen'),
  LoyaltyCreateScreen: () => import('@/features/loyalty/screens/LoyaltyCreateScreen'),
  LoyaltyErrorScreen: () => import('@/features/loyalty/screens/LoyaltyErrorScreen'),
  LoyaltyOtpScreen: () => import('@/features/loyalty/screens/LoyaltyOtpScreen'),
  NewAddressScreen: () => import('@/features/address/screens/NewAddressScreen'),
  NoSearchResultsScreen: () => import('@/features/searchPage/screens/NoSearchResultsScreen'),
  OrderConfirmationScreen: () => import('@/features/confirmation/screens/OrderConfirmationScreen'),
  OvantiPopupAccountFoundScreen: () => import('@/features/loyalty/screens/OvantiPopupAccountFoundScreen'),
  OvantiPopupBecomeMemberScreen: () => import('@/features/loyalty/screens/OvantiPopupBecomeMemberScreen'),
  PaymentGatewayScreen: () => import('@/features/payment/screens/PaymentGatewayScreen'),
  PaymentScreen: () => import('@/features/payment/screens/PaymentScreen'),
  ProductSearchScreen: () => import('@/features/listing/screens/ProductSearchScreen'),
  RefineRevampScreen: () => import('@/features/listing/screens/RefineScreen'),
  RefineScreen: () => import('@/features/listing/screens/RefineScreen'),
  RefineSelectionScreen: () => import('@/features/listing/screens/RefineSelectionScreen'),
  ShippingScreen: () => import('@/features/shipping/screens/ShippingScreen'),
  SurveyWebViewScreen: () => import('@/features/myAccount/screens/SurveyWebViewScreen'),
};

/** Pages on which a session begins. Text typed there belongs to the next shopper. */
const beforeSession = {
  ...rootScreens.beforeSession,
  CountryLanguageScreen: () => import('../onboarding/CountryLanguageScreen'),
  ForgotPasswordScreen: () => import('@/features/signIn/screens/ForgotPasswordScreen'),
  LaunchScreen: () => import('../launch/LaunchScreen'),
  SignInScreen: () => import('@/features/signIn/screens/SignInScreen'),
  SignUpScreen: () => import('@/features/signIn/screens/SignUpScreen'),
};

/** Every screen that a route of this root shows. A screen's code is loaded when it is first opened. */
export const screens = {
  ...forMembers,
  ...withShopperData,
  ...beforeSession,
  ...rootScreens.forEverybody,
  AboutLoyaltyScreen: () => import('@/features/loyalty/screens/AboutLoyaltyScreen'),
  AddNewReviewScreen: () => import('@/features/productDetails/screens/AddNewReviewScreen'),
  AppMaintenanceScreen: () => import('../launch/AppMaintenanceScreen'),
  AppUpgradeScreen: () => import('../launch/AppUpgradeScreen'),
  AreaDeliveryScreen: () => import('@/features/address/screens/AreaDeliveryScreen'),
  BasketScreen: () => import('@/features/basket/screens/BasketScreen'),
  BlankScreen: () => import('../launch/BlankScreen'),
  ContentPageScreen: () => import('@/features/content/screens/ContentPageScreen'),
  CrestleMembershipScreen: () => import('@/features/crestle/screens/CrestleMembershipScreen'),
  DecommissionScreen: () => import('../launch/DecommissionScreen'),
  DeliveryAndReturnScreen: () => import('@/features/productDetails/screens/DeliveryAndReturnScreen'),
  EnableLocationScreen: () => import('../onboarding/EnableLocationScreen'),
  EntertainerDetailsScreen: () => import('@/features/partnerOffers/screens/EntertainerDetailsScreen'),
  EntertainerListScreen: () => import('@/features/partnerOffers/screens/EntertainerListScreen'),
  FavouritesScreen: () => import('@/features/myLists/screens/FavouritesScreen'),
  FeatureOnBoardingScreen: () => import('../onboarding/FeatureOnBoardingScreen'),
  FindInStoreScreen: () => import('@/features/findInStore/screens/FindInStoreScreen'),
  FindInStoreSearchScreen: () => import('@/features/findInStore/screens/FindInStoreSearchScreen'),
  GiftCardListScreen: () => import('@/features/giftCards/screens/GiftCardListScreen'),
  HomeScreen: () => import('@/features/content/home/HomeScreen'),
  KSALearnMoreSNA: () => import('@/features/address/screens/KSALearnMoreSNA'),
  LoyaltyScreen: () => import('@/features/loyalty/screens/LoyaltyScreen'),
  MoreScreen: () => import('@/features/myAccount/screens/MoreScreen'),
  MyAccountScreen: () => import('@/features/myAccount/screens/MyAccountScreen'),
  MyListsScreen: () => import('@/features/myLists/screens/MyListsScreen'),
  NodeListScreen: () => import('@/features/content/screens/NodeListScreen'),
  NotificationCenterScreen: () => import('@/features/notifications/screens/NotificationCenterScreen'),
  NotificationsSettingScreen: () => import('@/features/notifications/screens/NotificationsSettingScreen'),
  OvantiPayLearnScreen: () => import('@/features/ovantiPay/screens/OvantiPayLearnScreen'),
  OvantiPayWalletBenefitsScreen: () => import('@/features/ovantiPay/screens/OvantiPayWalletBenefitsScreen'),
  PrelandingScreen: () => import('../onboarding/PrelandingScreen'),
  PushNotificationOptInScreen: () => import('../onboarding/PushNotificationOptInScreen'),
  ScanScreen: () => import('@/features/scanner/screens/ScanScreen'),
  SearchScreen: () => import('@/features/searchPage/screens/SearchScreen'),
  ShopScreen: () => import('@/features/content/screens/ShopScreen'),
  SizeGuideScreen: () => import('@/features/productDetails/screens/SizeGuideScreen'),
  StaticNavigationScreen: () => import('@/features/myAccount/screens/StaticNavigationScreen'),
  StoreLocationScreen: () => import('@/features/storeLocator/screens/StoreLocationScreen'),
  StoreStockOnBoardingScreen: () => import('../onboarding/StoreStockOnBoardingScreen'),
  USPWalkThroughScreen: () => import('../onboarding/USPWalkThroughScreen'),
  WriteToUsScreen: () => import('@/features/myAccount/screens/WriteToUsScreen'),
};

export const isForMembers = (screen: ScreenKey): boolean => screen in forMembers;
/** Tells whether the page closes when the shopper leaves. All others open again for the next one. */
export const closesWithVisit = (screen: ScreenKey): boolean =>
  isForMembers(screen) || screen in withShopperData;
export const outlivesVisit = (screen: ScreenKey): boolean => screen in beforeSession;
