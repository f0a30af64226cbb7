/** Screens that only this root has. */
export const rootScreens = {
  CreditCardInfoScreen: () => import('@/features/productDetails/hybris/screens/CreditCardInfoScreen'),
  DeveloperScreen: () => import('../developer/hybris/DeveloperScreen'),
  EmiDetailScreen: () => import('@/features/productDetails/hybris/screens/EmiDetailScreen'),
  ResetPasswordScreen: () => import('@/features/signIn/screens/hybris/ResetPasswordScreen'),
  ShippingScreen: () => import('@/features/shipping/screens/ShippingScreen.hybris'),
  PreCheckoutScreen: () => import('@/features/productDetails/hybris/preCheckout/PreCheckoutScreen'),
  ProductDetailsScreen: () => import('@/features/productDetails/hybris/ProductDetailsScreen'),
  SharedViewListScreen: () => import('@/features/myLists/screens/SharedViewListScreen'),
};
