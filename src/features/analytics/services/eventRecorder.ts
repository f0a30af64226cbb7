import { AnalyticsRecorder } from '@/platform/AnalyticsRecorder';
import type { EventKind } from '../EventType';
import type { Tracker } from './trackerHub';

/** The performance log gets these itself. */
const REPORTS: EventKind[] = ['TrackAPIResponseDuration', 'TrackInternalAPIError', 'PDPTrackAPIError'];

/** Stands in for the outside kits: writes down every event as it came. */
export const eventRecorder: Tracker = {
  isInitializeSuccessfully: true,
  initialize: async () => {},
  didInitializeSuccessfully: () => true,
  async trackEvent({ type, payload, category }) {
    if (!REPORTS.includes(type))
      AnalyticsRecorder.record(type, { ...payload, ...(category && { category }) });
  },
};
