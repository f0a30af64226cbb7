import { AnalyticsRecorder } from '@/platform/AnalyticsRecorder';
import type { EventKind } from '../EventType';
import { publicFacts } from './publicFacts';
import type { Tracker } from './trackerHub';

/** The performance log gets these itself. */
const REPORTS: EventKind[] = ['TrackAPIResponseDuration', 'TrackInternalAPIError', 'PDPTrackAPIError'];

/** Stands in for the outside kits: writes down every event as it came, without who the shopper is. */
export const eventRecorder: Tracker = {
  isInitializeSuccessfully: true,
  initialize: async () => {},
  didInitializeSuccessfully: () => true,
  async trackEvent({ type, payload, category }) {
    if (REPORTS.includes(type)) return;
    AnalyticsRecorder.record(type, publicFacts({ ...payload, ...(category && { category }) }));
  },
};
