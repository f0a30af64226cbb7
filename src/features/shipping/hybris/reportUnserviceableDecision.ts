import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { stepEvents } from '../step/stepEvents';

const REPORTS = {
  closed: [
    'MP_Close_NonServiceable_App',
    'non_serviceability_popup_closed',
    'non_serviceability_popup_closed',
  ],
  areaToChange: [
    'MP_ChangeAddresss_NonServiceable_App',
    'change_area_for_non_serviceability',
    'change_non_serviceability_area',
  ],
  removed: [
    'MP_Delete_NonServiceable_App',
    'non_serviceability_on_shipping_screen',
    'delete_non_serviceability_product',
  ],
} as const;

/** Two of them are clicks on the page too. */
const CLICKS: Partial<Record<keyof typeof REPORTS, string>> = {
  areaToChange: 'change_area_product_not_available',
  removed: 'remove_product_not_available',
};

/** Reports the shopper's decision about products that can't go to the chosen place. */
export function reportUnserviceableDecision(
  outcome: keyof typeof REPORTS,
  items: readonly CartLine[],
  areaName: string,
): void {
  const click = CLICKS[outcome];
  if (click) stepEvents.trackPageAction('clicks', click);
  if (!ConfigHelper.isNonServiceabilityCheckForVendorEnabled()) return;
  const [event, event_category, event_action] = REPORTS[outcome];
  const event_label = `${areaName}-${items.map(({ productCode }) => productCode).join(',')}`;
  AnalyticsServiceHelper.trackGa4CustomEvent(event, { event_category, event_action, event_label });
}
