import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { reportSignInState } from '@/features/analytics/services/reportCheckoutDimensions';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { tierEventFacts } from '@/features/loyalty/tierEventFacts';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';

export const stepEvents = {
  /** Reports the shopper, and where they signed in. */
  trackOpened(isLoggedInFromCart = false): void {
    reportSignInState({ isSignedIn: isSignedIn(), isLoggedInFromCart });
    stepEvents.trackPageAction('view', 'na');
  },
  trackPageAction: (eventAction: string, eventLabel: string) =>
    report('shipping_landing_page', eventAction, eventLabel),

  /** The basket's offer to buy more for the next tier has worked. */
  trackUpsell(isFromUpsell = false, basketValue = 0): void {
    const member = LoyaltySelector.loyalty(getState());
    if (!isFromUpsell || !member?.isTierBenefitEnabled || !member.tierStatus) return;
    AnalyticsServiceHelper.trackGa4CustomEvent('upsell_popup_clicked', {
      ...tierEventFacts(),
      basket_value: basketValue,
      upsell_type: member.pendingTranxCount === 0 ? 'tier_upgrade' : 'tier_purchase',
      button_clicked: 'proceed_to_payment',
    });
  },

  /** Reports goods sent from abroad, alone or with others. Hybris counts the baskets without them, too. */
  trackGoodsFromAbroad(
    isFromAbroad: readonly boolean[],
    action: string = 'shipping_proceed_to_payment_app',
  ): void {
    const hasSome = isFromAbroad.includes(true);
    if (!ConfigHelper.isInternationalShippingRailEnabled() || !(hasSome || isHybris)) return;
    const mix = isFromAbroad.includes(false) ? 'mixed_with_international' : 'only_international';
    for (const label of ['any_international_item', ...(hasSome ? [mix] : [])]) {
      report('international_shipping', action, label);
      AnalyticsServiceHelper.trackGa4CustomEvent('international_shipping', {
        IS_type: label,
        page_action: action,
      });
    }
  },
};
