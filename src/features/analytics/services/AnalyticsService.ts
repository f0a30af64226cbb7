import { ConfigHelper } from '@/config/ConfigHelper';
import { IGA4EventCustomEvents } from '@/utils/AppConstants';
import type { AnalyticsEvent } from '../EventType';
import { ga4Event } from '../events/event';
import { PerformanceReportingService } from '../performance/PerformanceReportingService';
import type { MonetateRecord } from '../state/AnalyticsActions';
import { eventRecorder } from './eventRecorder';
import { trackerHub } from './trackerHub';

const hub = trackerHub({
  recorder: eventRecorder,
  performance: PerformanceReportingService,
});

/** Hands every event to the trackers. Never fails, and nobody need wait for it. */
export const AnalyticsService = {
  get didInitialize(): boolean {
    return hub.isStarted;
  },
  initializeTrackers: hub.start,
  trackEvent: (event: AnalyticsEvent): void => hub.send(event),
  trackMonetateEvent({ eventAction, eventLabel, isGARequired = true }: MonetateRecord): void {
    if (!isGARequired) return;
    const impression = { Variant: eventLabel, Monetate_experience_label: eventAction };
    hub.send(ga4Event(IGA4EventCustomEvents.Monetate_Event, impression));
  },
  trackVueEvent(payload: object): void {
    if (ConfigHelper.isVueEnabled()) hub.send({ type: 'VueEvent', payload: { ...payload } });
  },
};
