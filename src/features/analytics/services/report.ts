import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

/** Reports an event with its action and label. Some pages have no event name. */
export const report = (event: string | undefined, eventAction: string, eventLabel = ''): Promise<void> =>
  AnalyticsServiceHelper.trackEvent({ event, eventAction, eventLabel });
