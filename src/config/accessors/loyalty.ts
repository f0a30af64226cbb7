import { flag, list, number, read, record, text, withPaths } from '../accessor';

export interface WalletBenefit {
  title: string;
  description: string;
}

/** Loyalty programme, wallet and memberships. */
export const loyaltyAccessors = {
  getOvantiVisibilityConfig: record(
    'enableOvantiVisibilityFlow',
    {
      shouldEnableFullFlow: false,
      showEnrollWidgetInBasket: false,
      showLoyaltyState: false,
    },
    { showEnrollWidgetInBasket: 'showEnrollWidgetForBasket' },
  ),
  getOvantiBenefitsDetail: list<WalletBenefit>('ovantiBenefitsDetail'),
  getOvantiProgramTnCLink: text('ovantiPopUpTnCLink'),
  /** Periods to filter the wallet's transactions by: the number of months, and the text that is shown. */
  getOvantiTransactionFilters: withPaths('ovantiTransactionFilters', () =>
    read<Record<string, string>>('ovantiTransactionFilters', {}),
  ),
  getBasketOvantiPayStripThreshold: number('basketOvantiPayStripThreshold'),
  ovantiBasketPopUpMinThreshold: number('ovantiBasketPopUpMinThreshold'),
  isOvantiPayDefaultRefund: flag('isOvantiPayDefaultRefund'),
  isOvantiPayWallet: flag('isOvantiPayWallet'),
  isOvantiPayWalletNew: flag('isOvantiPayWalletNew'),
  isThankYouPageOvantiEnhancement: flag('isThankYouPageOvantiEnhancement'),
  shouldEnableGuestOtpVerificationOvantiFlow: flag('shouldEnableGuestOtpVerificationOvantiFlow'),
  shouldEnableProfileLoyaltyChanges: flag('shouldEnableProfileLoyaltyChanges'),
  shouldEnableOvantiTierChanges: flag('shouldEnableOvantiTierChanges'),
  shouldEnableOvantiTnCSection: flag('shouldEnableOvantiTnCSection'),
  isMyAccountJoinOvantiEnabled: flag('isMyAccountJoinOvantiEnabled'),
  isMyAccountOvantiPayEnabled: flag('isMyAccountOvantiPayEnabled'),
  isCashbackInstoreEnabled: flag('isCashbackInstore'),
  isCashbackRestrictionEnabled: flag('isCashbackRestrictionEnabled'),
  isCashbackNudgeEnabled: flag('isCashbackNudgeEnabled'),
  enableShareAndEarnTooltip: flag('enableShareAndEarnTooltip'),
  shouldShowEntertainerCarousel: flag('shouldShowEntertainerCarousel'),
  isCrestleEnabled: flag('isCrestleEnabled'),
  getCrestleProductId: text('crestleProductId'),
};
