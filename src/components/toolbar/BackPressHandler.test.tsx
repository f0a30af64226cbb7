import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { BackButton } from '@/platform/BackButton';
import { BackPressHandler } from './BackPressHandler';

const press = () => window.dispatchEvent(new PopStateEvent('popstate', { state: null }));

function screenOf() {
  const listeners = new Map<string, () => void>();
  return {
    send: (event: string) => listeners.get(event)?.(),
    addListener: (event: string, listener: () => void) => {
      listeners.set(event, listener);
      return () => listeners.delete(event);
    },
  };
}

test('handles the back button only while its screen is in front, with the latest handler', () => {
  const screen = screenOf();
  const [before, now, below] = [vi.fn(), vi.fn(), vi.fn(() => true)];
  BackButton.subscribe(below);
  const { rerender, unmount } = render(<BackPressHandler navigation={screen} onBack={before} />);
  rerender(<BackPressHandler navigation={screen} onBack={now} />);

  press();
  expect([before, now, below].map(({ mock }) => mock.calls.length)).toEqual([0, 1, 0]);

  screen.send('blur');
  press();
  expect([now, below].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);

  screen.send('focus');
  press();
  expect([now, below].map(({ mock }) => mock.calls.length)).toEqual([2, 1]);

  unmount();
  screen.send('focus');
  press();
  expect([now, below].map(({ mock }) => mock.calls.length)).toEqual([2, 2]);
});

test('without a handler the back press reaches the screen below', () => {
  const below = vi.fn(() => true);
  BackButton.subscribe(below);
  render(<BackPressHandler />);
  press();
  expect(below).toHaveBeenCalledOnce();
});
