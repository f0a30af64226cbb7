import { NavigationContext } from '@react-navigation/native';
import { configureStore } from '@reduxjs/toolkit';
import { act, cleanup, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { afterEach, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { encodedAddress } from './encodedAddress';
import { ProductCarouselTimer } from './ProductCarouselTimer';

const NOW = Date.UTC(2026, 0, 1);
const HOUR = 3_600_000;

beforeAll(I18nService.init);
beforeEach(() => {
  vi.useFakeTimers({ now: NOW });
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const digits = () => screen.queryByTestId('countdown')?.textContent?.match(/\d+/g)?.join(':');
const pass = (time: number) => act(() => vi.advanceTimersByTime(time));

test('counts down while the sale lasts and reports its end once', () => {
  const end = vi.fn();
  const timer = { showTimer: true, timerStartTime: NOW + 1000, timerEndTime: NOW + 25 * HOUR };
  render(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <ProductCarouselTimer timer={timer} triggerHideRailCallback={end} />
    </Provider>,
  );
  expect(digits()).toBeUndefined();
  pass(1000);
  expect(digits()).toBe('01:00:59:59');
  pass(25 * HOUR - 2000);
  expect(digits()).toBe('00:00:00:01');
  expect(end).not.toHaveBeenCalled();
  pass(10_000);
  expect(digits()).toBeUndefined();
  expect(end).toHaveBeenCalledTimes(1);
});

test('pauses behind another screen, and on return reports once that the sale has ended', () => {
  const listeners: Record<string, () => void> = {};
  const navigation = {
    isFocused: () => true,
    addListener(event: string, listener: () => void) {
      listeners[event] = listener;
      return () => {};
    },
  };
  const go = (event: 'focus' | 'blur') => act(() => listeners[event]());
  const end = vi.fn();
  render(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <NavigationContext value={navigation as never}>
        <ProductCarouselTimer
          timer={{ showTimer: true, timerEndTime: NOW + HOUR }}
          triggerHideRailCallback={end}
        />
      </NavigationContext>
    </Provider>,
  );
  go('blur');
  expect(vi.getTimerCount()).toBe(0);
  pass(HOUR / 2);
  go('focus');
  expect(digits()).toBe('00:00:30:00');
  go('blur');
  pass(HOUR);
  expect(end).not.toHaveBeenCalled();
  for (const event of ['focus', 'blur', 'focus'] as const) go(event);
  expect(digits()).toBeUndefined();
  expect(end).toHaveBeenCalledTimes(1);
});

test('does not count down while out of sight, but reports the end on time', () => {
  let scroll = (_isVisible: boolean) => {};
  class Observer {
    constructor(watch: (changes: { isIntersecting: boolean }[]) => void) {
      scroll = (isIntersecting) => act(() => watch([{ isIntersecting }]));
    }
    observe() {}
    disconnect() {}
  }
  vi.stubGlobal('IntersectionObserver', Observer);
  const end = vi.fn();
  render(
    <Provider store={configureStore({ reducer: () => ({}) })}>
      <ProductCarouselTimer
        timer={{ showTimer: true, timerEndTime: NOW + 2 * HOUR }}
        triggerHideRailCallback={end}
      />
    </Provider>,
  );
  scroll(false);
  pass(HOUR / 2);
  expect(digits()).toBe('00:02:00:00');
  scroll(true);
  expect(digits()).toBe('00:01:30:00');
  scroll(false);
  pass(1.5 * HOUR - 1);
  expect(end).not.toHaveBeenCalled();
  pass(1);
  expect(end).toHaveBeenCalledTimes(1);
  vi.unstubAllGlobals();
});

test.each([
  ['https://v.test/a b.mp4?x=1&y=2', 'https://v.test/a%20b.mp4?x=1&y=2'],
  ['https://v.test/a%20b.mp4', 'https://v.test/a%20b.mp4'],
  ['https://v.test/عيد%20.mp4', 'https://v.test/%D8%B9%D9%8A%D8%AF%20.mp4'],
])('the video address %s is encoded only once: %s', (address, encoded) => {
  expect(encodedAddress(address)).toBe(encoded);
});
