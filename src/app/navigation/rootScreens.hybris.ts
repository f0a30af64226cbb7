import type { ScreenLoaders } from './screens';

/** Screens that only this root has. */
export const rootScreens: ScreenLoaders = {
  MobileNumberInUseScreen: () => import('@/features/session/screens/hybris/MobileNumberInUseScreen'),
  ResetPasswordScreen: () => import('@/features/session/screens/hybris/ResetPasswordScreen'),
  ProductDetailsScreen: () => import('@/features/productDetails/hybris/ProductDetailsScreen'),
};
