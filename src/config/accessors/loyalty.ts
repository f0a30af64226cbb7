import {
  flagSetting,
  listSetting,
  numberSetting,
  read,
  recordSetting,
  textSetting,
  withPaths,
} from '../accessor';

export interface WalletBenefit {
  title: string;
  description: string;
}

/** Loyalty programme, wallet and memberships. */
export const loyaltyAccessors = {
  getOvantiVisibilityConfig: recordSetting(
    'enableOvantiVisibilityFlow',
    {
      shouldEnableFullFlow: false,
      showEnrollWidgetInBasket: false,
      showLoyaltyState: false,
    },
    { showEnrollWidgetInBasket: 'showEnrollWidgetForBasket' },
  ),
  getOvantiBenefitsDetail: listSetting<WalletBenefit>('ovantiBenefitsDetail'),
  getOvantiProgramTnCLink: textSetting('ovantiPopUpTnCLink'),
  /** Periods to filter the wallet's transactions by: the number of months, and the text that is shown. */
  getOvantiTransactionFilters: withPaths('ovantiTransactionFilters', () =>
    read<Record<string, string>>('ovantiTransactionFilters', {}),
  ),
  getBasketOvantiPayStripThreshold: numberSetting('basketOvantiPayStripThreshold'),
  ovantiBasketPopUpMinThreshold: numberSetting('ovantiBasketPopUpMinThreshold'),
  isOvantiPayDefaultRefund: flagSetting('isOvantiPayDefaultRefund'),
  isOvantiPayWallet: flagSetting('isOvantiPayWallet'),
  isOvantiPayWalletNew: flagSetting('isOvantiPayWalletNew'),
  isThankYouPageOvantiEnhancement: flagSetting('isThankYouPageOvantiEnhancement'),
  shouldEnableGuestOtpVerificationOvantiFlow: flagSetting('shouldEnableGuestOtpVerificationOvantiFlow'),
  shouldEnableProfileLoyaltyChanges: flagSetting('shouldEnableProfileLoyaltyChanges'),
  shouldEnableOvantiTierChanges: flagSetting('shouldEnableOvantiTierChanges'),
  shouldEnableOvantiTnCSection: flagSetting('shouldEnableOvantiTnCSection'),
  isMyAccountJoinOvantiEnabled: flagSetting('isMyAccountJoinOvantiEnabled'),
  isMyAccountOvantiPayEnabled: flagSetting('isMyAccountOvantiPayEnabled'),
  isCashbackInstoreEnabled: flagSetting('isCashbackInstore'),
  isCashbackRestrictionEnabled: flagSetting('isCashbackRestrictionEnabled'),
  isCashbackNudgeEnabled: flagSetting('isCashbackNudgeEnabled'),
  enableShareAndEarnTooltip: flagSetting('enableShareAndEarnTooltip'),
  shouldShowEntertainerCarousel: flagSetting('shouldShowEntertainerCarousel'),
  isCrestleEnabled: flagSetting('isCrestleEnabled'),
  getCrestleProductId: textSetting('crestleProductId'),
};
