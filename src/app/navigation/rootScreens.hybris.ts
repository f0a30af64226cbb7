/** Screens that only this root has, or whose code differs here. */
export const rootScreens = {
  withShopperData: {
    PreCheckoutScreen: () => import('@/features/productDetails/hybris/preCheckout/PreCheckoutScreen'),
    RecommendationsScreen: () => import('@/features/content/hybris/RecommendationsScreen'),
  },
  beforeSession: {
    ResetPasswordScreen: () => import('@/features/signIn/screens/hybris/ResetPasswordScreen'),
  },
  forEverybody: {
    CreditCardInfoScreen: () => import('@/features/productDetails/hybris/screens/CreditCardInfoScreen'),
    EmiDetailScreen: () => import('@/features/productDetails/hybris/screens/EmiDetailScreen'),
    ProductDetailsScreen: () => import('@/features/productDetails/hybris/ProductDetailsScreen'),
    SharedViewListScreen: () => import('@/features/myLists/screens/SharedViewListScreen'),
  },
};
