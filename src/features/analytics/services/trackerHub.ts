import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { within } from '@/utils/within';
import type { AnalyticsEvent } from '../EventType';

/** Reports to one outside service. Kinds of events that it does not know it ignores. */
export interface Tracker {
  readonly isInitializeSuccessfully: boolean;
  initialize(): Promise<void>;
  didInitializeSuccessfully(): boolean;
  trackEvent(event: AnalyticsEvent): Promise<void>;
}

const MOST_WAITING = 200;
/** Whoever waits for the start waits no longer than this. */
const START_PATIENCE = 3000;
/** A tracker that hangs goes on with its next event. */
const EVENT_PATIENCE = 10_000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/**
 * One tracker, and the events that wait for its start or behind one another: a slow service never holds more
 * than one of the phone's connections.
 */
function lane(name: string, tracker: Tracker) {
  let waiting: AnalyticsEvent[] = [];
  let hasStarted = false;
  let isBusy = false;

  const report = (message: string, error: unknown, kind?: string) =>
    Logger.error(message, { tracker: name, kind, message: messageOf(error) });

  const handOver = async (): Promise<void> => {
    if (!hasStarted || isBusy) return;
    isBusy = true;
    for (let event = waiting.shift(); event; event = waiting.shift()) {
      try {
        await within(EVENT_PATIENCE, tracker.trackEvent(event));
      } catch (error) {
        report('Failed to track event', error, event.type);
      }
    }
    isBusy = false;
  };

  return {
    async start(): Promise<void> {
      try {
        await tracker.initialize();
      } catch (error) {
        report('Failed to start tracker', error);
      }
      hasStarted = true;
      if (!tracker.didInitializeSuccessfully()) waiting = [];
      handOver();
    },
    take(event: AnalyticsEvent): void {
      if (hasStarted && !tracker.didInitializeSuccessfully()) return;
      waiting = [...waiting, event].slice(-MOST_WAITING);
      handOver();
    },
  };
}

/**
 * All trackers behind one door. The first event starts them; each gets its events once and in their order, as soon
 * as it has started itself, and none waits for another or falls with it.
 */
export function trackerHub(trackers: Record<string, Tracker>) {
  const lanes = Object.entries(trackers).map(([name, tracker]) => lane(name, tracker));
  let starting: Promise<unknown> | undefined;
  let isStarted = false;

  const startAll = async (): Promise<void> => {
    await Promise.race([Promise.all(lanes.map((one) => one.start())), pause(START_PATIENCE)]);
    isStarted = true;
  };
  const start = async (): Promise<void> => {
    starting ??= startAll();
    await starting;
  };

  return {
    get isStarted(): boolean {
      return isStarted;
    },
    start,
    send(event: AnalyticsEvent): void {
      for (const one of lanes) one.take(event);
      start();
    },
  };
}
