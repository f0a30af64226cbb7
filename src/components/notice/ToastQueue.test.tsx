import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { LEAVING, Toast } from './Toast';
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
const toastTexts = () => screen.queryAllByTestId('toast').map((toast) => toast.textContent);

test('toasts come one after another, each for its own time', () => {
  render(<ToastHost />);
  act(() => {
    ToastQueue.show('first', 1000);
    ToastQueue.show('until pressed', 0);
    ToastQueue.show('third', 500);
  });
  expect(toastTexts()).toEqual(['first']);
  pass(999);
  expect(toastTexts()).toEqual(['first']);

  pass(1 + LEAVING);
  expect(toastTexts()).toEqual(['until pressed']);
  pass(60_000);
  expect(toastTexts()).toEqual(['until pressed']);

  fireEvent.click(screen.getByTestId('toast'));
  pass(LEAVING);
  expect(toastTexts()).toEqual(['third']);
  pass(500 + LEAVING);
  expect(toastTexts()).toEqual([]);
});

test('a toast that cannot be shown does not delay the next', () => {
  ToastQueue.show('before any screen');
  render(<ToastHost />);
  act(() => ToastQueue.show('heard', 1000));
  expect(toastTexts()).toEqual(['heard']);
  pass(1000 + LEAVING);
});

test('a repeated message is shown once, and its time starts again', () => {
  render(<ToastHost />);
  const say = (message: string) => act(() => void Toast.show(message, { duration: 1000 }));
  say('again');
  say('other');
  pass(900);
  say('again');
  expect(toastTexts()).toEqual(['other', 'again']);
  pass(900);
  expect(toastTexts()).toEqual(['again']);
  pass(100 + LEAVING);
  expect(toastTexts()).toEqual([]);
});

test('notices that have only a title don’t replace each other', () => {
  render(<ToastHost />);
  act(() => {
    Toast.show('', { title: 'basket merged' });
    Toast.show('', { title: 'only few left' });
  });
  expect(toastTexts()).toEqual(['basket merged', 'only few left']);
});
