import type { AnalyticsEvent } from '../EventType';
import { identityNow } from '../trackers/identity';
import { trackers } from '../trackers/trackers';
import { trackerHub } from './trackerHub';

const hub = trackerHub(trackers);

/** Hands every event to the trackers, once the press that caused it is over. Never fails. */
export const AnalyticsService = {
  async trackEvent(event: AnalyticsEvent | undefined): Promise<void> {
    // The shopper is noted now: somebody else may have signed in by the time the trackers hear of the event.
    if (event) await hub.send({ ...event, shopper: identityNow() });
  },
};
