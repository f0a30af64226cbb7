import type { ComponentType } from 'react';
import { rootScreens } from './rootScreens';
import type { ScreenKey } from './ScreenKey';

/** A screen's code is loaded when it is first opened. The module exports the screen under its key. */
export type ScreenLoaders = { [Key in ScreenKey]?: () => Promise<Record<Key, ComponentType>> };

/** Screens of both roots. One that is missing here shows a placeholder. */
export const screens: ScreenLoaders = {
  ...rootScreens,
  AppMaintenanceScreen: () => import('../launch/AppMaintenanceScreen'),
  AppUpgradeScreen: () => import('../launch/AppUpgradeScreen'),
  BasketScreen: () => import('@/features/basket/screens/BasketScreen'),
  BlankScreen: () => import('../launch/BlankScreen'),
  ConfirmMobileNumberScreen: () => import('@/features/session/screens/ConfirmMobileNumberScreen'),
  CountryLanguageScreen: () => import('../onboarding/CountryLanguageScreen'),
  CountrySelectionScreen: () => import('@/features/session/screens/CountrySelectionScreen'),
  DecommissionScreen: () => import('../launch/DecommissionScreen'),
  DeleteMyAccountScreen: () => import('@/features/session/screens/DeleteMyAccountScreen'),
  EnableLocationScreen: () => import('../onboarding/EnableLocationScreen'),
  FeatureOnBoardingScreen: () => import('../onboarding/FeatureOnBoardingScreen'),
  ForgotPasswordScreen: () => import('@/features/session/screens/ForgotPasswordScreen'),
  HomeScreen: () => import('@/features/home/screens/HomeScreen'),
  LaunchScreen: () => import('../launch/LaunchScreen'),
  NoSearchResultsScreen: () => import('@/features/search/screens/NoSearchResultsScreen'),
  PrelandingScreen: () => import('../onboarding/PrelandingScreen'),
  ProductSearchScreen: () => import('@/features/listing/screens/ProductSearchScreen'),
  PushNotificationOptInScreen: () => import('../onboarding/PushNotificationOptInScreen'),
  SearchScreen: () => import('@/features/search/screens/SearchScreen'),
  SignInScreen: () => import('@/features/session/screens/SignInScreen'),
  SignUpScreen: () => import('@/features/session/screens/SignUpScreen'),
  SizeGuideScreen: () => import('@/features/productDetails/screens/SizeGuideScreen'),
  StoreStockOnBoardingScreen: () => import('../onboarding/StoreStockOnBoardingScreen'),
  USPWalkThroughScreen: () => import('../onboarding/USPWalkThroughScreen'),
};
