import { render } from '@testing-library/react';
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { ToastHost } from '@/components/notice/ToastHost';
import { ConfigHelper } from '@/config/ConfigHelper';
import { configuration } from '@/config/configuration';
import { AnalyticsActionTypes } from '@/features/analytics/state/AnalyticsActions';
import { I18nService } from '@/i18n/I18nService';
import { DeeplinkHandler } from '@/navigation/DeeplinkHandler';
import { NavigationUtils } from '@/navigation/NavigationUtils';
import { AppProcess } from '@/platform/AppProcess';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { startStore } from '@/testing/render';
import { BootUpSystemService } from '../launch/BootUpSystemService';
import { AppStateService } from './AppStateService';
import { BackExitHandler } from './hybris/BackExitHandler';

beforeEach(() => {
  vi.restoreAllMocks();
  vi.useFakeTimers();
});

test('a visit is reported once, from the return to the leaving, whatever fails beside it', async () => {
  const store = startStore();
  const dispatch = vi.spyOn(store, 'dispatch');
  const visits = () =>
    dispatch.mock.calls
      .map(([action]) => action as { type: string; payload?: { type: string; payload: object } })
      .filter(
        ({ type, payload }) => type === AnalyticsActionTypes.TRACK_EVENT && payload?.type === 'visitDuration',
      )
      .map(({ payload }) => payload?.payload);
  vi.spyOn(BootUpSystemService, 'checkStatus').mockResolvedValue();

  AppStateService.appState = 'background';
  await AppStateService.onHandleAppStateChange('active');
  await vi.advanceTimersByTimeAsync(65_000);
  // On iOS the way out has two steps.
  await AppStateService.onHandleAppStateChange('inactive');
  await AppStateService.onHandleAppStateChange('background');
  expect(visits()).toEqual([{ duration: '00h 01m 05s' }]);

  vi.spyOn(LocalStorage, 'set').mockRejectedValueOnce(new Error('full'));
  await AppStateService.onHandleAppStateChange('active');
  expect([AppStateService.appState, AppStateService.isAppActive]).toEqual(['active', true]);
  expect(BootUpSystemService.checkStatus).toHaveBeenCalledTimes(2);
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

describe('a link from outside', () => {
  const links = DeeplinkHandler.getInstance();
  const women = 'https://shop.example/ae/en/department/women?utm=1';
  let open: ReturnType<typeof vi.spyOn>;
  beforeEach(() => {
    links.init();
    vi.spyOn(ConfigHelper, 'getHtmlDomainName').mockReturnValue('https://shop.example/ae/en');
    open = vi.spyOn(NavigationUtils, 'handleDeepLinkPress').mockResolvedValue();
  });

  test('waits for the home screen, and of two the newer one opens', async () => {
    links.handleDeeplinkURL('https://shop.example/ae/en/offers');
    links.handleDeeplinkURL(women, { campaign: 'spring' });
    expect(open).not.toHaveBeenCalled();
    await vi.waitFor(async () =>
      expect(await LocalStorage.get(LocalStorageKeys.defaultDepartment)).toBe('/department/women'),
    );
    links.resolveDeeplinkFromHomeIfAny();
    links.resolveDeeplinkFromHomeIfAny();
    expect(open.mock.calls).toEqual([[women, 'inactive', undefined, { campaign: 'spring' }]]);

    links.handleDeeplinkURL('https://shop.example/ae/ar/offers');
    expect(open).toHaveBeenLastCalledWith(
      'https://shop.example/ae/ar/offers',
      'active',
      undefined,
      undefined,
    );
  });

  test.each([
    ['https://shop.example/sa/en/offers', false],
    ['https://shop.example/AE/EN/offers', true],
    ['https://shop.example/sa/en/login', true],
    ['https://shop.example/sa/en/p/123', true],
    ['https://shop.example/?to=%2Fae%2Fen%2Foffers', true],
    ['', false],
  ])('%s opens here: %s', (url, isOpened) => {
    configuration.change({ isUrlDecodingEnabled: true });
    expect(links.shouldTriggerDeeplink(url)).toBe(isOpened);
  });
});
