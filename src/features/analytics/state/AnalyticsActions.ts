import type { AnalyticsEvent } from '../EventType';
import { type AnalyticsEvents, analyticsEvents } from '../events/analyticsEvents';

const PREFIX = 'Analytics/';

export const AnalyticsActionTypes = {
  TRACK_EVENT: `${PREFIX}TRACK_EVENT`,
  TRACK_MONETATE_EVENT: `${PREFIX}TRACK_MONETATE_EVENT`,
  TRACK_VUE_EVENT: `${PREFIX}TRACK_VUE_EVENT`,
} as const;

export type AnalyticsAction = { type: string; payload?: AnalyticsEvent };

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

export interface MonetateRecord {
  event: string;
  /** The experience. */
  eventAction: string;
  /** Its variant. */
  eventLabel: string;
  isGARequired?: boolean;
  isCSRequired?: boolean;
}

/** Reports what happened by way of the store. Nothing waits for it and nothing fails with it. */
export const AnalyticsActions = {
  ...creators,
  trackMonetateImpressionEvent: (payload: MonetateRecord) => ({
    type: AnalyticsActionTypes.TRACK_MONETATE_EVENT,
    payload,
  }),
  trackVueEvent: (payload: object) => ({ type: AnalyticsActionTypes.TRACK_VUE_EVENT, payload }),
};
