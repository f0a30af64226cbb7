import type { AnalyticsEvent, GivenFor } from '../EventType';
import { type AnalyticsEvents, analyticsEvents } from '../events/analyticsEvents';
import type { MonetateRecord } from '../events/pageEvents';

const PREFIX = 'Analytics/';

export const AnalyticsActionTypes = {
  TRACK_EVENT: `${PREFIX}TRACK_EVENT`,
  TRACK_MONETATE_EVENT: `${PREFIX}TRACK_MONETATE_EVENT`,
  TRACK_VUE_EVENT: `${PREFIX}TRACK_VUE_EVENT`,
} as const;

type AnalyticsAction = { type: string; payload?: AnalyticsEvent };

type Creators = {
  [Name in keyof AnalyticsEvents]: (...facts: Parameters<AnalyticsEvents[Name]>) => AnalyticsAction;
};

const creators = Object.fromEntries(
  Object.entries(analyticsEvents).map(([name, build]) => [
    name,
    (...facts: unknown[]) => ({
      type: AnalyticsActionTypes.TRACK_EVENT,
      payload: (build as (...facts: unknown[]) => AnalyticsEvent | undefined)(...facts),
    }),
  ]),
) as Creators;

/** `AnalyticsServiceHelper` as actions, for watchers and props. It never fails. */
export const AnalyticsActions = {
  ...creators,
  trackMonetateImpressionEvent: (payload: MonetateRecord) => ({
    type: AnalyticsActionTypes.TRACK_MONETATE_EVENT,
    payload,
  }),
  trackVueEvent: (payload: GivenFor<'VueEvent'>) => ({ type: AnalyticsActionTypes.TRACK_VUE_EVENT, payload }),
};
