/*
 * Binds gift-card settings, from delayed issuance to links and supported payment modes, to
 * accessors that each read one configuration path.
 */
import { setting } from '../accessor';

/**
 * Property and path may differ: isGiftCardEnabled reads 'isGiftCardEnable'. Rename either one
 * alone, and the string only together with the configuration.
 */
export const giftCardAccessors = {
  getGiftCardDelayedIssuanceConfig: setting.record('giftCardDelayedIssuance', {
    enabled: false,
    hoursDelayed: 0,
  }),
  /** Target of the menu's gift-card entry. */
  getGiftCardNavigationData: setting.text('giftCardNavigationData'),
  getGiftCardNumberLength: setting.number('giftCardNumberLength'),
  getGiftCardRevampUrl: setting.text('giftCardRevampUrl'),
  getGiftCardUrl: setting.text('giftCardUrl'),
  getGiftCardSupportedPaymentModes: setting.list('giftCardSupportedPaymentModes'),
  giftCardPromotionInThankyou: setting.record('giftCardPromotionInThankyou', { imageURL: '' }),
  isGiftCardEnabled: setting.flag('isGiftCardEnable'),
  isGiftCardNewFlag: setting.flag('isGiftCardNewFlag'),
  isMyAccountGiftCardEnabled: setting.flag('isMyAccountGiftCardEnabled'),
  isNewGiftCardFlowEnabled: setting.flag('isNewGiftCardFlowEnabled'),
};
