import { join, setting, values, withPaths } from '../accessor';

const BAR_TEXTS = {
  freeFurniture: '',
  freeHousehold: '',
  congrats: '',
  awayFurniture: '',
  awayHousehold: '',
};
const barTexts = setting.record('freeShippingBarValues', BAR_TEXTS);
const barTextsRevamp = setting.record('freeShippingBarValuesRevamp', BAR_TEXTS);

/** Basket, promotions and free delivery. */
export const basketAccessors = join(
  {
    isATCFullCartEnabled: setting.flag('isATCFullCartEnabled'),
    isBasketProductCardEnhanced: setting.flag('isBasketProductCardEnhanced'),
    shouldShowCartNudges: setting.flag('shouldShowCartNudges'),
    enableDeviceAuthenticationInBasket: setting.flag('enableDeviceAuthenticationInBasket'),
    isDeviceAuthenticationOptionEnabled: setting.flag('isDeviceAuthenticationOptionEnabled'),
    getAppliedOffer: setting.text('appliedOffer'),
    getMissedOffer: setting.text('missedOffer'),
    isBrowsePromoEnabled: setting.flag('isBrowsePromoEnabled'),
    isBinPromoEnabled: setting.flag('isBinPromoEnabled'),
    isPercentagePromotionDisabled: setting.flag('isPercentagePromotionDisabled'),
    enableDiscountPercentageCallout: setting.flag('enableDiscountPercentageCallout.enabled'),

    getFreeShippingBarValues: withPaths(
      ['freeShippingBarValues', 'freeShippingBarValuesRevamp'],
      (isRevamp = false) => (isRevamp ? barTextsRevamp() : barTexts()),
    ),
    getFreeShippingMidThreshold: setting.number('freeShippingMidThreshold'),
    getFreeShippingRailThresholdPercent: setting.number('freeShippingRailThresholdPercent'),
    showRemainingAmountForFreeShipping: setting.flag('showRemainingAmountForFreeShipping'),
    isFreeShippingChargesHiddenInBasket: setting.flag('isFreeShippingChargesHiddenInBasket'),
    isFreeShippingLabelEnabled: setting.flag('isFreeShippingLabelEnabled'),
    isGDMSFreeShippingThemeImageEnabled: setting.flag('isGDMSFreeShippingThemeImageEnabled'),
    isNonGDMSFreeShippingThemeImageEnabled: setting.flag('isNonGDMSFreeShippingThemeImageEnabled'),
    isInternationalShippingRailEnabled: setting.flag('isInternationShippingRailEnabled'),
    isInternationalShippingFromMdcEnabled: setting.flag('isInternationShippingFromMdcEnableCheck'),
    getInternationalShippingDeliveryMsg: setting.text('internationalShippingDeliveryMsg'),
    isCharityDonationEnabled: setting.flag('isCharityDonationEnabled'),
  },
  values({
    /** True when the host app uses the same basket. */
    isSupportUniversalBasket: setting.flag('isSupportUniversalBasket'),
    isEnableRemoveUndo: setting.flag('isEnableRemoveUndo'),
    isEnableSaveUndo: setting.flag('isEnableSaveUndo'),
  }),
);
