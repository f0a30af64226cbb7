/*
 * Checks when the placeholder of Image comes and goes, by firing the load and error events of the
 * picture by hand. A failure ends the waiting just as a success does; a new address or a restored
 * connection starts it again.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { reconnect } from '@/testing/reconnect';
import { Image } from './Image';

/**
 * Looked up anew at each call, because the element may be replaced in between.
 */
const picture = () => screen.getByTestId('picture') as HTMLImageElement;
/** Only the picture remains in the frame once everything has loaded. */
const isWaiting = () => screen.getByTestId('img').children.length > 1;

test('after a failed picture, one with a new address is loaded', () => {
  const { rerender } = render(<Image uri="https://pictures.test/gone.jpg" testID="picture" />);
  expect(isWaiting()).toBe(true);
  fireEvent.error(picture());
  expect(isWaiting()).toBe(false);

  // The same component gets the new address, so the finished state of the first picture must not
  // carry over.
  rerender(<Image uri="https://pictures.test/there.jpg" testID="picture" />);
  expect(isWaiting()).toBe(true);
  expect(picture().src).toBe('https://pictures.test/there.jpg');
  fireEvent.load(picture());
  expect(isWaiting()).toBe(false);
  expect(picture().style.visibility).not.toBe('hidden');
});

test('a picture that failed is loaded again once the connection is back', () => {
  render(<Image uri="https://pictures.test/shirt.jpg" testID="picture" />);
  const failed = picture();
  fireEvent.error(failed);
  act(reconnect);
  // The retry has to use a new element: the failed one is no longer in its place.
  expect([isWaiting(), picture() === failed]).toEqual([true, false]);
  fireEvent.load(picture());
  expect(isWaiting()).toBe(false);
  expect(picture().style.visibility).not.toBe('hidden');
});
