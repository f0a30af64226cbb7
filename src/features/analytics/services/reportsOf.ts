import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

/** Reports one kind of event: `const report = reportsOf(GAEvents.cart)`, then `report(action, label)`. */
export const reportsOf =
  (event: string) =>
  (eventAction: string, eventLabel = ''): Promise<void> =>
    AnalyticsServiceHelper.trackEvent({ event, eventAction, eventLabel });
