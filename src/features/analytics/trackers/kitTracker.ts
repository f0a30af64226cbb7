import type { AnalyticsEvent, EventKind } from '../EventType';
import type { Tracker } from '../services/trackerHub';

export type FactsOf<Kind extends EventKind> = AnalyticsEvent<Kind>['payload'];

/** What a tracker does for each kind of event. */
export type EventHandlers = {
  [Kind in EventKind]?: (facts: FactsOf<Kind>, event: AnalyticsEvent) => unknown;
};

interface Switches {
  /** Prepares the service; a tracker that has none to prepare is ready at once. */
  start?: () => Promise<boolean>;
  /** Asked at each event: a setting may change while the app runs. */
  isOn?: (event: AnalyticsEvent) => boolean;
  /** Called first with each event. */
  rememberEvent?: (event: AnalyticsEvent) => void;
}

/** Makes a tracker from a table of its events. */
export const kitTracker = (
  handlers: EventHandlers,
  { start = async () => true, isOn = () => true, rememberEvent }: Switches = {},
): Tracker => ({
  initialize: start,
  async trackEvent(event) {
    const handler = handlers[event.type] as ((facts: object, event: AnalyticsEvent) => unknown) | undefined;
    if (!handler || !isOn(event)) return;
    rememberEvent?.(event);
    await handler(event.payload, event);
  },
});
