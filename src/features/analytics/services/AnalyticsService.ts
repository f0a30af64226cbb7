import type { AnalyticsEvent, GivenFor } from '../EventType';
import { type MonetateRecord, pageEvents } from '../events/pageEvents';
import { shopperNow } from '../trackers/identity';
import { trackers } from '../trackers/trackers';
import { trackerHub } from './trackerHub';

const hub = trackerHub({
  ...trackers,
  recorder: async () => (await import('./eventRecorder')).eventRecorder,
  performance: async () =>
    (await import('../performance/PerformanceReportingService')).PerformanceReportingService,
});

const send = async (event: AnalyticsEvent | undefined): Promise<void> => {
  // The shopper is noted now: somebody else may have signed in by the time the trackers hear of the event.
  if (event) await hub.send({ ...event, shopper: shopperNow() });
};

/** Hands every event to the trackers, once the press that caused it is over. Never fails. */
export const AnalyticsService = {
  get didInitialize(): boolean {
    return hub.isStarted;
  },
  initializeTrackers: hub.start,
  trackEvent: send,
  trackMonetateEvent: (record: MonetateRecord) => send(pageEvents.trackMonetateImpressionEvent(record)),
  trackVueEvent: (record: GivenFor<'VueEvent'>) => send(pageEvents.trackVueEvent(record)),
};
