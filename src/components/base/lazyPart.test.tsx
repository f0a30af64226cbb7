import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { lazyPart } from './lazyPart';

test('a component whose code fails to load leaves the rest of the screen, and is loaded again', async () => {
  vi.useFakeTimers();
  const load = vi
    .fn()
    .mockRejectedValueOnce(new TypeError('offline'))
    .mockResolvedValue(() => ' and its part');
  const Part = lazyPart(load);
  const { container } = render(
    <Text>
      The screen
      <Part />
    </Text>,
  );
  await act(() => vi.advanceTimersByTimeAsync(100));
  expect(container.textContent).toBe('The screen');
  await act(() => vi.advanceTimersByTimeAsync(3000));
  expect(container.textContent).toBe('The screen and its part');
  vi.useRealTimers();
});
