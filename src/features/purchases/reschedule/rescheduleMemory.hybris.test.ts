import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { phone } from '@/testing/phone';
import { rescheduleMemory } from './rescheduleMemory';

const NOW = Date.parse('2026-03-01T12:00:00Z');
const MINUTE = 60_000;
const KEY = LocalStorageKeys.GDMS_ORDER_RESCHEDULE_INFO;

beforeEach(async () => {
  await phone.begin();
  vi.spyOn(Date, 'now').mockReturnValue(NOW);
});
afterEach(() => vi.restoreAllMocks());

test.each([
  [29, true],
  [30, false],
])('a delivery day changed %i minutes ago is shown as being booked: %s', async (minutes, isInProgress) => {
  await LocalStorage.set(KEY, [['80000001', NOW - minutes * MINUTE]]);
  expect(await rescheduleMemory.isInProgress('80000001')).toBe(isInProgress);
  expect(await rescheduleMemory.isInProgress('80000002')).toBe(false);
});

test('marking an order keeps the marks of others, and an unreadable record counts as empty', async () => {
  await LocalStorage.set(KEY, [['1', 5]]);
  await rescheduleMemory.setStarted('2');
  expect(await LocalStorage.get(KEY)).toEqual([
    ['1', 5],
    ['2', NOW],
  ]);
  await LocalStorage.set(KEY, 'nonsense');
  expect(await rescheduleMemory.isInProgress('1')).toBe(false);
});
