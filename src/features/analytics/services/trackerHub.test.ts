import { expect, test, vi } from 'vitest';
import type { AnalyticsEvent } from '../EventType';
import { type Tracker, trackerHub } from './trackerHub';

interface Fault {
  start?: () => Promise<void>;
  track?: (event: AnalyticsEvent) => Promise<void>;
}

function tracker({ start = async () => {}, track = async () => {} }: Fault = {}) {
  const eventNumbers: number[] = [];
  const it: Tracker = {
    async initialize() {
      await start();
      return true;
    },
    async trackEvent(event) {
      if (event.type === 'TrackConversionEvent') eventNumbers.push(Number(event.payload.productCode));
      await track(event);
    },
  };
  return { load: async () => it, eventNumbers };
}

const send = (hub: ReturnType<typeof trackerHub>, from: number, to: number) =>
  numbers(from, to).map((number) =>
    hub.send({ type: 'TrackConversionEvent', payload: { productCode: String(number) } }),
  );
const numbers = (from: number, to: number) => Array.from({ length: to - from }, (_, index) => from + index);
const refuse = async () => Promise.reject(new Error('no'));

test('each tracker gets every event once and in order, even if other trackers fail', async () => {
  const [first, slow, failing, dead, silent] = [
    tracker(),
    tracker({ start: () => new Promise((resolve) => setTimeout(resolve, 20)) }),
    tracker({ track: refuse }),
    tracker({ start: refuse }),
    tracker({ start: () => new Promise(() => {}) }),
  ];
  const hub = trackerHub({
    missing: refuse,
    dead: dead.load,
    silent: silent.load,
    failing: failing.load,
    slow: slow.load,
    first: first.load,
  });
  send(hub, 0, 50);
  expect(first.eventNumbers, 'the press comes first').toEqual([]);
  await vi.waitFor(() => expect(first.eventNumbers).toHaveLength(50));
  send(hub, 50, 60);
  await vi.waitFor(() => expect(slow.eventNumbers).toHaveLength(60));
  for (const { eventNumbers } of [first, slow, failing]) expect(eventNumbers).toEqual(numbers(0, 60));
  expect([...dead.eventNumbers, ...silent.eventNumbers]).toEqual([]);
});

test('a tracker that fails to start is started again with the next event, and misses none', async () => {
  let failures = 2;
  const shaky = tracker({ start: async () => (failures-- > 0 ? refuse() : undefined) });
  const hub = trackerHub({ shaky: shaky.load });
  for (const number of [0, 1, 2]) {
    expect(shaky.eventNumbers).toEqual([]);
    await send(hub, number, number + 1)[0];
  }
  await vi.waitFor(() => expect(shaky.eventNumbers).toEqual([0, 1, 2]));
});

test('the last event of a visit is also delivered once the tracker can start', async () => {
  vi.useFakeTimers();
  let isDown = true;
  const shaky = tracker({ start: async () => (isDown ? refuse() : undefined) });
  const request = send(trackerHub({ shaky: shaky.load }), 0, 1)[0];
  await vi.advanceTimersByTimeAsync(1000);
  await request;
  isDown = false;
  expect(shaky.eventNumbers).toEqual([]);
  await vi.advanceTimersByTimeAsync(5000);
  expect(shaky.eventNumbers).toEqual([0]);
  vi.useRealTimers();
});

test('a tracker that starts late gets the newest 200 events, and callers do not wait for it', async () => {
  vi.useFakeTimers();
  let begin = () => {};
  const late = tracker({ start: () => new Promise((resolve) => (begin = resolve)) });
  const hub = trackerHub({ late: late.load });
  const requests = Promise.all(send(hub, 0, 250));
  await vi.advanceTimersByTimeAsync(1100);
  await requests;
  expect(late.eventNumbers).toEqual([]);
  begin();
  await vi.advanceTimersByTimeAsync(1);
  expect(late.eventNumbers).toEqual(numbers(50, 250));
  vi.useRealTimers();
});

test('a caller that ends the app can wait until the trackers have its event', async () => {
  const quick = tracker({ track: () => new Promise(() => {}) });
  const hub = trackerHub({ quick: quick.load });
  await send(hub, 0, 1)[0];
  expect(quick.eventNumbers).toEqual([0]);
});

test('an event sent while the app goes to the background does not wait for a timer', async () => {
  const quick = tracker();
  const hub = trackerHub({ quick: quick.load });
  await send(hub, 0, 1)[0];
  vi.useFakeTimers();
  vi.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  send(hub, 1, 2);
  for (let step = 0; step < 10; step += 1) await Promise.resolve();
  expect(quick.eventNumbers).toEqual([0, 1]);
  vi.restoreAllMocks();
  vi.useRealTimers();
});
