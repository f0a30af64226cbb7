import { flagSetting, listSetting, numberSetting, recordSetting, textSetting } from '../accessor';

export const giftCardAccessors = {
  getGiftCardDelayedIssuanceConfig: recordSetting('giftCardDelayedIssuance', {
    enabled: false,
    hoursDelayed: 0,
  }),
  /** Target of the menu's gift-card entry. */
  getGiftCardNavigationData: textSetting('giftCardNavigationData'),
  getGiftCardNumberLength: numberSetting('giftCardNumberLength'),
  getGiftCardRevampUrl: textSetting('giftCardRevampUrl'),
  getGiftCardUrl: textSetting('giftCardUrl'),
  getGiftCardSupportedPaymentModes: listSetting('giftCardSupportedPaymentModes'),
  giftCardPromotionInThankyou: recordSetting('giftCardPromotionInThankyou', { imageURL: '' }),
  isGiftCardEnabled: flagSetting('isGiftCardEnable'),
  isGiftCardNewFlag: flagSetting('isGiftCardNewFlag'),
  isMyAccountGiftCardEnabled: flagSetting('isMyAccountGiftCardEnabled'),
  isNewGiftCardFlowEnabled: flagSetting('isNewGiftCardFlowEnabled'),
};
