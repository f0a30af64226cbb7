import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { ObjectMapper } from '@/models/ObjectMapper';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { Logger } from '@/utils/Logger';
import type { MonetateResponse as Answer } from '../models/MonetateResponse';
import { Pages, ABTestSlotNode as Slots } from '../vocabulary';
import { findCarrier, trackExperienceImpression } from './decisions';
import {
  experience,
  isVisible,
  type Rule,
  type Settings,
  type Slot,
  settingsOf,
  shownSettings,
  visibility,
} from './experience';
import { managedSession } from './managedSession';

/** The listing's own question, which brings products too. Every start reads this table, few ask the engine at once. */
async function askAboutListing(): Promise<Answer> {
  const [{ RecommendationsService }, { MonetateResponse }] = await Promise.all([
    import('../services/RecommendationsService'),
    import('../models/MonetateResponse'),
  ]);
  const answer = await RecommendationsService.engine.getCustomersViewedProducts('Search', null);
  // An engine without experiments answers with a mere rail.
  return 'actions' in answer ? answer : new MonetateResponse();
}

/** The last visible slot wins. */
const lastVisible: Rule<{ visible: boolean; slotNodeId: string }> = ({ slots, appActions }) => {
  const found = slots.findLast((slot) => appActions.some((one) => one.slotNodeId === slot && one.visible));
  return found && { visible: true, slotNodeId: found };
};

/** The settings of each slot that the shopper is to see. */
const shownBySlot: Rule<Record<string, Settings> | null> = ({ slots, appActions }, off) => {
  const shown = appActions.filter(({ slotNodeId, visible }) => visible && slots.includes(slotNodeId as Slot));
  const entries = shown.map(({ slotNodeId, metadata }) => [slotNodeId, metadata[0] ?? null] as const);
  return entries.length > 0 ? Object.fromEntries(entries) : off;
};

/** Named by the report of its experience, not by a setting. */
const headerVariant: Rule<string> = ({ slots: [slot], answer: { actions } }, off) => {
  const labels = actions.flatMap(({ impressionReporting }) =>
    impressionReporting.map(({ variant_label }) => variant_label),
  );
  return labels.findLast((label) => label?.includes(slot)) ?? off;
};

/** The last payload with the new filter, for shoppers who see the change. */
const newFilter: Rule<Settings> = ({ answer: { actions } }, off) => {
  const found = actions.findLast(({ json, isControl }) => json?.shouldShowNewFilter && isControl === false);
  return found?.json ? ObjectMapper.serialize(found.json) : off;
};

const deliveryStep = {
  request: 'getExperienceForShippingPage',
  page: Pages.Shipping,
  root: 'hybris',
  rule: isVisible,
} as const;

const paymentStep = {
  request: 'getExperienceForPaymentPage',
  page: Pages.Payment,
  only: [Pages.Payment],
  root: 'hybris',
} as const;

type EngineSwitch = Exclude<keyof typeof searchEngines, 'isFCCFeatureEnabled'>;

/** Applies from the next search and the next start. A lost answer never changes the engine. */
const engineSwitch = (name: EngineSwitch, remember: (isOn: boolean) => Promise<void>, slot: Slot) =>
  ({
    slots: [slot],
    rule: isVisible,
    off: false as boolean,
    keepsOnFailure: true,
    hears: () => '',
    follow(isOn: boolean, answer: Answer) {
      searchEngines[name] = isOn;
      remember(isOn).catch((error) =>
        Logger.warn('The choice of the search engine is not remembered', error),
      );
      trackExperienceImpression(slot, answer);
      return [];
    },
  }) as const;

const bloomreachSwitch = engineSwitch(
  'isBloomreachSearch',
  StorageService.saveBloomreachEnabledFromMonetate,
  Slots.BLOOMREACH,
);

/** The text and colours of the button that pays. */
const payButton = { ...paymentStep, rule: settingsOf, off: null } as const;

const basketPage = {
  request: 'getCartCallToAction',
  page: Pages.BASKET,
  only: [Pages.BASKET, 'basketPage'],
} as const;

const listing = {
  request: 'getSearchRecommondation',
  root: 'hybris',
  ask: askAboutListing,
  keepsOnFailure: true,
} as const;

