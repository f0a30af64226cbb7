/*
 * Tests when a shopper is invited, with the system's answers mocked and the clock moved by hand.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Device } from '@/platform/Device';
import * as phone from '@/platform/PushPermission';
import { LocalStorage } from '@/storage/LocalStorage';
import { invitingPage, offerNotifications } from './offerNotifications';

const HOUR = 3_600_000;

beforeEach(async () => {
  // Only the date is faked, so promises and timers run as usual while a test jumps by hours.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 3, 12) });
  vi.spyOn(phone, 'canAskForPush').mockResolvedValue(true);
  vi.spyOn(phone, 'wantsReasonForPush').mockResolvedValue(false);
});
afterEach(() => {
  invitingPage.set(undefined);
  vi.useRealTimers();
});

async function isInvited(): Promise<boolean> {
  await offerNotifications('homepage');
  const isOpen = invitingPage.get() === 'homepage';
  // Closed again, because an open invitation would turn down the next offer.
  invitingPage.set(undefined);
  return isOpen;
}

test('a shopper is invited to get messages at most every two days', async () => {
  expect(await isInvited()).toBe(true);
  vi.setSystemTime(Date.now() + 47 * HOUR);
  expect(await isInvited()).toBe(false);
  // 47 + 1 hours make exactly the pause of 48, and at that moment an invitation is allowed again.
  vi.setSystemTime(Date.now() + HOUR);
  expect(await isInvited()).toBe(true);
});

test('a shopper who has refused twice is not invited again', async () => {
  // The system wants a reason once, which is noted, and then no more. The note together with that
  // second answer means two refusals.
  vi.mocked(phone.wantsReasonForPush).mockResolvedValueOnce(true);
  expect(await isInvited()).toBe(true);
  vi.setSystemTime(Date.now() + 72 * HOUR);
  expect(await isInvited()).toBe(false);
});

test.each<[string, () => void]>([
  ['messages come already', () => vi.mocked(phone.canAskForPush).mockResolvedValue(false)],
  ['the phone does not answer', () => vi.mocked(phone.canAskForPush).mockRejectedValue(new Error('gone'))],
  ['the system needs no permission', () => vi.spyOn(Device, 'systemVersion', 'get').mockReturnValue('12')],
])('there is no invitation if %s', async (_, happen) => {
  // Clears the stored date and the noted refusal, so only the case's own condition can prevent the
  // invitation.
  await LocalStorage.reset();
  happen();
  expect(await isInvited()).toBe(false);
});
