import type { AnalyticsEvent, EventKind } from '../EventType';
import { logPerformance } from './PerformanceRepository';

const FAILURES: EventKind[] = ['TrackInternalAPIError', 'PDPTrackAPIError'];

let isInitialized = false;

/** The tracker that tells the performance log how long calls take and which fail. */
export const PerformanceReportingService = {
  get isInitializeSuccessfully(): boolean {
    return isInitialized;
  },
  async initialize(): Promise<void> {
    isInitialized = true;
  },
  didInitializeSuccessfully: (): boolean => isInitialized,
  async trackEvent(event: AnalyticsEvent): Promise<void> {
    if (event.type === 'TrackAPIResponseDuration') await this.trackAPIResponseTime(event);
    else if (FAILURES.includes(event.type)) await this.trackInternalAPIError(event);
  },
  async trackAPIResponseTime({ payload }: AnalyticsEvent): Promise<void> {
    if (payload) await logPerformance(payload);
  },
  async trackInternalAPIError({ payload }: AnalyticsEvent): Promise<void> {
    if (payload) await logPerformance(payload);
  },
};
