import type { screens } from '@/app/navigation/screens';

/** Screens that one root alone has: the other one cannot reach their code, but its route tables name them. */
type OneRootScreen =
  | 'AddBillingAddressScreen'
  | 'AppConfigErrorScreen'
  | 'BLPDPFlexMediaScreen'
  | 'CreditCardInfoScreen'
  | 'DeveloperScreen'
  | 'EditorsMenuScreen'
  | 'EmiDetailScreen'
  | 'PreCheckoutScreen'
  | 'ProductSpecificationScreen'
  | 'RecommendationsScreen'
  | 'ResetPasswordScreen'
  | 'SharedViewListScreen';

/** Every screen that a route shows, by its component's name. The table `screens` names the file. */
export type ScreenKey = keyof typeof screens | OneRootScreen;
