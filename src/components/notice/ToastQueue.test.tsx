import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LEAVING } from './Toast';
import { ToastHost } from './ToastHost';
import { ToastQueue } from './ToastQueue';

beforeEach(() => {
  vi.useFakeTimers();
});
afterEach(() => {
  cleanup();
  vi.useRealTimers();
});

const pass = (time: number) => act(() => vi.advanceTimersByTime(time));
const shown = () => screen.queryAllByTestId('toast').map((toast) => toast.textContent);

test('toasts come one after another, each for its own time', () => {
  render(<ToastHost />);
  act(() => {
    ToastQueue.show('first', 1000);
    ToastQueue.show('until pressed', 0);
    ToastQueue.show('third', 500);
  });
  expect(shown()).toEqual(['first']);
  pass(999);
  expect(shown()).toEqual(['first']);

  pass(1 + LEAVING);
  expect(shown()).toEqual(['until pressed']);
  pass(60_000);
  expect(shown()).toEqual(['until pressed']);

  fireEvent.click(screen.getByTestId('toast'));
  pass(LEAVING);
  expect(shown()).toEqual(['third']);
  pass(500 + LEAVING);
  expect(shown()).toEqual([]);
});

test('one that cannot be shown does not hold up the next', () => {
  ToastQueue.show('before any screen');
  render(<ToastHost />);
  act(() => ToastQueue.show('heard', 1000));
  expect(shown()).toEqual(['heard']);
});
