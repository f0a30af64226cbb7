const kinds = <const Kind extends string>(...names: Kind[]) =>
  Object.fromEntries(names.map((name) => [name, name])) as { [Key in Kind]: Key };

/** Everything that trackers are told of. Each takes the kinds that its service knows. */
export const EventType = kinds(
  // Products and lists
  'ProductView',
  'TrackProductClick',
  'TrackProductImpressions',
  'ProductList',
  'ProductRecommendationClick',
  'plpPageView',
  'TrackPLPCarouselSwipe',
  'TrackViewCategory',
  'CategoryClick',
  'SubCategoryClick',
  'categoryPageViewed',
  'socialShare',
  // Search. The first two are different events.
  'search',
  'Search',
  'ProductSearch',
  'searchPageViewed',
  'searchSubmitClicked',
  'suggestionClicked',
  'TrackAlgoliaClickEvent',
  'TrackConversionEvent',
  // Basket and lists of favourites
  'AddToCart',
  'AddToCartCTC',
  'RemoveFromCart',
  'BasketViewed',
  'BasketCRMViewed',
  'ProductQauntityDidUpdate',
  'AddToWishlist',
  'RemoveFromWishList',
  'TrackCouponApplyClick',
  'TrackCouponUseHereClick',
  // Checkout and orders
  'InitiateCheckout',
  'InitiateSimplifiedCheckout',
  'CheckoutFlow',
  'CheckoutOption',
  'Shipping',
  'Billing',
  'Payment',
  'Purchase',
  'CancelOrReturn',
  // The shopper
  'SignIn',
  'SignUp',
  'LoginSuccess',
  'SignUpSuccess',
  'SignOut',
  'SilentAuthFailure',
  'UpdateUserInfo',
  'TrackUserID',
  'TrackLoyaltyID',
  'TrackUserCountry',
  'TrackUserLanguage',
  'TrackCountryLanguage',
  'NotificationStatus',
  'enableDisablePN',
  'AdvertisingId',
  // Customer data
  'CDP_ProductView',
  'CDP_CartUpdate',
  'CDP_AddToWishlist',
  'CDP_RemoveFromWishList',
  'CDP_Search',
  'CDP_CategoryView',
  'CDP_SignIn',
  'CDP_Anonymize',
  'CDP_Checkout',
  'CDP_Consent',
  'Guest_CDP_Consent',
  // The app and its screens
  'AppLaunched',
  'appInstall',
  'visitDuration',
  'TrackAppStore',
  'OpenScreen',
  'TrackEvent',
  'Ga4Event',
  'SetCustomDimension',
  'bannerClicked',
  'BannerViewed',
  'PromotionClicked',
  'PromotionViewed',
  'TrackCampaigns',
  'widgetViewed',
  'HybrisUnSupported',
  'BLCSupported',
  // Vue recommendations
  'VueEvent',
  'pageViewed',
  'VueUserPKChangeEvent',
  'VueEnableChanged',
  'VueBasketContinueEvent',
  // Times and failures
  'TrackPerformance',
  'TrackAPIResponseDuration',
  'TrackInternalAPIError',
  'PDPTrackAPIError',
  'PostHogTrackAPIError',
  'apiError',
);

export type EventKind = keyof typeof EventType;

export interface AnalyticsEvent {
  type: EventKind;
  payload?: Record<string, unknown>;
  category?: string;
}
