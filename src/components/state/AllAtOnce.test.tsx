import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { afterEach, expect, test, vi } from 'vitest';
import { NavigationService } from '@/navigation/NavigationService';
import { renderScreen } from '@/testing/render';
import { AllAtOnce, LoadingPart } from './AllAtOnce';

const Page = () => (
  <AllAtOnce>
    <LoadingPart />
    <Text>menu</Text>
  </AllAtOnce>
);
const isPlaceholderShown = () => screen.queryByTestId('listSkeleton') !== null;

afterEach(() => {
  vi.useRealTimers();
});

test('a page waits a few seconds for its parts, not counting the time behind another page', async () => {
  await renderScreen(Page, { others: { home: () => null } });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  await act(async () => NavigationService.navigationToScreen('home'));
  await act(async () => vi.advanceTimersByTime(10_000));
  await act(async () => NavigationService.goBack());
  await act(async () => vi.advanceTimersByTime(2000));
  expect(isPlaceholderShown()).toBe(true);
  await act(async () => vi.advanceTimersByTime(2000));
  expect(isPlaceholderShown()).toBe(false);
});
