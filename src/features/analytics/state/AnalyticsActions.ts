import type { AnalyticsEvent } from '../EventType';
import { type AnalyticsEvents, analyticsEvents } from '../events/analyticsEvents';

export const TRACK_EVENT = 'Analytics/TRACK_EVENT';

type Creators = {
  [Name in keyof AnalyticsEvents]: (...facts: Parameters<AnalyticsEvents[Name]>) => {
    type: typeof TRACK_EVENT;
    payload?: AnalyticsEvent;
  };
};

/** `AnalyticsServiceHelper` as actions, for watchers and props. It never fails. */
export const AnalyticsActions = Object.fromEntries(
  Object.entries(analyticsEvents).map(([name, build]) => [
    name,
    (...facts: unknown[]) => ({
      type: TRACK_EVENT,
      payload: (build as (...facts: unknown[]) => AnalyticsEvent | undefined)(...facts),
    }),
  ]),
) as Creators;
