import type { ScreenKey } from './ScreenKey';

/** Pages about what a shopper's account holds. Guests are invited to sign in there. */
const FOR_MEMBERS: readonly ScreenKey[] = [
  // Orders
  'OrderHistoryScreen',
  'OrderDetailsScreen',
  'CancelReturnOrderScreen',
  'RefundDestinationSelectionScreen',
  'DeliveryNPSScreen',
  'PurchaseDetailsScreen',
  'InvoiceDetailScreen',
  'InvoiceDetailRevampScreen',
  // Account
  'MyAccountAddressBookScreen',
  'MyAccountAddAddressScreen',
  'DefaultStoreScreen',
  'EditProfileInfoScreen',
  'ChangePasswordScreen',
  'DeleteMyAccountScreen',
  'CommunicationsScreen',
  'MyReviewsScreen',
  'SavedCardsScreen',
  'MyCreditScreen',
  'ReferralScreen',
  'MyViewListScreen',
  // Wallet
  'OvantiPayWalletScreen',
  'OvantiPayTransactionsScreen',
  'OvantiPayExpiringBalanceScreen',
  'OvantiPayPendingCashbackScreen',
];

/** Pages that guests use too, but that were opened with somebody's order, address, number or search. */
const OPENED_FOR_SOMEBODY: readonly ScreenKey[] = [
  // Checkout
  'PreCheckoutScreen',
  'BasketUpsellScreen',
  'ShippingScreen',
  'PaymentScreen',
  'PaymentGatewayScreen',
  'AddCardPaymentOptionsScreen',
  'AddBillingAddressScreen',
  'NewAddressScreen',
  'OrderConfirmationScreen',
  'GiftCardDetailsScreen',
  'AddGiftCardScreen',
  'GiftCardAddContactDetailsScreen',
  // Account
  'AccountSettingScreen',
  'ConfirmMobileNumberScreen',
  'CbccLandingScreen',
  'CommonWebViewScreen',
  'SurveyWebViewScreen',
  // Loyalty
  'LoyaltyCreateScreen',
  'LoyaltyClaimScreen',
  'LoyaltyOtpScreen',
  'LoyaltyErrorScreen',
  'OvantiPopupAccountFoundScreen',
  'OvantiPopupBecomeMemberScreen',
  // Listings
  'NoSearchResultsScreen',
  'ProductSearchScreen',
  'BLRProductSearchScreen',
  'CategoryFilterScreen',
  'RefineScreen',
  'RefineSelectionScreen',
  'RefineRevampScreen',
  'BLRRefineRevampScreen',
];

/** Pages on which a session begins: what is typed there belongs to whoever comes next. */
const BEFORE_SESSION: readonly ScreenKey[] = [
  'LaunchScreen',
  'CountryLanguageScreen',
  'SignInScreen',
  'SignUpScreen',
  'ForgotPasswordScreen',
  'ResetPasswordScreen',
];

export const isForMembers = (screen: ScreenKey): boolean => FOR_MEMBERS.includes(screen);
/** Whether the page closes when the shopper leaves. Any other one is opened anew for whoever comes next. */
export const closesWithVisit = (screen: ScreenKey): boolean =>
  isForMembers(screen) || OPENED_FOR_SOMEBODY.includes(screen);
export const outlivesVisit = (screen: ScreenKey): boolean => BEFORE_SESSION.includes(screen);
