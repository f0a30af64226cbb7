import type { ScreenLoaders } from './screens';

/** Screens that only this root has. */
export const rootScreens: ScreenLoaders = {
  DeveloperScreen: () => import('../developer/hybris/DeveloperScreen'),
  MobileNumberInUseScreen: () => import('@/features/signIn/screens/hybris/MobileNumberInUseScreen'),
  ResetPasswordScreen: () => import('@/features/signIn/screens/hybris/ResetPasswordScreen'),
  ShippingScreen: () => import('@/features/shipping/screens/ShippingScreen.hybris'),
  ProductDetailsScreen: () => import('@/features/productDetails/hybris/ProductDetailsScreen'),
  SharedViewListScreen: () => import('@/features/myLists/screens/SharedViewListScreen'),
};
