import { AnalyticsRecorder } from '@/platform/AnalyticsRecorder';
import type { EventKind } from '../EventType';
import type { Tracker } from './trackerHub';

/** The performance log gets these itself. */
const REPORTS: EventKind[] = ['TrackAPIResponseDuration', 'TrackInternalAPIError', 'PDPTrackAPIError'];

/** Writes down every event as it came, for whoever tests the app: the outside services each hear their own words. */
export const eventRecorder: Tracker = {
  isInitializeSuccessfully: true,
  initialize: async () => {},
  didInitializeSuccessfully: () => true,
  async trackEvent({ type, payload, category }) {
    if (!REPORTS.includes(type))
      AnalyticsRecorder.record(type, { ...payload, ...(category && { category }) });
  },
};
