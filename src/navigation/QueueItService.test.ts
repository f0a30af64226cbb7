import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { WaitingRoom } from '@/platform/WaitingRoom';
import type { EnqueueResult, WaitingRoomListeners } from '@/platform/WaitingRoomTypes';
import { QueueItService } from './QueueItService';

const run = vi.spyOn(WaitingRoom, 'run');
let room: WaitingRoomListeners;
let end: { resolve: (result: EnqueueResult) => void; reject: (error: Error) => void };

const guard = (pages: string[], isOn = true) =>
  configuration.change({
    shouldShowQueueItVirtualWaitingRoom: isOn,
    queueItPages: { ios: pages, android: pages },
  });

beforeEach(() => {
  vi.useFakeTimers();
  guard(['home', '/sale']);
  run.mockReset().mockImplementation((_, listeners) => {
    room = listeners;
    return new Promise((resolve, reject) => {
      end = { resolve, reject };
    });
  });
});
afterEach(() => vi.useRealTimers());

const enterQueue = (...targets: string[]) => {
  const admitted: string[] = [];
  for (const target of targets) QueueItService.tryEnqueue(target).then(() => admitted.push(target));
  return admitted;
};
const pass = (ms = 0) => vi.advanceTimersByTimeAsync(ms);

test.each<[target: string, pages: string[], isOn: boolean]>([
  ['home', ['home'], false],
  ['/c/women', ['home'], true],
  ['home', [''], true],
  ['', ['home'], true],
])('"%s" opens without the waiting room, with %j guarded (switched on: %s)', async (target, pages, isOn) => {
  guard(pages, isOn);
  await QueueItService.tryEnqueue(target);
  expect(run).not.toHaveBeenCalled();
});

test.each<[how: string, leave: () => void]>([
  ['their turn comes', () => end.resolve({ State: 'Passed', QueueITToken: 'secret' })],
  ['the waiting room fails', () => end.reject(new Error('offline'))],
  ['the waiting room gives an unknown answer', () => end.resolve({ State: 'Whatever' })],
  ['they leave the queue', () => room.onExit()],
])('all waiting pages open together when %s', async (_, leave) => {
  const admitted = enterQueue('home', 'https://shop.example/sale/shoes', 'home');
  await pass();
  room.onOpen();
  // Shoppers who see the queue have no time limit.
  await pass(60 * 60_000);
  expect(admitted).toEqual([]);
  leave();
  await pass();
  expect(admitted).toHaveLength(3);
  expect(run).toHaveBeenCalledOnce();

  const next = enterQueue('home');
  await pass();
  expect(run).toHaveBeenCalledTimes(2);
  end.resolve({ State: 'Passed' });
  await pass();
  expect(next).toHaveLength(1);
});

test('a waiting room that does not answer holds nobody up for more than ten seconds', async () => {
  const admitted = enterQueue('home');
  await pass(9_000);
  expect(admitted).toEqual([]);
  await pass(1_500);
  expect(admitted).toEqual(['home']);
});
