/*
 * Checks the waiting times and the silent cases of the hook that handles the survey page's
 * reports. Fake timers stand in for the clock, and a spy on the alert shows what the shopper would
 * see.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { useSurveyReports } from './useSurveyReports';

const alert = vi.spyOn(AlertHelper, 'showAlert');

beforeEach(async () => {
  await I18nService.init();
  alert.mockReset();
  vi.useFakeTimers();
});
afterEach(() => vi.useRealTimers());

const pass = (ms: number) => act(() => vi.advanceTimersByTime(ms));

function listen() {
  const close = vi.fn();
  const { result, unmount } = renderHook(() => useSurveyReports(close));
  const tell = (type: string, isSuccessPage: boolean) =>
    act(() => result.current.handleReport({ type, isSuccessPage }));
  return { close, result, unmount, tell };
}

test('several success messages show one thank-you and close one screen', () => {
  const { close, tell } = listen();
  tell('HTML_RECEIVED', true);
  // After 300 ms the first wait of 1000 ms is still running, so the second success restarts it and
  // the thanks come at 1300 ms. The third success comes later and is stopped by the hook's own
  // flag.
  pass(300);
  tell('HTML_RECEIVED', true);
  pass(1000);
  tell('HTML_RECEIVED', true);
  pass(1000);
  expect(alert).toHaveBeenCalledTimes(1);
  alert.mock.calls[0][2]?.onPress?.();
  expect(close).toHaveBeenCalledTimes(1);
});

test('the script runs again once a changing page has settled, but not on the last page', () => {
  const { result, tell } = listen();
  // The updates come at 0 to 200 ms and each restarts the wait of 200 ms, so the script's round
  // goes up once, at 400 ms.
  for (let time = 0; time < 5; time += 1) {
    tell('PAGE_UPDATED', false);
    pass(50);
  }
  pass(200);
  tell('PAGE_UPDATED', true);
  pass(500);
  expect(result.current.scriptRound).toBe(1);
});

test('a lost form shows a message at once; unknown messages and a closed screen show none', () => {
  const { result, tell, unmount } = listen();
  act(() => result.current.handleReport('not a record'));
  expect(alert).not.toHaveBeenCalled();
  tell('FETCH_ERROR', false);
  expect(alert).toHaveBeenCalledTimes(1);
  tell('HTML_RECEIVED', true);
  // Unmounting clears the timer that the success has just started.
  unmount();
  pass(2000);
  expect(alert).toHaveBeenCalledTimes(1);
});
