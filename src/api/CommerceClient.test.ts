/*
 * Runs CommerceClient against a fake fetch function and checks what callers get: shopper texts for
 * refusals, cleaned bodies for successes, and errors for unusable answers. Each test installs its
 * fake through sendThrough, whose setting is shared by all clients and lasts until the next one
 * replaces it. The real interceptor, store and translations take part, so the setup before each
 * test must finish first.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { ar } from '@/config/presets/errorMessages/ar';
import { en } from '@/config/presets/errorMessages/en';
import { I18nService } from '@/i18n/I18nService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { startStore } from '@/testing/render';
import { sendThrough } from './ApiClient';
import { apiErrorMessage } from './apiErrorMessage';
import { CommerceClient } from './CommerceClient';
import { isUnanswered } from './classifyFailure';
import { NetworkActions } from './networkState';

/**
 * The fakes ignore the address, so this one path serves GET and POST tests alike.
 */
const CONCEPTS = 'v2/zentoae/en/concepts';

// The order matters: the sign-in feature fills signInSession when the store starts, and the first
// call needs that session for its token.
beforeEach(async () => {
  await I18nService.init();
  startStore();
  // Gets the guest's token first, so that a test's response goes to its own call.
  await CommerceClient.get(CONCEPTS);
});

const answer = (response: Response) => {
  // Hands out a clone each time, because a response body can be read only once and a test may send
  // several calls.
  const fetch = vi.fn(async (_input: RequestInfo | URL, _init?: RequestInit) => response.clone());
  sendThrough(fetch);
  return fetch;
};
const refusal = (status: number, ...errors: object[]) => Response.json({ errors }, { status });

const oops = 'Something went wrong.';

test.each([
  ['a known code', 400, { message: 'DuplicateUidError' }, en.DuplicateUidError],
  ['an unknown code', 400, { message: 'Come back at noon' }, 'Come back at noon'],
  ['no message', 400, { type: 'CartError' }, oops],
  ['a technical type', 400, { type: 'NullPointerError', message: 'at line 12' }, oops],
  [
    'a technical type and another status',
    409,
    { type: 'NullPointerError', message: 'at line 12' },
    'at line 12',
  ],
])('an error with %s is explained to the shopper', async (_, status, error, message) => {
  // The second entry proves that the first alone decides the text, while the details keep both.
  answer(refusal(status, error, { message: 'second' }));
  await expect(CommerceClient.get(CONCEPTS)).rejects.toMatchObject({
    message,
    details: { statusCode: status, message, errors: [error, { message: 'second' }] },
  });
});

test('every code of the error table has its text in the shopper’s language', async () => {
  const allMessages = () => Object.fromEntries(Object.keys(en).map((code) => [code, apiErrorMessage(code)]));
  // Ends with the name of the phone's system.
  const whole = (texts: typeof en) => ({
    ...texts,
    QRTPlatformException: `${texts.QRTPlatformException}Android`,
  });
  expect(allMessages()).toEqual(whole(en));
  await I18nService.changeLanguage();
  // The codes come from the English table, so this also fails when the Arabic one lacks a code or
  // has an extra one.
  expect(allMessages()).toEqual(whole(ar));
  // Switches back, because other tests here compare with English texts.
  await I18nService.changeLanguage();
});

// A POST expects "nothing" by default, so an empty body becomes {} and plain text passes. Null
// fields and null list items are dropped, but 0 is a value and stays: [null, { size: null, rank: 0
// }] becomes [{ rank: 0 }].
test.each([
  ['no content', new Response(null, { status: 204 }), {}],
  ['an empty body', new Response('', { status: 200 }), {}],
  ['text', new Response('fine', { headers: { 'content-type': 'text/plain' } }), 'fine'],
  [
    'null for missing values',
    Response.json({ rules: null, hits: [null, { size: null, rank: 0 }] }),
    { hits: [{ rank: 0 }] },
  ],
])('a POST accepts a response with %s', async (_, response, body) => {
  answer(response);
  expect(await CommerceClient.post(CONCEPTS)).toEqual(body);
});

// A GET expects a "record" by default, which an empty list or object satisfies. Without a body
// only status 204 counts as an answer; '' or null with status 200 is a failure.
test.each([
  ['a record', Response.json({}), true],
  ['a list', Response.json([]), true],
  ['status 204 without content', new Response(null, { status: 204 }), true],
  ['status 200 without content', new Response('', { status: 200 }), false],
  ['null', Response.json(null), false],
])('a GET needs content or status 204: %s', async (_, response, isAnswer) => {
  answer(response);
  const reading = CommerceClient.get(CONCEPTS);
  await (isAnswer ? expect(reading).resolves.toBeTypeOf('object') : expect(reading).rejects.toBeTruthy());
});

test('an HTML page, such as the sign-in of a public Wi-Fi, counts as a failure', async () => {
  // The status is 200, so only the content type gives the page away, even with a charset behind
  // it.
  answer(new Response('<!doctype html>', { headers: { 'content-type': 'text/html; charset=utf-8' } }));
  await expect(CommerceClient.get(CONCEPTS)).rejects.toMatchObject({ name: 'ApiClientError' });
});

test('an offline phone sends no request, and one that was sent before may have worked', async () => {
  const store = StoreProviderService.getStore();
  const fetch = vi.fn(async () => {
    // The connection breaks while the first call is under way, so the second starts offline.
    store.dispatch(NetworkActions.networkChange({ isConnected: false, type: 'none' }));
    throw new TypeError('Network request failed');
  });
  sendThrough(fetch);
  for (const mayHaveWorked of [true, false]) {
    const error = await CommerceClient.post(CONCEPTS).catch((failure: Error) => failure);
    expect(error).toMatchObject({
      message: 'We’re having trouble connecting. Please check your internet connectivity!',
    });
    // The first failure carries its request config and gets statusCode 0, meaning that the outcome
    // is unknown. The second has no config, so its statusCode is undefined and nothing can have
    // happened.
    expect(isUnanswered(error)).toBe(mayHaveWorked);
  }
  // Two posts, one fetch: the second was stopped before sending.
  expect(fetch).toHaveBeenCalledOnce();
});

test('fields are sent as a form or as JSON, as the endpoint expects', async () => {
  const fetch = answer(Response.json({}));
  const fields = { code: 'A&B', qty: 2, note: 'two words' };
  const sentBody = async () => {
    const [input, init] = fetch.mock.calls.at(-1)!;
    // Request merges both arguments, so header and body can be read however the adapter passed
    // them.
    const request = new Request(input, init);
    return [request.headers.get('content-type'), await request.text()];
  };
  // The ampersand must be escaped as %26, or it would end the field "code" after "A".
  await CommerceClient.post('v2/zentoae/en/users/current/carts/7/entries', fields);
  expect(await sentBody()).toEqual([
    'application/x-www-form-urlencoded',
    'code=A%26B&qty=2&note=two%20words',
  ]);
  // The same fields go out as JSON here, so the path alone makes the difference.
  await CommerceClient.post('v2/zentoae/en/users/current/carts/7/removeentries', fields);
  expect(await sentBody()).toEqual(['application/json', JSON.stringify(fields)]);
});
