import { expect, test } from 'vitest';
import { findGaps } from './findGaps';

const LIST = ['broadleaf', 'GET', '/api/item-lists/lists'] as const;
const items = (item: object) => ({ content: [{ items: [item, item] }] });

test.each([
  ['a listed field', items({ id: '1' }), LIST, []],
  ['a field by any id', items({ attributes: { 7: { contentUrl: '/vase' } } }), LIST, []],
  [
    'another field below it',
    items({ attributes: { 7: { size: 1 } } }),
    LIST,
    ['content[].items[].attributes.7.size'],
  ],
  ['an unknown field', items({ shade: 'red' }), LIST, ['content[].items[].shade']],
  ['a reason of any refusal', { errorCode: 'LIST_FULL' }, LIST, []],
  ['a service without tables', { shade: 'red' }, ['phone', 'GET', '/device'], []],
] as const)('%s', async (_, answer, [service, method, path], fields) => {
  const gaps = await findGaps(Response.json(answer), service, method, path);
  expect(gaps).toEqual(
    fields.map((field) => expect.stringContaining(` lacks ${field} in ${method} ${path}`)),
  );
});

test.each([404, 200])('a call that no table lists, answered with %s', async (status) => {
  const gaps = await findGaps(Response.json({}, { status }), 'broadleaf', 'GET', '/api/new-thing');
  expect(gaps).toEqual([expect.stringContaining('GET /api/new-thing')]);
});
