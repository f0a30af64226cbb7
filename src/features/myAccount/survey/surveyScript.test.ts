/*
 * Runs the survey's script in the test's own window and collects what it posts to the app. The
 * tests cover the end of a survey and requests that fail, through fetch and through
 * XMLHttpRequest.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { surveyScript } from './surveyScript';

const send = vi.fn<typeof fetch>();
/**
 * The script wraps this method at each fresh start. Putting the original back before each test
 * keeps wrappers from piling up, which would report one lost request several times.
 */
const { open } = XMLHttpRequest.prototype;
let messages: { type: string; isSuccessPage: boolean }[];

beforeEach(() => {
  messages = [];
  const postMessage = (text: string) => messages.push(JSON.parse(text));
  // The flag must be cleared, or the script would stop after its first message. The fake fetch
  // must be in place before the script runs, because the script wraps what it finds.
  Object.assign(window, { isWatchedByApp: false, fetch: send, ReactNativeWebView: { postMessage } });
  XMLHttpRequest.prototype.open = open;
  history.pushState({}, '', '/survey');
  document.body.innerHTML = '<form></form>';
  // As a web view runs it.
  new Function(surveyScript)();
});

function thanks(): HTMLElement {
  const text = document.createElement('p');
  text.dataset.success = '';
  return text;
}

test.each([
  ['on another address', () => history.pushState({}, '', '/survey/thank-you')],
  ['in place of its form', () => void document.body.firstElementChild?.replaceWith(thanks())],
])('a survey that says thank you %s has ended', async (_, thank) => {
  const end = { type: 'HTML_RECEIVED', isSuccessPage: true };
  expect(messages).not.toContainEqual(end);
  // A new address changes no node, so the text appended next is what wakes the script's observer.
  thank();
  document.body.append('Thank you');
  await vi.waitFor(() => expect(messages).toContainEqual(end));
});

test.each([
  ['a lost form', { method: 'post' }, 2],
  ['a lost picture', undefined, 0],
  ['a lost picture requested without options', null as never, 0],
])('whether the app is told of %s', async (_, options, times) => {
  // One request is answered with 500 and the next one is rejected, so a lost form counts twice.
  send.mockResolvedValueOnce(new Response('', { status: 500 }));
  expect(await window.fetch('/survey', options)).toMatchObject({ status: 500 });
  send.mockRejectedValueOnce(new TypeError('offline'));
  await expect(window.fetch('/survey', options)).rejects.toThrow('offline');
  expect(messages.filter(({ type }) => type === 'FETCH_ERROR')).toHaveLength(times);
});

test.each([
  ['POST', 1],
  ['GET', 0],
])('a %s that is lost without fetch counts, too', async (method, times) => {
  const request = new XMLHttpRequest();
  request.open(method, '/survey');
  // The request is never sent, so its status is 0, which is outside 200 to 299 and counts as lost.
  request.dispatchEvent(new Event('loadend'));
  expect(messages.filter(({ type }) => type === 'FETCH_ERROR')).toHaveLength(times);
});
