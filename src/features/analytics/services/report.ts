import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

/** Reports an event of three words. Some pages have none for the first. */
export const report = (event: string | undefined, eventAction: string, eventLabel = ''): Promise<void> =>
  AnalyticsServiceHelper.trackEvent({ event, eventAction, eventLabel });
