import { flag, list, number, record, text } from '../accessor';

export const giftCardAccessors = {
  getGiftCardDelayedIssuanceConfig: record('giftCardDelayedIssuance', { enabled: false, hoursDelayed: 0 }),
  /** Target of the menu's gift-card entry. */
  getGiftCardNavigationData: text('giftCardNavigationData'),
  getGiftCardNumberLength: number('giftCardNumberLength'),
  getGiftCardRevampUrl: text('giftCardRevampUrl'),
  getGiftCardUrl: text('giftCardUrl'),
  getGiftCardSupportedPaymentModes: list('giftCardSupportedPaymentModes'),
  giftCardPromotionInThankyou: record('giftCardPromotionInThankyou', { imageURL: '' }),
  isGiftCardEnabled: flag('isGiftCardEnable'),
  isGiftCardNewFlag: flag('isGiftCardNewFlag'),
  isMyAccountGiftCardEnabled: flag('isMyAccountGiftCardEnabled'),
  isNewGiftCardFlowEnabled: flag('isNewGiftCardFlowEnabled'),
};
