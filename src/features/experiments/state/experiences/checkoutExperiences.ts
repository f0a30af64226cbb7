import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { Pages, ABTestSlotNode as Slots } from '../../vocabulary';
import { trackExperienceImpression } from '../decisions';
import { experience, isVisible, type Settings, settingsOf, shownSettings, visibility } from '../experience';
import { homeScreen } from './homeScreen';

const deliveryStep = {
  request: 'getExperienceForShippingPage',
  page: Pages.Shipping,
  root: 'hybris',
  rule: isVisible,
} as const;

const paymentStep = {
  request: 'getExperienceForPaymentPage',
  page: Pages.Payment,
  onlyPages: [Pages.Payment],
  root: 'hybris',
} as const;

/** The text and colours of the button that pays. */
const payButton = { ...paymentStep, rule: settingsOf, off: null } as const;

const basketPage = {
  request: 'getCartCallToAction',
  page: Pages.BASKET,
  onlyPages: [Pages.BASKET, 'basketPage'],
} as const;

/** The basket, and the steps to an order. */
export const checkoutExperiences = {
  // Delivery and payment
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
  /** The delivery day comes with a note on what happens if nobody is at home when large items are delivered. */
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
  /** Shows that deliveries to the shopper's area are faster than elsewhere. */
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
  /** The basket's help can be reached by message. */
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
  // Without a decision of the engine, all ways to pay stay.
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

  // Basket
  /** The basket shows the amount missing for free delivery. */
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
  /** Each concept's lines have its logo above. Null leaves it to the configuration. */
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
  /** The delivery step begins with the kind of delivery of the last order. */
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
};
