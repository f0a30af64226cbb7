import type { ScreenLoaders } from './screens';

/** Screens that only this root has. */
export const rootScreens: ScreenLoaders = {
  BLProductDetailsScreenNew: () => import('@/features/productDetails/broadleaf/BLProductDetailsScreenNew'),
  AppConfigErrorScreen: () => import('../launch/broadleaf/AppConfigErrorScreen'),
  DeveloperScreen: () => import('../developer/DeveloperScreen'),
};
