/** Screens that only this root has. */
export const rootScreens = {
  AddBillingAddressScreen: () => import('@/features/payment/broadleaf/AddBillingAddressScreen'),
  BLProductDetailsScreenNew: () => import('@/features/productDetails/broadleaf/BLProductDetailsScreenNew'),
  BLPDPFlexMediaScreen: () => import('@/features/productDetails/broadleaf/screens/BLPDPFlexMediaScreen'),
  AppConfigErrorScreen: () => import('../launch/broadleaf/AppConfigErrorScreen'),
  ProductSpecificationScreen: () =>
    import('@/features/productDetails/broadleaf/screens/ProductSpecificationScreen'),
  ShippingScreen: () => import('@/features/shipping/screens/ShippingScreen.broadleaf'),
  DeveloperScreen: () => import('../developer/DeveloperScreen'),
};
