import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { rootSwitch, type SwitchStackTo } from '@/navigation/broadleaf/rootSwitch';
import { NavigationService } from '@/navigation/NavigationService';
import { getKitCalls } from '@/testing/kits';
import { startStore } from '@/testing/render';
import { Logger } from '@/utils/Logger';
import { RootNavigator } from '../RootNavigator';

vi.mock('../LazyScreen', () => ({
  loadMissingCode: () => undefined,
  LazyScreen: (props: { screen: string }) => <Text>{props.screen}</Text>,
}));

const { getCurrentScreen } = NavigationService;
const change: SwitchStackTo = (...to) => act(async () => rootSwitch.current?.(...to));

beforeEach(async () => {
  await I18nService.init();
  render(
    <Provider store={startStore()}>
      <RootNavigator direction="ltr" />
    </Provider>,
  );
});

test('switching to another stack closes all screens and opens the given one', async () => {
  expect(getCurrentScreen()).toBe('splash');
  await change('onBoarding');
  expect(getCurrentScreen()).toBe('countryLanguage');
  await change('onBoarding', 'notifyMe');
  expect(getCurrentScreen()).toBe('notifyMe');
  // Both stacks have this screen: it must close at the switch.
  await act(async () => NavigationService.navigationToScreen('addressList'));
  await change('app');
  expect(getCurrentScreen()).toBe('home');
  await change('onBoarding');
  expect(getCurrentScreen()).toBe('countryLanguage');
});

test('an unknown stack name changes nothing', async () => {
  const warn = vi.spyOn(Logger, 'warn');
  await change('app');
  await change('Nowhere' as never);
  expect(getCurrentScreen()).toBe('home');
  expect(warn).toHaveBeenCalledWith('"Nowhere" stack does not exist');
});

test('screens are recorded only after the onboarding, and only if product analytics is on', async () => {
  const recordingCalls = () => getKitCalls('ProductAnalytics').map(({ operation }) => operation);
  const isOn = vi.spyOn(ConfigHelper, 'isPostHogModuleEnabled').mockReturnValue(false);
  await change('app');
  isOn.mockReturnValue(true);
  await change('onBoarding');
  expect(recordingCalls()).toEqual([]);
  await change('app');
  await vi.waitFor(() => expect(recordingCalls()).toContain('startCapture'));
  await change('onBoarding');
  await vi.waitFor(() => expect(recordingCalls().at(-1)).toBe('stopCapture'));
});
