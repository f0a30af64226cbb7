import type { ScreenLoaders } from './screens';

/** Screens that only this root has. */
export const rootScreens: ScreenLoaders = {
  AddBillingAddressScreen: () => import('@/features/payment/broadleaf/AddBillingAddressScreen'),
  BLProductDetailsScreenNew: () => import('@/features/productDetails/broadleaf/BLProductDetailsScreenNew'),
  BLPDPFlexMediaScreen: () => import('@/features/productDetails/broadleaf/screens/BLPDPFlexMediaScreen'),
  BLRProductSearchScreen: () => import('@/features/listing/screens/ProductSearchScreen'),
  BLRRefineRevampScreen: () => import('@/features/listing/screens/RefineScreen'),
  AppConfigErrorScreen: () => import('../launch/broadleaf/AppConfigErrorScreen'),
  ProductSpecificationScreen: () =>
    import('@/features/productDetails/broadleaf/screens/ProductSpecificationScreen'),
  ShippingScreen: () => import('@/features/shipping/screens/ShippingScreen.broadleaf'),
  DeveloperScreen: () => import('../developer/DeveloperScreen'),
};
