import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { tierEventFacts } from '@/features/loyalty/tierEventFacts';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { getState } from '@/store/getState';
import { GAActions } from '@/utils/constants/gaActions';
import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';

export const stepEvents = {
  /** Reports the shopper, and where they signed in. */
  trackOpened(isLoggedInFromCart = false): void {
    const { setCustomDimension } = AnalyticsServiceHelper;
    setCustomDimension({ key: Key.checkoutLoginStatus, value: isSignedIn() ? Value.loggedIn : Value.guest });
    if (isSignedIn()) {
      setCustomDimension({
        key: Key.signInTouchpoint,
        value: isLoggedInFromCart ? Value.checkout : Value.nonCheckout,
      });
    }
    stepEvents.trackPageAction(GAActions.view, GALabel.na);
  },
  trackPageAction: (eventAction: string, eventLabel: string) =>
    report(GAEvents.shippingLandingPage, eventAction, eventLabel),

  /** The basket's offer to buy more for the next tier has worked. */
  trackUpsell(isFromUpsell = false, basketValue = 0): void {
    const member = LoyaltySelector.loyalty(getState());
    if (!isFromUpsell || !member?.isTierBenefitEnabled || !member.tierStatus) return;
    AnalyticsServiceHelper.trackGa4CustomEvent('upsell_popup_clicked', {
      ...tierEventFacts(),
      basket_value: basketValue,
      upsell_type: member.pendingTranxCount === 0 ? GALabel.TIER_UPGRADE : GALabel.TIER_PURCHASE,
      button_clicked: GAActions.proceedToPayment,
    });
  },

  /** Reports goods sent from abroad, alone or with others. Each case has two events. */
  trackGoodsFromAbroad(
    isFromAbroad: readonly boolean[],
    action: string = GAActions.shipping_Proceed_to_Payment_app,
  ): void {
    if (!ConfigHelper.isInternationalShippingRailEnabled() || !isFromAbroad.includes(true)) return;
    const mix = isFromAbroad.includes(false) ? GALabel.mixed_with_IS : GALabel.only_IS;
    for (const label of [GALabel.any_Is_Item, mix]) {
      report(GAEvents.international_shipping, action, label);
      AnalyticsServiceHelper.trackGa4CustomEvent(GAEvents.international_shipping, {
        IS_type: label,
        page_action: action,
      });
    }
  },
};
