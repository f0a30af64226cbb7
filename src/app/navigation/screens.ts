import type { ComponentType } from 'react';
import type { ScreenKey } from '@/navigation/ScreenKey';
import { rootScreens } from './rootScreens';

/** A screen's code is loaded when it is first opened. The module exports the screen under its key. */
export type ScreenLoaders = { [Key in ScreenKey]?: () => Promise<Record<Key, ComponentType>> };

/** Screens of both roots. One that is missing here shows a placeholder. */
export const screens: ScreenLoaders = {
  ...rootScreens,
  AddressListScreen: () => import('@/features/address/screens/AddressListScreen'),
  AddressSearchListScreen: () => import('@/features/address/screens/AddressSearchListScreen'),
  AddCardPaymentOptionsScreen: () => import('@/features/payment/screens/AddCardPaymentOptionsScreen'),
  AppMaintenanceScreen: () => import('../launch/AppMaintenanceScreen'),
  AppUpgradeScreen: () => import('../launch/AppUpgradeScreen'),
  AreaDeliveryScreen: () => import('@/features/address/screens/AreaDeliveryScreen'),
  BasketScreen: () => import('@/features/basket/screens/BasketScreen'),
  BlankScreen: () => import('../launch/BlankScreen'),
  ClickCollectStoreSearchScreen: () =>
    import('@/features/storeLocator/screens/ClickCollectStoreSearchScreen'),
  ClickCollectStoreSelectionScreen: () =>
    import('@/features/storeLocator/screens/ClickCollectStoreSelectionScreen'),
  ConfirmMobileNumberScreen: () => import('@/features/signIn/screens/ConfirmMobileNumberScreen'),
  CountryLanguageScreen: () => import('../onboarding/CountryLanguageScreen'),
  CountrySelectionScreen: () => import('@/features/signIn/screens/CountrySelectionScreen'),
  DecommissionScreen: () => import('../launch/DecommissionScreen'),
  DefaultStoreScreen: () => import('@/features/storeLocator/screens/DefaultStoreScreen'),
  DeleteMyAccountScreen: () => import('@/features/signIn/screens/DeleteMyAccountScreen'),
  EnableLocationScreen: () => import('../onboarding/EnableLocationScreen'),
  FavouritesScreen: () => import('@/features/myLists/screens/FavouritesScreen'),
  FeatureOnBoardingScreen: () => import('../onboarding/FeatureOnBoardingScreen'),
  FodelPlacesListScreen: () => import('@/features/storeLocator/screens/FodelPlacesListScreen'),
  FodelStoreDetailsScreen: () => import('@/features/storeLocator/screens/FodelStoreDetailsScreen'),
  FodelStoresListScreen: () => import('@/features/storeLocator/screens/FodelStoresListScreen'),
  ForgotPasswordScreen: () => import('@/features/signIn/screens/ForgotPasswordScreen'),
  HomeScreen: () => import('@/features/home/screens/HomeScreen'),
  KSALearnMoreSNA: () => import('@/features/address/screens/KSALearnMoreSNA'),
  LaunchScreen: () => import('../launch/LaunchScreen'),
  LocationSelectionScreen: () => import('@/features/storeLocator/screens/LocationSelectionScreen'),
  MyListsScreen: () => import('@/features/myLists/screens/MyListsScreen'),
  MyViewListScreen: () => import('@/features/myLists/screens/MyViewListScreen'),
  NoSearchResultsScreen: () => import('@/features/searchPage/screens/NoSearchResultsScreen'),
  MyAccountAddAddressScreen: () => import('@/features/address/screens/MyAccountAddAddressScreen'),
  MyAccountAddressBookScreen: () => import('@/features/address/screens/MyAccountAddressBookScreen'),
  NewAddressScreen: () => import('@/features/address/screens/NewAddressScreen'),
  PaymentGatewayScreen: () => import('@/features/payment/screens/PaymentGatewayScreen'),
  PaymentScreen: () => import('@/features/payment/screens/PaymentScreen'),
  PrelandingScreen: () => import('../onboarding/PrelandingScreen'),
  ProductSearchScreen: () => import('@/features/listing/screens/ProductSearchScreen'),
  PushNotificationOptInScreen: () => import('../onboarding/PushNotificationOptInScreen'),
  SearchScreen: () => import('@/features/searchPage/screens/SearchScreen'),
  SignInScreen: () => import('@/features/signIn/screens/SignInScreen'),
  SignUpScreen: () => import('@/features/signIn/screens/SignUpScreen'),
  SizeGuideScreen: () => import('@/features/productDetails/screens/SizeGuideScreen'),
  StoreLocationScreen: () => import('@/features/storeLocator/screens/StoreLocationScreen'),
  StoreStockOnBoardingScreen: () => import('../onboarding/StoreStockOnBoardingScreen'),
  USPWalkThroughScreen: () => import('../onboarding/USPWalkThroughScreen'),
};
