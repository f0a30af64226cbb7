/*
 * Checks the ordering of versions and the detection of an update since the last run, which
 * compares a stored version with the device's.
 */
import { expect, it, vi } from 'vitest';
import { Device } from '@/platform/Device';
import { DeviceUtils } from './DeviceUtils';

it.each([
  ['4.9.2', '4.10.0', -1],
  ['4.10', '4.10.0', 0],
  ['5.0.0', '4.99.99', 1],
])('orders version %s against %s', (first, second, order) => {
  // Only the sign matters, as the function returns the raw difference of the first unequal parts.
  expect(Math.sign(DeviceUtils.versionCompare(first, second))).toBe(order);
});

it.each([
  [null, false],
  ['1.0.0', true],
  [Device.appVersion, false],
  ['99.0.0', false],
])('after a run of version %j the app is updated: %j', async (last, isUpdated) => {
  // DeviceUtils keeps its answer for the life of the module, so each row needs a fresh copy.
  // Storage is imported after the reset, so that both use the same instance.
  vi.resetModules();
  const { LocalStorage } = await import('@/storage/LocalStorage');
  if (last) await LocalStorage.set('LAST_APP_VERSION', last);
  const { DeviceUtils: run } = await import('./DeviceUtils');
  // The second call must repeat the first answer although the stored version is already the new
  // one.
  expect([await run.isAppUpdated(), await run.isAppUpdated()]).toEqual([isUpdated, isUpdated]);
  expect(await LocalStorage.get('LAST_APP_VERSION')).toBe(Device.appVersion);
});
