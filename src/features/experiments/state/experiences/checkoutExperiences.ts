import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { Pages, ABTestSlotNode as Slots } from '../../vocabulary';
import {
  experience,
  isVisible,
  type Settings,
  settingsOf,
  shownSettings,
  toggle,
  toggleOrSetting,
} from '../experience';
import { homeScreen } from './homeScreen';

const deliveryStep = {
  request: 'getExperienceForShippingPage',
  page: Pages.Shipping,
  root: 'hybris',
} as const;

const paymentStep = {
  request: 'getExperienceForPaymentPage',
  page: Pages.Payment,
  onlyPages: [Pages.Payment],
  root: 'hybris',
} as const;

/** What the basket decides for the steps after it. */
const broadleafBasket = {
  request: 'fetchSkipShippingExperience',
  page: Pages.BASKET,
  root: 'broadleaf',
  keepsOnFailure: true,
} as const;

/** The text and colours of the button that pays. */
const payButton = { ...paymentStep, rule: settingsOf, off: null } as const;

const basketPage = { request: 'getCartCallToAction', page: Pages.BASKET } as const;
/** For slots that other pages have, too. */
const onlyBasketPage = { ...basketPage, onlyPages: [Pages.BASKET, 'basketPage'] } as const;

/** The basket, and the steps to an order. */
export const checkoutExperiences = {
  // Delivery and payment
  /** Shoppers with a known delivery go from the basket straight to payment. */
  isShippingSkipped: toggle(Slots.SkipShipping, { ...broadleafBasket, isImpressionTracked: true }),
  /** The delivery day comes with a note on what happens if nobody is at home when large items are delivered. */
  isMultipleDeliveryAttemptsExp: toggle(Slots.ISMULTIPLE_DELIVERY_ATTEMPTS, deliveryStep),
  /** The door can be shown on a map. */
  isMapInCheckout: toggle(Slots.locationSelectionOnMap, deliveryStep),
  /** Saudi Arabia only, if the configuration allows it. */
  isNationalAddressInCheckout: toggle(Slots.KSA_NATIONAL_ADDRESS, { ...deliveryStep, off: true }),
  /** Shows that deliveries to the shopper's area are faster than elsewhere. */
  isDeliveryEarly: toggle(Slots.earlyDeliveryTag, deliveryStep),
  /** An address has a second line, for the street: no courier finds the door without it. */
  isSecondLineAsked: toggle(Slots.AddressLine2, { ...deliveryStep, off: true }),
  /** Asks for the number that some countries give each door. */
  isDoorNumberAsked: toggle(Slots.addressIdField, deliveryStep),
  /** Tells shoppers when the pin is outside the address's area. */
  isPinChecked: toggle(Slots.EMIRATE_AREA_MAP_FEATURE_ENHANCEMENTS, deliveryStep),
  /** The provider of instalments is asked before payment opens. */
  isTabbyPreScored: toggle(Slots.TabbyPreScore, deliveryStep),
  /** The wallet pays first, as far as it can. */
  isWalletFirst: toggle(Slots.OvantiPay, deliveryStep),
  /** Payment begins with the way to pay that most shoppers take. */
  isPrimaryPaymentModeShown: toggle(Slots.ShowPrimaryPaymentMode, deliveryStep),

  /** The basket shows the amount that the wallet would leave to pay. */
  isWalletStripShown: toggle(isHybris ? Slots.OvantiPayStripBasket : Slots.OVANTI_PAY_BASKET, {
    request: 'getExperienceForOvantiPayStripBasket',
    page: Pages.BASKET,
  }),
  /** The basket's help can be reached by message. */
  isBasketWhatsAppVisible: toggle(Slots.WHATS_APP_TEMPLATE, {
    request: 'getWhatsABTestData',
    page: Pages.BASKET,
  }),
  /** Shoppers read what would make their order count for the tier. */
  isUpsellOffered: toggle(Slots.upSellABTesting, {
    request: 'getExperienceForUpSellScreenBasket',
    page: Pages.BASKET,
  }),
  isApplePayPreselected: toggle(Slots.PRE_SELECTION_APPLE_PAY, broadleafBasket),
  // Without a decision of the engine, all ways to pay stay.
  isTabbyOffered: toggle(Slots.Tabby, { ...paymentStep, off: true }),
  isTamaraOffered: toggle(Slots.Tamara, { ...paymentStep, off: true }),
  isPaypalOffered: toggle(Slots.Paypal, { ...paymentStep, off: true }),
  isCashBlocked: toggle(Slots.Block_COD, paymentStep),
  /** Guests are asked whether they want news. */
  isEmailConsentShown: toggle(Slots.emailConsent, paymentStep),
  submitButton: experience({ ...payButton, slots: [Slots.CTA_Button] }),
  submitCashButton: experience({ ...payButton, slots: [Slots.CTA_Button_COD] }),
  buyNowButton: experience({ ...payButton, slots: [Slots.CTA_Buynow_Button] }),
  buyNowCashButton: experience({ ...payButton, slots: [Slots.CTA_BuynowButton_COD] }),

  // Basket
  /** The basket shows the amount missing for free delivery. */
  isFreeshippingVisible: toggle(Slots.FREE_SHIPPING_AB_TESTING, { ...homeScreen, root: 'hybris' }),
  isBasketCardEnhanced: toggle(Slots.ENHANCED_PRODUCT_CARD_BASKET, {
    ...broadleafBasket,
    rule: (decisions, off) => ConfigHelper.isBasketProductCardEnhanced() && isVisible(decisions, off),
  }),
  /** The text and colours of the button that leads to the checkout. */
  checkoutButton: experience({
    ...onlyBasketPage,
    slots: [Slots.CheckoutNow],
    rule: (decisions, off) =>
      ConfigHelper.getMonetateConfig().isMonetateCartPageCtaEnabled ? settingsOf(decisions, off) : off,
    off: null as Settings,
  }),
  /** Each concept's lines have its logo above. */
  areConceptLogosShown: toggleOrSetting(Slots.conceptLogoVisiblity, { ...onlyBasketPage, root: 'hybris' }),
  /** The basket shows its price in instalments. */
  isTabbyInBasket: toggle(Slots.TabbyBasket, { ...basketPage, root: 'hybris' }),
  isTamaraInBasket: toggle(Slots.TamaraBasket, { ...basketPage, root: 'hybris' }),
  /** The delivery step begins with the kind of delivery of the last order. */
  isDeliveryAsBefore: toggle(Slots.PREVIOUS_CHECKOUT_METHOD, onlyBasketPage),
  /** Leads to the national address, in the one country that has them. */
  getAddressBanner: experience({
    request: 'getExperienceForKSABanner',
    page: Pages.BASKET,
    root: 'hybris',
    slots: [Slots.KSA_Banner],
    rule: shownSettings,
    off: null as Settings,
  }),
};
