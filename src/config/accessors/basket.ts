import { flagSetting, join, numberSetting, recordSetting, textSetting, values, withPaths } from '../accessor';

const BAR_TEXTS = {
  freeFurniture: '',
  freeHousehold: '',
  congrats: '',
  awayFurniture: '',
  awayHousehold: '',
};
const barTexts = recordSetting('freeShippingBarValues', BAR_TEXTS);
const barTextsRevamp = recordSetting('freeShippingBarValuesRevamp', BAR_TEXTS);

/** Basket, promotions and free delivery. */
export const basketAccessors = join(
  {
    isATCFullCartEnabled: flagSetting('isATCFullCartEnabled'),
    isBasketProductCardEnhanced: flagSetting('isBasketProductCardEnhanced'),
    shouldShowCartNudges: flagSetting('shouldShowCartNudges'),
    enableDeviceAuthenticationInBasket: flagSetting('enableDeviceAuthenticationInBasket'),
    isDeviceAuthenticationOptionEnabled: flagSetting('isDeviceAuthenticationOptionEnabled'),
    getAppliedOffer: textSetting('appliedOffer'),
    getMissedOffer: textSetting('missedOffer'),
    isBrowsePromoEnabled: flagSetting('isBrowsePromoEnabled'),
    isBinPromoEnabled: flagSetting('isBinPromoEnabled'),
    isPercentagePromotionDisabled: flagSetting('isPercentagePromotionDisabled'),
    enableDiscountPercentageCallout: flagSetting('enableDiscountPercentageCallout.enabled'),

    getFreeShippingBarValues: withPaths(
      ['freeShippingBarValues', 'freeShippingBarValuesRevamp'],
      (isRevamp = false) => (isRevamp ? barTextsRevamp() : barTexts()),
    ),
    getFreeShippingRailThresholdPercent: numberSetting('freeShippingRailThresholdPercent'),
    showRemainingAmountForFreeShipping: flagSetting('showRemainingAmountForFreeShipping'),
    isFreeShippingChargesHiddenInBasket: flagSetting('isFreeShippingChargesHiddenInBasket'),
    isFreeShippingLabelEnabled: flagSetting('isFreeShippingLabelEnabled'),
    isGDMSFreeShippingThemeImageEnabled: flagSetting('isGDMSFreeShippingThemeImageEnabled'),
    isNonGDMSFreeShippingThemeImageEnabled: flagSetting('isNonGDMSFreeShippingThemeImageEnabled'),
    isInternationalShippingRailEnabled: flagSetting('isInternationShippingRailEnabled'),
    isInternationalShippingFromMdcEnabled: flagSetting('isInternationShippingFromMdcEnableCheck'),
    getInternationalShippingDeliveryMsg: textSetting('internationalShippingDeliveryMsg'),
    isCharityDonationEnabled: flagSetting('isCharityDonationEnabled'),
  },
  values({
    /** True when the host app uses the same basket. */
    isSupportUniversalBasket: flagSetting('isSupportUniversalBasket'),
    isEnableRemoveUndo: flagSetting('isEnableRemoveUndo'),
    isEnableSaveUndo: flagSetting('isEnableSaveUndo'),
  }),
);
