import { render } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { ToastHost } from '@/components/notice/ToastHost';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { I18nService } from '@/i18n/I18nService';
import { AppProcess } from '@/platform/AppProcess';
import { LocalStorage } from '@/storage/LocalStorage';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { AppStateService } from './AppStateService';
import { BackExitHandler } from './hybris/BackExitHandler';
import { beginFirstVisit } from './stateSteps.hybris';

beforeEach(() => {
  vi.restoreAllMocks();
  vi.useFakeTimers();
});

test('a visit is reported once, from the return to the leaving, whatever fails beside it', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await renderScreen(() => null);
  const report = vi.spyOn(AnalyticsServiceHelper, 'trackAppVisitDuration');
  const looksWhetherOpen = () => sandbox.shared.requests.filter(({ path }) => path.includes('/ver/'));

  AppStateService.appState = 'background';
  await AppStateService.onHandleAppStateChange('active');
  vi.setSystemTime(Date.now() + 65_000);
  // iOS leaves the app in two steps.
  await AppStateService.onHandleAppStateChange('inactive');
  await AppStateService.onHandleAppStateChange('background');
  expect(report.mock.calls).toEqual([['00h 01m 05s', null]]);

  vi.spyOn(LocalStorage, 'set').mockRejectedValueOnce(new Error('full'));
  await AppStateService.onHandleAppStateChange('active');
  expect([AppStateService.appState, AppStateService.isAppActive]).toEqual(['active', true]);
  expect(looksWhetherOpen()).toHaveLength(2);
});

test('the start of the app begins a visit, whose length is reported at the first leaving', async () => {
  vi.useFakeTimers({ toFake: ['Date'] });
  await renderScreen(() => null);
  const report = vi.spyOn(AnalyticsServiceHelper, 'trackAppVisitDuration');
  AppStateService.appState = 'inactive';
  await beginFirstVisit();
  vi.setSystemTime(Date.now() + 3_605_000);
  await AppStateService.onHandleAppStateChange('background');
  expect(report.mock.calls).toEqual([['01h 00m 05s', null]]);
});

test.each([
  ['2.4 seconds apart leave', 2400, 1],
  ['3 seconds apart do not', 3000, 0],
])('two presses of the back button %s', async (_, pause, exits) => {
  vi.useRealTimers();
  await I18nService.init();
  vi.useFakeTimers();
  render(<ToastHost />);
  const exit = vi.spyOn(AppProcess, 'exit').mockReturnValue();
  BackExitHandler.onBackExit();
  await vi.advanceTimersByTimeAsync(pause);
  BackExitHandler.onBackExit();
  expect(exit).toHaveBeenCalledTimes(exits);
  await vi.advanceTimersByTimeAsync(3000);
});
