/*
 * Checks how the hook answers the survey page's messages: when it thanks the shopper, when it asks
 * for the script to run again and when it stays silent. Fake timers let each test decide how much
 * time lies between messages.
 */
import { act, renderHook } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { useSurveyNews } from './useSurveyNews';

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
  const { result, unmount } = renderHook(() => useSurveyNews(close));
  const tell = (type: string, isSuccessPage: boolean) =>
    act(() => result.current.hear({ type, isSuccessPage }));
  return { close, result, unmount, tell };
}

test('a burst of successes thanks once and closes one screen', () => {
  const { close, tell } = listen();
  tell('HTML_RECEIVED', true);
  pass(300);
  tell('HTML_RECEIVED', true);
  pass(1000);
  tell('HTML_RECEIVED', true);
  pass(1000);
  expect(alert).toHaveBeenCalledTimes(1);
  // The alert's third argument is its button. Only pressing it closes the screen, and three
  // successes must not close more than one.
  alert.mock.calls[0][2]?.onPress?.();
  expect(close).toHaveBeenCalledTimes(1);
});

test('the script runs anew once a changing page has settled, and never on the last page', () => {
  const { result, tell } = listen();
  // Five changes, 50 ms apart, may add only one round once the page is quiet. The later change on
  // a success page must add none.
  for (let time = 0; time < 5; time += 1) {
    tell('PAGE_UPDATED', false);
    pass(50);
  }
  pass(200);
  tell('PAGE_UPDATED', true);
  pass(500);
  expect(result.current.round).toBe(1);
});

test('a lost form says so at once; noise says nothing; a closed screen is left alone', () => {
  const { result, tell, unmount } = listen();
  act(() => result.current.hear('not a record'));
  expect(alert).not.toHaveBeenCalled();
  tell('FETCH_ERROR', false);
  expect(alert).toHaveBeenCalledTimes(1);
  tell('HTML_RECEIVED', true);
  // The screen closes while the thanks may still be waiting, so 2000 ms later the failure must
  // still be the only alert.
  unmount();
  pass(2000);
  expect(alert).toHaveBeenCalledTimes(1);
});
