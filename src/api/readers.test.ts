import { expect, test } from 'vitest';
import { startStore } from '@/testing/render';
import { type RequestOptions, sendThrough } from './ApiClient';
import { ApiClientError } from './ApiClientError';
import { CommerceClient } from './CommerceClient';
import { classifyFailure, isFinalRefusal } from './classifyFailure';
import { isRefused } from './isRefused';
import { backEndReason } from './messageForShopper';
import { readPageFacts } from './readPageFacts';

const areas = [{ name: 'Marina' }];
const FAILS = 'fails';

test.each<[string, RequestOptions, () => Response, unknown]>([
  ['a bare list', { expects: 'list' }, () => Response.json(areas), areas],
  ['a list in a record', { expects: 'list' }, () => Response.json({ sorts: [], areas }), areas],
  ['no list', { expects: 'list' }, () => Response.json({ areas: null }), FAILS],
  ['no list, where there may be none', { expects: 'list', mayBeNone: true }, () => Response.json({}), []],
  ['status 404', {}, () => Response.json({}, { status: 404 }), FAILS],
  ['status 404, where there may be none', { mayBeNone: true }, () => Response.json({}, { status: 404 }), {}],
  [
    'status 400 for a missing thing, where there may be none',
    { mayBeNone: true },
    () => Response.json({ errors: [{ type: 'UnknownIdentifierError' }] }, { status: 400 }),
    {},
  ],
  ['an empty text for what it expects', { expects: ['id'] }, () => Response.json({ id: '' }), FAILS],
  ['null, where there may be none', { mayBeNone: true }, () => Response.json(null), {}],
  ['nothing, where there may be none', { mayBeNone: true }, () => new Response(''), {}],
  [
    'a refusal, where there may be none',
    { expects: 'list', mayBeNone: true },
    () => Response.json({ success: false }),
    FAILS,
  ],
])('a GET is answered with %s', async (_, options, respond, body) => {
  startStore();
  await CommerceClient.get('v2/zentoae/en/concepts');
  sendThrough(async () => respond());
  expect(await CommerceClient.get('v2/zentoae/en/areas', {}, options).catch(() => FAILS)).toEqual(body);
});

test.each([
  [{ success: false, message: 'voucher.not.found' }],
  [{ status: 'FAILED', message: 'voucher.not.found' }],
  [{ errorCode: 'voucher.not.found' }],
  [{ error: { message: 'voucher.not.found' } }],
  [{ errors: [{ type: 'VoucherError', message: 'voucher.not.found' }] }],
])('a change that is answered with %o fails as after an error status, with the reason', async (response) => {
  startStore();
  await CommerceClient.get('v2/zentoae/en/concepts');
  sendThrough(async () => Response.json(response));
  const refusal = await CommerceClient.post('v2/zentoae/en/areas').catch((error) => error);
  expect([isFinalRefusal(refusal), backEndReason(refusal)]).toEqual([true, 'voucher.not.found']);
});

test.each([
  [{ success: true }, false],
  [{ success: 'false', status: 'OK' }, true],
  [{ status: 'FAILURE' }, true],
  [{ errors: [{ message: 'too late' }] }, true],
  [{ errorCode: 'too.late' }, true],
  [{ error: null, id: '7' }, false],
  [{ id: '7', status: 'REQUESTED' }, false],
  [{ status: 200 }, false],
  [{ status: 409, message: 'too late' }, true],
  [{}, false],
  ['', false],
])('the response %o to a change refuses it: %s', (response, isRefusal) => {
  expect(isRefused(response)).toBe(isRefusal);
});

test.each([
  [400, 'refused'],
  [429, 'temporary'],
  [undefined, 'temporary'],
  [500, 'faulted'],
  [502, 'unanswered'],
  [0, 'unanswered'],
])('a change whose call failed with status %s counts as %s', (statusCode, failure) => {
  expect(classifyFailure(new ApiClientError('', { statusCode }))).toBe(failure);
});

test.each([
  [
    { content: [], number: 0, totalElements: 45, last: false },
    { number: 0, total: 45 },
  ],
  [{ pagination: { currentPage: '2', totalResults: 45 } }, { number: 2, total: 45 }],
  [
    { page: 1, last: true },
    { number: 1, isLast: true },
  ],
  [[], {}],
])('the page %o says of itself: %o', (response, facts) => {
  expect(readPageFacts(response)).toEqual(facts);
});