const homeScreen = {
  request: 'fetchHomeScreenAbTestData',
  page: Pages.HOME,
  keepsOnFailure: true,
} as const;

const cancelReturnPage = {
  request: 'getExperienceForCancelReturnPage',
  page: Pages.MyAccount,
  rule: isVisible,
  off: false,
} as const;

/**
 * Experiences that change the app for this shopper, one for each row. The key is the selector in
 * `RecommendationSelector`; `request` and `result` are actions in `RecommendationActions`. `off` holds until the
 * engine decides otherwise, and for everybody outside the experiment.
 */
export const experienceTable = {
  // Home
  getCategoryNavRevampExperience: experience({
    request: 'fetchCategoryNavRevampExperience',
    result: 'setCategoryNavRevampExperience',
    slots: [Slots.CATEGORY_NAV_REVAMP],
    rule: isVisible,
    off: false,
  }),
  /** Another service draws the rails, if the configuration allows it. */
  isVueRecommendationEnabled: experience({
    request: 'getVueRecABTestData',
    result: 'getVueRecABTestDataDone',
    page: Pages.HOME,
    only: [Pages.HOME],
    slots: [Slots.VUE_RECOMMENDATION],
    rule: (decisions, off) => ConfigHelper.isVueEnabled() && isVisible(decisions, off),
    off: false,
    hears: () => '',
    follow(isEnabled, answer, { shouldTriggerG4Event }) {
      if (shouldTriggerG4Event) trackExperienceImpression(Slots.VUE_RECOMMENDATION, answer);
      const monetateRequestId = answer.requestId;
      return [AnalyticsActions.monetateVueEnebleDidUpdateEvent({ isEnabled, monetateRequestId })];
    },
  }),

  // Listings and search
  /** Listings come from the shop's other search engine. */
  isBloomreachSearch: experience({
    ...bloomreachSwitch,
    follow: (isOn: boolean, answer: Answer) => [
      ...bloomreachSwitch.follow(isOn, answer),
      managedSession.setBloomreachManagedSession(findCarrier(Slots.BLOOMREACH, answer)?.impressionId ?? ''),
    ],
    request: 'fetchBloomreachABTestExperience',
    result: 'fetchBloomreachABTestExperienceDone',
    root: 'broadleaf',
  }),
  /** The same, brought into the form of the usual one. */
  isBloomreachMapper: experience({
    ...engineSwitch(
      'isBRMapperEnabled',
      StorageService.saveBloomreachMapperEnabledFromMonetate,
      Slots.BLOOMREACH_MAPPER,
    ),
    request: 'fetchBloomreachMapperABTestExperience',
    result: 'fetchBloomreachMapperABTestExperienceDone',
    root: 'hybris',
  }),
  isBloomreachSuggesting: experience({
    ...engineSwitch(
      'isBRSuggestionEnabled',
      StorageService.saveBloomreachSuggestionEnabledFromMonetate,
      Slots.BLOOMREACH_SUGGEST,
    ),
    request: 'fetchBloomreachSuggestABTestExperience',
    result: 'fetchBloomreachSuggestABTestExperienceDone',
    root: 'hybris',
  }),
  /** Products picked by their ids come from the catalogue. */
  isProductLookup: experience({
    ...engineSwitch(
      'isProductLookupEnabled',
      StorageService.saveProductLookupEnabledFromMonetate,
      Slots.BLC_PRODUCT_LOOKUP,
    ),
    request: 'fetchBLCProductLookupABTestExperience',
    result: 'fetchBLCProductLookupABTestExperienceDone',
    root: 'hybris',
  }),
  /** Paid products come first in listings. */
  isSponsoredFirst: experience({
    ...homeScreen,
    result: 'setFCCFeatureExperienceFetchDone',
    slots: [Slots.FCC_FEATURE],
    root: 'hybris',
    rule: isVisible,
    off: false as boolean,
    hears: () => '',
    follow(isOn) {
      searchEngines.isFCCFeatureEnabled = isOn;
      return [];
    },
  }),
  /** Sale products show how much of the stock is gone. */
  isSaleBarShown: experience({
    ...homeScreen,
    result: 'setFlashSaleUrgencyAbTestDone',
    root: 'hybris',
    slots: [Slots.FlashSale_AB_Testing],
    rule: isVisible,
    off: false,
  }),
  /** Shows editors' content above a category's products. */
  hasCategoryContent: experience({
    ...homeScreen,
    result: 'amplienceRailsInCLPExperinceFetchDone',
    slots: [Slots.AMPLIENCE_RAILS_IN_CLP],
    rule: isVisible,
    off: false,
  }),
  /** Shows advertisements between the products. */
  hasListingAds: experience({
    ...homeScreen,
    result: 'setRetailMediaAdsFetchDone',
    slots: [Slots.RETAIL_MEDIA_ADS],
    rule: isVisible,
    off: false,
  }),
  /** Headings that editors try out for rails on product pages and in the basket. */
  railTitles: experience({
    ...homeScreen,
    result: 'setRailTitles',
    root: 'hybris',
    slots: [
      Slots.PDPYouMayLikeMonetate,
      Slots.PDPYouMayLikeVue,
      Slots.CrossSelling,
      Slots.CrossSellingFromVue,
      Slots.CustomersAlsoViewed,
      Slots.CustomersAlsoViewedFromVue,
      Slots.CartYouMayLike,
      Slots.CartYouMayLikeVue,
      Slots.CartRecFreeShipping,
      Slots.CartRecFreeShippingFromVue,
    ],
    rule: shownBySlot,
    off: null,
  }),
  getFilterRevampPriceExperience: experience({
    request: 'fetchFilterRevampExperience',
    result: 'setFitlerRevampPriceExperience',
    slots: [
      Slots.FilterRevampPrice_VariantA,
      Slots.FilterRevampPrice_VariantB,
      Slots.FilterRevampPrice_VariantC,
    ],
    rule: lastVisible,
    off: { visible: false, slotNodeId: '' },
  }),
  getTabsForRailExperience: experience({
    request: 'fetchFilterRevampExperience',
    result: 'setFetchTabsForRailExperienceDone',
    slots: [Slots.TABS_FOR_RAILS],
    rule: (decisions, off) => isVisible(decisions, off) || undefined,
    off: false,
  }),
  plpFilterLabels: experience({
    ...listing,
    result: 'getPLPFilterLabelConfig',
    slots: [Slots.PLPFilterLabelConfig],
    rule: settingsOf,
    off: null,
  }),
  plpHeaderRevamp: experience({
    ...listing,
    result: 'getPLPHeaderRevamp',
    slots: [Slots.plp_Header_Revamp],
    rule: headerVariant,
    off: '',
  }),
  plpAddToBasketButton: experience({
    ...listing,
    result: 'getPLPATCConfig',
    slots: [Slots.PLPATCConfig],
    rule: settingsOf,
    off: null,
  }),
  plpProductName: experience({
    ...listing,
    result: 'getPLPProductNameConfig',
    slots: [Slots.PLPProductNameConfig],
    rule: settingsOf,
    off: null,
  }),
  /** The shopper may look at bare pictures. */
  isListingEnriched: experience({
    ...listing,
    root: 'broadleaf',
    result: 'plpEnrichmentEnabledDone',
    slots: [Slots.PLP_ENRICHMENT],
    rule: isVisible,
    off: false,
  }),
  /** A line about an offer above the products. */
  listingOffer: experience({
    ...listing,
    root: undefined,
    result: 'setListingOffer',
    slots: [Slots.PromoView],
    rule: shownSettings,
    off: null,
  }),
  plpNewFilter: experience({
    ...listing,
    result: 'getABTestSearchShowNewFilter',
    slots: [],
    rule: newFilter,
    off: null,
    keepsOnFailure: false,
  }),

  // Lists
  /** Recommendations stand below the shopper's lists. */
  isListRecommending: experience({
    request: 'fetchMyListRecommendationExperience',
    result: 'setMyListRecommendationExperience',
    page: Pages.MyAccount,
    root: 'hybris',
    slots: [Slots.MYLIST_RECOMMENDATIONS],
    rule: isVisible,
    off: false,
  }),

  // Product details
  /** Set: they come with one call instead of two. */
  getPdpApiType: experience<string | null, never, 'setPdpApiType'>({
    result: 'setPdpApiType',
    slots: [],
    rule: () => undefined,
    off: null,
  }),

  /** A line about an offer, in the editors' words. It comes with the page's rails. */
  offerOnProduct: experience<Settings, never, 'setOfferOnProduct'>({
    result: 'setOfferOnProduct',
    page: Pages.PDP,
    slots: [Slots.CustomizeBlueStrip],
    rule: shownSettings,
    off: null,
  }),
  /** Pictures with words in them are left out. */
  hasInfographics: experience({
    request: 'fetchInfographicDataForPDP',
    result: 'fetchInfographicImagesDone',
    page: Pages.PDP,
    root: 'hybris',
    slots: [Slots.INFOGRAPHIC_IMG_PDP],
    rule: isVisible,
    off: false,
  }),

  // Checkout
  /** Shoppers with a known delivery go from the basket straight to payment. */
  isShippingSkipped: experience({
    request: 'fetchSkipShippingExperience',
    result: 'setSkipShippingExperience',
    page: Pages.BASKET,
    root: 'broadleaf',
    slots: [Slots.SkipShipping],
    rule: isVisible,
    off: false,
    keepsOnFailure: true,
    follow(_isSkipped, answer) {
      trackExperienceImpression(Slots.SkipShipping, answer);
      return [];
    },
  }),
  /** The delivery day comes with a note on missing the furniture fleet. */
  isMultipleDeliveryAttemptsExp: experience({
    ...deliveryStep,
    result: 'isMultipleDeliveryAttempts',
    slots: [Slots.ISMULTIPLE_DELIVERY_ATTEMPTS],
    off: false,
  }),
  /** The door can be shown on a map. */
  isMapInCheckout: experience({
    ...deliveryStep,
    result: 'setLocationSelectionOnMap',
    slots: [Slots.locationSelectionOnMap],
    off: false,
  }),
  /** Saudi Arabia only, if the configuration allows it. */
  isNationalAddressInCheckout: experience({
    ...deliveryStep,
    result: 'setNationalAddressExperience',
    slots: [Slots.KSA_NATIONAL_ADDRESS],
    off: true,
  }),
  /** Things come sooner to the shopper's area than elsewhere. */
  isDeliveryEarly: experience({
    ...deliveryStep,
    result: 'setEarlyDeliveryExperience',
    slots: [Slots.earlyDeliveryTag],
    off: false,
  }),
  /** An address has a second line, for the street: no courier finds the door without it. */
  isSecondLineAsked: experience({
    ...deliveryStep,
    result: 'setSecondLineAsked',
    slots: [Slots.AddressLine2],
    off: true,
  }),
  /** Asks for the number that some countries give each door. */
  isDoorNumberAsked: experience({
    ...deliveryStep,
    result: 'setDoorNumberAsked',
    slots: [Slots.addressIdField],
    off: false,
  }),
  /** Tells shoppers when the pin is outside the address's area. */
  isPinChecked: experience({
    ...deliveryStep,
    result: 'setPinChecked',
    slots: [Slots.EMIRATE_AREA_MAP_FEATURE_ENHANCEMENTS],
    off: false,
  }),
  /** The provider of instalments is asked before payment opens. */
  isTabbyPreScored: experience({
    ...deliveryStep,
    result: 'setTabbyPreScoreExperience',
    slots: [Slots.TabbyPreScore],
    off: false,
  }),
  /** The wallet pays first, as far as it can. */
  isWalletFirst: experience({
    ...deliveryStep,
    result: 'getOvantiPaySelectionExperienceDone',
    slots: [Slots.OvantiPay],
    off: false,
  }),
  /** Payment begins with the way to pay that most shoppers take. */
  isPrimaryPaymentModeShown: experience({
    ...deliveryStep,
    result: 'setPrimaryPaymentModeExperience',
    slots: [Slots.ShowPrimaryPaymentMode],
    off: false,
  }),

  /** The basket shows the amount that the wallet would leave to pay. */
  isWalletStripShown: experience({
    request: 'getExperienceForOvantiPayStripBasket',
    result: 'getExperienceForOvantiPayStripBasketDone',
    page: Pages.BASKET,
    slots: [isHybris ? Slots.OvantiPayStripBasket : Slots.OVANTI_PAY_BASKET],
    rule: isVisible,
    off: false,
  }),
  /** The basket's help can be had by message. */
  isBasketWhatsAppVisible: experience({
    request: 'getWhatsABTestData',
    result: 'getWhatsABTestDataDone',
    page: Pages.BASKET,
    slots: [Slots.WHATS_APP_TEMPLATE],
    rule: isVisible,
    off: false,
  }),
  /** Shoppers read what would make their order count for the tier. */
  isUpsellOffered: experience({
    request: 'getExperienceForUpSellScreenBasket',
    result: 'getExperienceForUpSellScreenBasketDone',
    page: Pages.BASKET,
    slots: [Slots.upSellABTesting],
    rule: isVisible,
    off: false,
  }),
  isApplePayPreselected: experience({
    request: 'fetchSkipShippingExperience',
    result: 'setApplePayPreselected',
    page: Pages.BASKET,
    root: 'broadleaf',
    slots: [Slots.PRE_SELECTION_APPLE_PAY],
    rule: isVisible,
    off: false,
    keepsOnFailure: true,
  }),
  // An engine that says nothing takes no way to pay away.
  isTabbyOffered: experience({
    ...paymentStep,
    result: 'setTabbyExperience',
    slots: [Slots.Tabby],
    rule: isVisible,
    off: true,
  }),
  isTamaraOffered: experience({
    ...paymentStep,
    result: 'setTamaraExperience',
    slots: [Slots.Tamara],
    rule: isVisible,
    off: true,
  }),
  isPaypalOffered: experience({
    ...paymentStep,
    result: 'setPaypalExperience',
    slots: [Slots.Paypal],
    rule: isVisible,
    off: true,
  }),
  isCashBlocked: experience({
    ...paymentStep,
    result: 'setCashBlocked',
    slots: [Slots.Block_COD],
    rule: isVisible,
    off: false,
  }),
  /** Guests are asked whether they want news. */
  isEmailConsentShown: experience({
    ...paymentStep,
    result: 'setEmailConsentExperience',
    slots: [Slots.emailConsent],
    rule: isVisible,
    off: false,
  }),
  submitButton: experience({ ...payButton, result: 'setSubmitButton', slots: [Slots.CTA_Button] }),
  submitCashButton: experience({
    ...payButton,
    result: 'setSubmitCashButton',
    slots: [Slots.CTA_Button_COD],
  }),
  buyNowButton: experience({ ...payButton, result: 'setBuyNowButton', slots: [Slots.CTA_Buynow_Button] }),
  buyNowCashButton: experience({
    ...payButton,
    result: 'setBuyNowCashButton',
    slots: [Slots.CTA_BuynowButton_COD],
  }),

  // Orders
  isThankYouWhatsAppVisible: experience({
    request: 'getThankYouPageABTestData',
    result: 'getThankYouPageABTestDataDone',
    page: Pages.ThankYouPage,
    only: [Pages.ThankYouPage],
    slots: [Slots.WHATS_APP_TEMPLATE],
    rule: isVisible,
    off: false,
  }),

  /** One tick selects everything that can be cancelled or returned. */
  isSelectAllCancel: experience({
    ...cancelReturnPage,
    result: 'setSelectAllCancel',
    slots: [Slots.SelectAllCancel],
  }),
  isSelectAllReturn: experience({
    ...cancelReturnPage,
    result: 'setSelectAllReturn',
    slots: [Slots.SelectAllReturn],
  }),

  /** Returns can be followed. Undefined leaves it to the configuration. */
  areReturnsFollowed: experience({
    ...cancelReturnPage,
    result: 'setReturnsFollowed',
    root: 'hybris',
    slots: [Slots.NewReturnFlow],
    rule: visibility,
    off: null,
  }),
  areRefundsFollowed: experience({
    request: 'getOrderDetailsPageExperience',
    result: 'setRefundsFollowed',
    page: Pages.MyAccount,
    root: 'broadleaf',
    slots: [Slots.ORDER_RETURN_VIEW_REFUND_STATUS_FEATURE],
    rule: isVisible,
    off: false,
  }),
  /** Shoppers read before a return that stores take goods back. */
  isReturnToStoreOffered: experience({
    request: 'getOrderDetailsPageExperience',
    result: 'getOrderDetailsPageExperienceDone',
    page: Pages.MyAccount,
    slots: [Slots.ORDER_RETURN_RTC_POPUP_FEATURE],
    rule: isVisible,
    off: false,
  }),

  // Basket
  /** The basket says how far free delivery is. */
  isFreeshippingVisible: experience({
    ...homeScreen,
    result: 'setFreeShippingABTestDone',
    root: 'hybris',
    slots: [Slots.FREE_SHIPPING_AB_TESTING],
    rule: isVisible,
    off: false,
  }),
  isBasketCardEnhanced: experience({
    request: 'fetchSkipShippingExperience',
    result: 'setBasketCardEnhanced',
    page: Pages.BASKET,
    root: 'broadleaf',
    slots: [Slots.ENHANCED_PRODUCT_CARD_BASKET],
    rule: (decisions, off) => ConfigHelper.isBasketProductCardEnhanced() && isVisible(decisions, off),
    off: false,
    keepsOnFailure: true,
  }),
  /** The text and colours of the button that leads to the checkout. */
  checkoutButton: experience({
    ...basketPage,
    result: 'setCheckoutButton',
    slots: [Slots.CheckoutNow],
    rule: (decisions, off) =>
      ConfigHelper.getMonetateConfig().isMonetateCartPageCtaEnabled ? settingsOf(decisions, off) : off,
    off: null as Settings,
  }),
  /** Each concept's lines have its logo above. Undefined leaves it to the configuration. */
  areConceptLogosShown: experience({
    ...basketPage,
    result: 'setConceptLogosShown',
    root: 'hybris',
    slots: [Slots.conceptLogoVisiblity],
    rule: visibility,
    off: null,
  }),
  /** The basket shows its price in instalments. */
  isTabbyInBasket: experience({
    ...basketPage,
    result: 'getExperienceForTabbyStripBasketDone',
    root: 'hybris',
    slots: [Slots.TabbyBasket],
    rule: isVisible,
    off: false,
  }),
  isTamaraInBasket: experience({
    ...basketPage,
    result: 'getExperienceForTamaraStripBasketDone',
    root: 'hybris',
    slots: [Slots.TamaraBasket],
    rule: isVisible,
    off: false,
  }),
  /** The delivery step opens as the last order came. */
  isDeliveryAsBefore: experience({
    ...basketPage,
    result: 'setDeliveryAsBefore',
    slots: [Slots.PREVIOUS_CHECKOUT_METHOD],
    rule: isVisible,
    off: false,
  }),
  /** Leads to the national address, in the one country that has them. */
  getAddressBanner: experience({
    request: 'getExperienceForKSABanner',
    result: 'getExperienceForKSABannerDone',
    page: Pages.BASKET,
    root: 'hybris',
    slots: [Slots.KSA_Banner],
    rule: shownSettings,
    off: null as Settings,
  }),

  // Account
  /** The list of orders shows each part with its state. */
  getMyAccountPageExperience: experience({
    request: 'getMyAccountPageABTestData',
    result: 'getMyAccountPageABTestDataDone',
    page: Pages.MyAccount,
    only: [Pages.MyAccount],
    slots: [Slots.NEW_ORDER_HISTORY_ONLINE_FLOW],
    rule: isVisible,
    off: false,
  }),

  /** Customer care can be had by message. */
  isAccountWhatsAppVisible: experience({
    request: 'getMyAccountPageABTestData',
    result: 'setAccountWhatsAppVisible',
    page: Pages.MyAccount,
    only: [Pages.MyAccount],
    root: 'hybris',
    slots: [Slots.WHATS_APP_TEMPLATE],
    rule: isVisible,
    off: false,
  }),

  // Sign-in
  signInUIComponentReorder: experience({
    request: 'getSigninOtpCheckoutFlow',
    result: 'getSignInUIComponentReorderDone',
    root: 'broadleaf',
    slots: [Slots.signIn_UI_ComponentReorder],
    rule: isVisible,
    off: false,
  }),
};

export type ExperienceTable = typeof experienceTable;
export type ExperienceName = keyof ExperienceTable;
export type ExperienceValue<Name extends ExperienceName> = ExperienceTable[Name]['off'];
