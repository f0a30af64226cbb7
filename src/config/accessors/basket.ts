import { flag, join, number, record, text, values, withPaths } from '../accessor';

const BAR_TEXTS = {
  freeFurniture: '',
  freeHousehold: '',
  congrats: '',
  awayFurniture: '',
  awayHousehold: '',
};
const barTexts = record('freeShippingBarValues', BAR_TEXTS);
const barTextsRevamp = record('freeShippingBarValuesRevamp', BAR_TEXTS);

/** Basket, promotions and free delivery. */
export const basketAccessors = join(
  {
    isATCFullCartEnabled: flag('isATCFullCartEnabled'),
    isBasketProductCardEnhanced: flag('isBasketProductCardEnhanced'),
    shouldShowCartNudges: flag('shouldShowCartNudges'),
    enableDeviceAuthenticationInBasket: flag('enableDeviceAuthenticationInBasket'),
    isDeviceAuthenticationOptionEnabled: flag('isDeviceAuthenticationOptionEnabled'),
    getAppliedOffer: text('appliedOffer'),
    getMissedOffer: text('missedOffer'),
    isBrowsePromoEnabled: flag('isBrowsePromoEnabled'),
    isBinPromoEnabled: flag('isBinPromoEnabled'),
    isPercentagePromotionDisabled: flag('isPercentagePromotionDisabled'),
    enableDiscountPercentageCallout: flag('enableDiscountPercentageCallout.enabled'),

    getFreeShippingBarValues: withPaths(
      ['freeShippingBarValues', 'freeShippingBarValuesRevamp'],
      (isRevamp = false) => (isRevamp ? barTextsRevamp() : barTexts()),
    ),
    getFreeShippingRailThresholdPercent: number('freeShippingRailThresholdPercent'),
    showRemainingAmountForFreeShipping: flag('showRemainingAmountForFreeShipping'),
    isFreeShippingChargesHiddenInBasket: flag('isFreeShippingChargesHiddenInBasket'),
    isFreeShippingLabelEnabled: flag('isFreeShippingLabelEnabled'),
    isGDMSFreeShippingThemeImageEnabled: flag('isGDMSFreeShippingThemeImageEnabled'),
    isNonGDMSFreeShippingThemeImageEnabled: flag('isNonGDMSFreeShippingThemeImageEnabled'),
    isInternationalShippingRailEnabled: flag('isInternationShippingRailEnabled'),
    isInternationalShippingFromMdcEnabled: flag('isInternationShippingFromMdcEnableCheck'),
    getInternationalShippingDeliveryMsg: text('internationalShippingDeliveryMsg'),
    isCharityDonationEnabled: flag('isCharityDonationEnabled'),
  },
  values({
    /** True when the host app uses the same basket. */
    isSupportUniversalBasket: flag('isSupportUniversalBasket'),
    isEnableRemoveUndo: flag('isEnableRemoveUndo'),
    isEnableSaveUndo: flag('isEnableSaveUndo'),
  }),
);
