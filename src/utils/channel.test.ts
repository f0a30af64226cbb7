/*
 * Checks how a channel delivers messages before, during and after listening.
 */
import { expect, test, vi } from 'vitest';
import { channel } from './channel';

test('early messages wait for the first listener, and a failing listener does not affect others', async () => {
  const news = channel<number>('news');
  await news.send(1);
  await news.send(2);
  const failing = vi.fn(() => {
    throw new Error('no');
  });
  // Both waiting messages go to this listener at once and are then dropped, so the second listener
  // starts with 3.
  const end = news.listen(failing);
  const listener = vi.fn();
  news.listen(listener);
  await news.send(3);
  end();
  await news.send(4);
  expect(failing.mock.calls).toEqual([[1], [2], [3]]);
  expect(listener.mock.calls).toEqual([[3], [4]]);
});
