import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { versionFile } from '@/config/versionFile';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { onDeepLinkPress } from './deepLinks';
import { NavigationService } from './NavigationService';
import { RouteNames } from './RouteNames';

const opened = vi.fn();

beforeEach(async () => {
  vi.useFakeTimers();
  opened.mockReset();
  vi.spyOn(NavigationService, 'surroundings').mockReturnValue([[RouteNames.appStack]]);
  vi.spyOn(NavigationService, 'navigationToScreenByStackAction').mockImplementation(opened);
  await LocalStorage.set(LocalStorageKeys.CountrySelectionScreen, true);
});
afterEach(() => {
  versionFile.use(undefined);
  vi.useRealTimers();
});

const closeShop = () => versionFile.use({ isMaintenance: { ios: true, android: true } });

test.each([
  ['opens', () => {}, '/offers', 1],
  [
    'is dropped before the country is chosen',
    () => LocalStorage.remove('countrySelectionScreen'),
    '/offers',
    0,
  ],
  ['is dropped after a failed start', () => LocalStorage.set('GLOBAL_CONFIG_ERROR', true), '/offers', 0],
  ['is dropped when it ends a sign-in', () => {}, 'fb123://authorize?code=1', 0],
  ['is dropped while the shop is closed, in the root that asks', closeShop, '/offers', isHybris ? 0 : 1],
])('a link %s', async (_, prepare, url, times) => {
  await prepare();
  await onDeepLinkPress(url, 'active');
  expect(opened).toHaveBeenCalledTimes(times);
});

test('a link that comes before the tabs waits for them', async () => {
  vi.spyOn(NavigationService, 'surroundings').mockReturnValue([]);
  const done = onDeepLinkPress('/offers', 'active');
  await vi.advanceTimersByTimeAsync(1999);
  expect(opened).not.toHaveBeenCalled();
  await vi.advanceTimersByTimeAsync(1);
  await done;
  expect(opened).toHaveBeenCalledTimes(1);
});
