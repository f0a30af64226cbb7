import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { isHybris } from '@/root';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';

const NAMES = {
  delivery: [GAEvents.OrderRateDelivery, GAActions.OrderRateDelivery],
  products: [GAEvents.OrderRateProductClicked, GAActions.OrderRateProduct],
} as const;

/** Reports the press on a rating button. Broadleaf's reports use the button's text. */
export function reportRating(what: keyof typeof NAMES, title: string, order: string): void {
  const [event, eventAction] = NAMES[what];
  AnalyticsServiceHelper.trackEvent(
    isHybris
      ? { event, eventAction, eventLabel: GALabel.OrderNo }
      : { event: title, eventAction: GAActions.click, eventLabel: `${title}-${order}` },
  );
}
