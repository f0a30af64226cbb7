import { fireEvent } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import './Focus.web';

beforeEach(() => {
  vi.useFakeTimers();
});

const AT = { clientX: 10, clientY: 10 };

/** The elements of the mouseup and the click event. */
test.each([
  ['counts once', (picture: Element) => [picture, picture], AT, 1],
  ['counts when the page has moved under the mouse', () => [document.body, document.body], AT, 1],
  ['counts when its picture was replaced, and the browser sends no click', () => [document.body], AT, 1],
  ['is cancelled by moving the mouse away', () => [document.body, document.body], { ...AT, clientY: 90 }, 0],
] as const)('a press on a control %s', (_, under, place, count) => {
  document.body.innerHTML = '<div role="radio" tabindex="-1"><img alt=""></div>';
  const press = vi.fn();
  document.querySelector('div')!.addEventListener('click', press);
  const picture = document.querySelector('img')!;
  fireEvent.mouseDown(picture, AT);
  const [up, clicked] = under(picture);
  fireEvent.mouseUp(up, place);
  if (clicked) fireEvent.click(clicked);
  vi.runAllTimers();
  expect(press).toHaveBeenCalledTimes(count);
});

test('a click that the page has stopped is not repeated', () => {
  document.body.innerHTML = '<button type="button" tabindex="0"></button>';
  const press = vi.fn();
  const button = document.querySelector('button')!;
  button.addEventListener('click', press);
  document.addEventListener('click', (event) => event.stopPropagation(), { capture: true, once: true });
  fireEvent.mouseDown(button, AT);
  fireEvent.mouseUp(button, AT);
  fireEvent.click(button);
  vi.runAllTimers();
  expect(press).not.toHaveBeenCalled();
});
