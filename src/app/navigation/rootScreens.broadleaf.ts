/** Screens that only this root has, or whose code differs here. */
export const rootScreens = {
  withShopperData: {
    AddBillingAddressScreen: () => import('@/features/payment/screens/broadleaf/AddBillingAddressScreen'),
  },
  beforeSession: {},
  forEverybody: {
    AppConfigErrorScreen: () => import('../launch/broadleaf/AppConfigErrorScreen'),
    BLPDPFlexMediaScreen: () => import('@/features/productDetails/broadleaf/screens/BLPDPFlexMediaScreen'),
    ProductDetailsScreen: () => import('@/features/productDetails/broadleaf/ProductDetailsScreen'),
    DeveloperScreen: () => import('../developer/DeveloperScreen'),
    EditorsMenuScreen: () => import('@/features/content/broadleaf/EditorsMenuScreen'),
    ProductSpecificationScreen: () =>
      import('@/features/productDetails/broadleaf/screens/ProductSpecificationScreen'),
  },
};
