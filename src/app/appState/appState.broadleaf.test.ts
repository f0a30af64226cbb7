import { expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { DeveloperConfig, enableDeveloperOptions } from '@/config/DeveloperConfig';
import { LocalStorage } from '@/storage/LocalStorage';
import { isTrackingInProgress, startPerformanceTracking } from '@/utils/performance/traces';
import { AppStateService } from './AppStateService';

test('recorded performance times are saved when the app is left, at most twice a second', async () => {
  vi.useFakeTimers();
  const write = vi.spyOn(LocalStorage, 'set');
  const leave = () => AppStateService.onHandleAppStateChange('background');
  await leave();
  expect(write).not.toHaveBeenCalled();

  DeveloperConfig.timedPerfData = { homeToPLP: [120] };
  await vi.advanceTimersByTimeAsync(500);
  for (let time = 0; time < 3; time += 1) await leave();
  expect(write).toHaveBeenCalledTimes(1);
  DeveloperConfig.timedPerfData = { homeToPLP: [120, 90] };
  await vi.advanceTimersByTimeAsync(500);
  expect(write.mock.calls).toEqual([
    ['DEV_TIMED_PERF_DATA', '{"homeToPLP":[120]}'],
    ['DEV_TIMED_PERF_DATA', '{"homeToPLP":[120,90]}'],
  ]);

  await vi.advanceTimersByTimeAsync(500);
  AppStateService.appState = 'active';
  await AppStateService.onHandleAppStateChange('inactive');
  expect(write).toHaveBeenCalledTimes(2);
  enableDeveloperOptions(true);
  AppStateService.appState = 'active';
  await AppStateService.onHandleAppStateChange('inactive');
  expect(write).toHaveBeenCalledTimes(3);
  enableDeveloperOptions(false);
});

test.each([true, false])(
  'loading times leave out pauses in the background, if the shop wants that: %s',
  async (isTrackOnlyOnForegroundEnabled) => {
    configuration.change({
      isPerformanceTrackingEnabled: true,
      performancePlatformTracking: { isTrackOnlyOnForegroundEnabled },
    });
    startPerformanceTracking('plpToPdp');
    AppStateService.appState = 'active';
    await AppStateService.onHandleAppStateChange('background');
    expect(isTrackingInProgress('plpToPdp')).toBe(!isTrackOnlyOnForegroundEnabled);
  },
);
