import { beforeEach, expect, test, vi } from 'vitest';
import { surveyScript } from './surveyScript';

const send = vi.fn<typeof fetch>();
let told: { type: string; isSuccessPage: boolean }[];

beforeEach(() => {
  told = [];
  const postMessage = (text: string) => told.push(JSON.parse(text));
  Object.assign(window, { isWatchedByApp: false, fetch: send, ReactNativeWebView: { postMessage } });
  history.pushState({}, '', '/survey');
  document.body.innerHTML = '<form></form>';
  // A web view runs it in the same way.
  new Function(surveyScript)();
});

function thanks(): HTMLElement {
  const text = document.createElement('p');
  text.dataset.success = '';
  return text;
}

test.each([
  ['at another address', () => history.pushState({}, '', '/survey/thank-you')],
  ['in the place of its form', () => void document.body.firstElementChild?.replaceWith(thanks())],
])('a survey that thanks %s has ended', async (_, thank) => {
  const end = { type: 'HTML_RECEIVED', isSuccessPage: true };
  expect(told).not.toContainEqual(end);
  thank();
  document.body.append('Thank you');
  await vi.waitFor(() => expect(told).toContainEqual(end));
});

test.each([
  ['a form', { method: 'post' }, 2],
  ['a picture', undefined, 0],
  ['a picture of a page that names no options', null as never, 0],
])('%s is lost: the shopper hears of what was written', async (_, options, times) => {
  send.mockResolvedValueOnce(new Response('', { status: 500 }));
  expect(await window.fetch('/survey', options)).toMatchObject({ status: 500 });
  send.mockRejectedValueOnce(new TypeError('offline'));
  await expect(window.fetch('/survey', options)).rejects.toThrow('offline');
  expect(told.filter(({ type }) => type === 'FETCH_ERROR')).toHaveLength(times);
});
