/*
 * Checks the comparison with the version that ran last, including a first start, the same version
 * and a downgrade.
 */
import { expect, it, vi } from 'vitest';
import { legacyStore } from '@/platform/AsyncStore';
import { Device } from '@/platform/Device';

it.each([
  [null, false],
  ['1.0.0', true],
  [Device.appVersion, false],
  ['99.0.0', false],
])('if version %j ran last, the app counts as updated: %j', async (last, isUpdated) => {
  // The module keeps its answer until the app ends, so each case imports a fresh copy as a new
  // start would.
  vi.resetModules();
  const { LocalStorage } = await import('@/storage/LocalStorage');
  if (last) await LocalStorage.set('LAST_APP_VERSION', last);
  const { isAppUpdated } = await import('./isAppUpdated');
  // The second call must agree, although the first has already stored the current version.
  expect([await isAppUpdated(), await isAppUpdated()]).toEqual([isUpdated, isUpdated]);
  expect(await LocalStorage.get('LAST_APP_VERSION')).toBe(Device.appVersion);
});

it('an update from an earlier release counts, although that stored no version', async () => {
  await legacyStore.setItem('countrySelectionScreen', 'true');
  vi.resetModules();
  expect(await (await import('./isAppUpdated')).isAppUpdated()).toBe(true);
});
