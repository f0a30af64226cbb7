/*
 * Checks how accepted changes of a profile are merged over a record read later, and when they stop
 * counting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { startStore } from '@/testing/render';
import { acceptedFields } from './acceptedFields';

const profile = acceptedFields('profile');
const fromOtherPhone = { firstName: 'Layla', area: 'Deira' };

beforeEach(() => {
  // Changes expire by comparing `Date.now()` with their `until`, so faking the date is enough;
  // timers stay real.
  vi.useFakeTimers({ toFake: ['Date'] });
  startStore();
});

afterEach(() => {
  vi.useRealTimers();
});

test('a change adds to the one before it, and fields without a value take nothing back', () => {
  profile.note({ firstName: 'Leila' });
  profile.note({ firstName: undefined, area: 'Marina' });
  expect(profile.applyTo(fromOtherPhone)).toEqual({ firstName: 'Leila', area: 'Marina' });
});

test('a change from hours ago doesn’t come back with the next one, because another phone may have made a newer one', () => {
  profile.note({ area: 'Marina' });
  expect(profile.applyTo(fromOtherPhone)).toEqual({ firstName: 'Layla', area: 'Marina' });
  // An hour exceeds the 30 seconds that a change counts, so the next note drops the area instead
  // of merging with it.
  vi.setSystemTime(Date.now() + 60 * 60_000);
  profile.note({ firstName: 'Leila' });
  expect(profile.applyTo(fromOtherPhone)).toEqual({ firstName: 'Leila', area: 'Deira' });
});
