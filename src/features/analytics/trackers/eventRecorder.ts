import { AnalyticsRecorder } from '@/platform/AnalyticsRecorder';
import type { EventKind } from '../EventType';
import type { Tracker } from '../services/trackerHub';

/** The performance log gets these itself. */
const REPORTS: EventKind[] = ['TrackAPIResponseDuration', 'TrackInternalAPIError', 'PDPTrackAPIError'];

/** Records every event for testers, because each outside service gets its own form of it. */
export const eventRecorder: Tracker = {
  initialize: async () => true,
  async trackEvent({ type, payload, category }) {
    if (!REPORTS.includes(type))
      AnalyticsRecorder.record(type, { ...payload, ...(category && { category }) });
  },
};
