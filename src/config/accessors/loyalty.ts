/*
 * Exposes the settings of the loyalty programme, its wallet and memberships as accessors, each
 * bound to one path. Records carry defaults for their fields, and the visibility record also
 * renames one: callers see `showEnrollWidgetInBasket`, while the configuration holds
 * 'showEnrollWidgetForBasket'. A new field of that record needs a default, and an entry in the
 * rename map only if the two names differ.
 */
import { setting } from '../accessor';

/**
 * Type of an entry in getOvantiBenefitsDetail. It is passed as a type argument because that call
 * has no fallback to infer it from, and the argument itself checks nothing at run time.
 */
export interface WalletBenefit {
  /**
   * Required, so readers use it without a guard.
   */
  title: string;
  /**
   * Required too; configured entries need both texts.
   */
  description: string;
}

/** Loyalty programme, wallet and memberships. */
export const loyaltyAccessors = {
  getOvantiVisibilityConfig: setting.record(
    'enableOvantiVisibilityFlow',
    {
      shouldEnableFullFlow: false,
      showEnrollWidgetInBasket: false,
      showLoyaltyState: false,
    },
    { showEnrollWidgetInBasket: 'showEnrollWidgetForBasket' },
  ),
  getOvantiBenefitsDetail: setting.list<WalletBenefit>('ovantiBenefitsDetail'),
  getOvantiProgramTnCLink: setting.text('ovantiPopUpTnCLink'),
  /** Periods to filter the wallet's transactions by: the number of months, and the text that is shown. */
  getOvantiTransactionFilters: setting.record('ovantiTransactionFilters', {} as Record<string, string>),
  getBasketOvantiPayStripThreshold: setting.number('basketOvantiPayStripThreshold'),
  ovantiBasketPopUpMinThreshold: setting.number('ovantiBasketPopUpMinThreshold'),
  isOvantiPayDefaultRefund: setting.flag('isOvantiPayDefaultRefund'),
  isOvantiPayWallet: setting.flag('isOvantiPayWallet'),
  isOvantiPayWalletNew: setting.flag('isOvantiPayWalletNew'),
  isThankYouPageOvantiEnhancement: setting.flag('isThankYouPageOvantiEnhancement'),
  shouldEnableGuestOtpVerificationOvantiFlow: setting.flag('shouldEnableGuestOtpVerificationOvantiFlow'),
  shouldEnableProfileLoyaltyChanges: setting.flag('shouldEnableProfileLoyaltyChanges'),
  shouldEnableOvantiTierChanges: setting.flag('shouldEnableOvantiTierChanges'),
  shouldEnableOvantiTnCSection: setting.flag('shouldEnableOvantiTnCSection'),
  isMyAccountJoinOvantiEnabled: setting.flag('isMyAccountJoinOvantiEnabled'),
  isMyAccountOvantiPayEnabled: setting.flag('isMyAccountOvantiPayEnabled'),
  isCashbackInstoreEnabled: setting.flag('isCashbackInstore'),
  isCashbackRestrictionEnabled: setting.flag('isCashbackRestrictionEnabled'),
  isCashbackNudgeEnabled: setting.flag('isCashbackNudgeEnabled'),
  enableShareAndEarnTooltip: setting.flag('enableShareAndEarnTooltip'),
  shouldShowEntertainerCarousel: setting.flag('shouldShowEntertainerCarousel'),
  isCrestleEnabled: setting.flag('isCrestleEnabled'),
  getCrestleProductId: setting.text('crestleProductId'),
};
