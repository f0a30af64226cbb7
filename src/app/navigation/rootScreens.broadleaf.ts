import type { ScreenLoaders } from './screens';

/** Screens that only this root has. */
export const rootScreens: ScreenLoaders = {
  BLProductDetailsScreenNew: () => import('@/features/productDetails/broadleaf/BLProductDetailsScreenNew'),
  AppConfigErrorScreen: () => import('../launch/broadleaf/AppConfigErrorScreen'),
  ShippingScreen: () => import('@/features/shipping/screens/ShippingScreen.broadleaf'),
  DeveloperScreen: () => import('../developer/DeveloperScreen'),
};
