import { pause } from '@/platform/pause';
import { spareTime } from '@/platform/spareTime';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { withTimeout } from '@/utils/withTimeout';
import type { AnalyticsEvent } from '../EventType';

/** Reports to one outside service. Kinds of events that it does not know it ignores. */
export interface Tracker {
  /** Prepares the service. Answers false when the shop has switched it off. */
  initialize(): Promise<boolean>;
  trackEvent(event: AnalyticsEvent): Promise<void>;
}

/** Milliseconds before the trackers load, so that the first screen is drawn first. Earlier events wait for them. */
const FIRST_SCREEN = 300;
const MOST_WAITING = 200;
/** Milliseconds before a failed start is retried; doubled each time. A new event retries at once. */
const RETRY_AFTER = 5000;
/** Milliseconds after which a tracker that hangs gets its next event. */
const EVENT_TIMEOUT_MS = 10_000;
/** Milliseconds that callers wait for the trackers at most. */
const TELLING_TIMEOUT_MS = 1000;

interface QueuedEvent {
  event: AnalyticsEvent;
  resolve: () => void;
}

/**
 * One tracker with its queue of events. They are sent one by one, so a slow service never holds more than one
 * connection.
 */
function createLane(name: string, load: () => Promise<Tracker>) {
  let tracker: Tracker | undefined;
  let isStarting = false;
  let wasStarted = false;
  let retryAfter = RETRY_AFTER;
  let isBusy = false;
  const queue: QueuedEvent[] = [];

  const report = (message: string, error: unknown, kind?: string) =>
    Logger.error(message, { tracker: name, kind, message: messageOf(error) });

  const drop = (count: number): void => {
    for (const { resolve } of queue.splice(0, count)) resolve();
  };

  const sendQueued = async (): Promise<void> => {
    if (!tracker || isBusy) return;
    isBusy = true;
    for (let next = queue.shift(); next; next = queue.shift()) {
      const { event, resolve } = next;
      try {
        const end = tracker.trackEvent(event);
        resolve();
        await withTimeout(EVENT_TIMEOUT_MS, end);
      } catch (error) {
        resolve();
        report('Failed to track event', error, event.type);
      }
    }
    isBusy = false;
  };

  const tryToStart = async (): Promise<void> => {
    isStarting = true;
    try {
      const loadedTracker = await load();
      if (await loadedTracker.initialize()) tracker = loadedTracker;
      else drop(queue.length);
    } catch (error) {
      report('Failed to start tracker', error);
      // The events wait for the next attempt, but callers don't.
      for (const { resolve } of queue) resolve();
      retryLater();
    }
    isStarting = false;
    sendQueued();
  };

  let retry: ReturnType<typeof setTimeout> | undefined;
  function retryLater(): void {
    if (retry || queue.length === 0) return;
    retry = setTimeout(() => {
      retry = undefined;
      start();
    }, retryAfter);
    retryAfter *= 2;
  }

  function start(): void {
    wasStarted = true;
    if (!tracker && !isStarting) tryToStart();
  }

  return {
    start,
    /** Resolves once the tracker has been told. */
    take: (event: AnalyticsEvent): Promise<void> =>
      new Promise((resolve) => {
        queue.push({ event, resolve });
        drop(queue.length - MOST_WAITING);
        if (wasStarted) start();
        sendQueued();
      }),
  };
}

/**
 * Sends every event to all trackers. The first event loads and starts them. Each tracker gets all events once and in
 * order, and a slow or failed one doesn't affect the others.
 */
export function trackerHub(trackers: Record<string, () => Promise<Tracker>>) {
  const lanes = Object.entries(trackers).map(([name, load]) => createLane(name, load));
  let hasBegun = false;

  async function begin(): Promise<void> {
    if (hasBegun) return;
    hasBegun = true;
    await pause(FIRST_SCREEN);
    for (const { start } of lanes) start();
  }

  return {
    /** The press that caused the event is answered first: trackers work afterwards. */
    async send(event: AnalyticsEvent): Promise<void> {
      await spareTime();
      begin();
      await Promise.race([Promise.all(lanes.map((one) => one.take(event))), pause(TELLING_TIMEOUT_MS)]);
    },
  };
}
