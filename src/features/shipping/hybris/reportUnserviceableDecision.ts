import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { IGA4EventCustomEvents as Events } from '@/utils/constants/ga4Events';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import { stepEvents } from '../step/stepEvents';

const REPORTS = {
  closed: [
    Events.MP_Close_NonServiceable_App,
    GAEvents.nonServiceabilityPopupClosed,
    GAActions.nonServiceabilityPopupClosed,
  ],
  areaToChange: [
    Events.MP_ChangeAddresss_NonServiceable_App,
    GAEvents.changeAreaForNonServiceability,
    GAActions.changeNonServiceabilityArea,
  ],
  removed: [
    Events.MP_Delete_NonServiceable_App,
    GAEvents.nonServiceabilityOnShippingScreen,
    GAActions.deleteNonServiceabilityProduct,
  ],
} as const;

/** Two of them are clicks on the page too. */
const CLICKS: Partial<Record<keyof typeof REPORTS, string>> = {
  areaToChange: GALabel.changeAreaProductNotAvailable,
  removed: GALabel.removeProductNotAvailable,
};

/** Reports the shopper's decision about products that can't go to the chosen place. */
export function reportUnserviceableDecision(
  outcome: keyof typeof REPORTS,
  items: readonly CartLine[],
  areaName: string,
): void {
  const click = CLICKS[outcome];
  if (click) stepEvents.trackPageAction(GAActions.clicks, click);
  if (!ConfigHelper.isNonServiceabilityCheckForVendorEnabled()) return;
  const [event, event_category, event_action] = REPORTS[outcome];
  const event_label = `${areaName}-${items.map(({ productCode }) => productCode).join(',')}`;
  AnalyticsServiceHelper.trackGa4CustomEvent(event, { event_category, event_action, event_label });
}
