import { messageOf } from '@/app/store/request';
import { Logger } from '@/utils/Logger';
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
const PATIENCE = 3000;

const pause = (milliseconds: number) => new Promise((resolve) => setTimeout(resolve, milliseconds));

/** One tracker with the events that wait until it has started. */
function lane(name: string, tracker: Tracker) {
  let waiting: AnalyticsEvent[] | undefined = [];

  const report = (message: string, error: unknown, kind?: string) =>
    Logger.error(message, { tracker: name, kind, message: messageOf(error) });

  const hand = async (event: AnalyticsEvent): Promise<void> => {
    try {
      await tracker.trackEvent(event);
    } catch (error) {
      report('Failed to track event', error, event.type);
    }
  };

  return {
    async start(): Promise<void> {
      try {
        await tracker.initialize();
      } catch (error) {
        report('Failed to start tracker', error);
      }
      const events = waiting ?? [];
      waiting = undefined;
      if (tracker.didInitializeSuccessfully()) events.forEach(hand);
    },
    take(event: AnalyticsEvent): void {
      if (waiting) waiting = [...waiting, event].slice(-MOST_WAITING);
      else if (tracker.didInitializeSuccessfully()) hand(event);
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
    await Promise.race([Promise.all(lanes.map((one) => one.start())), pause(PATIENCE)]);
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
