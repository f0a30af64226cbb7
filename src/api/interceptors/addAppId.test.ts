/*
 * Sends calls through the real client with the transport replaced, and counts the word appId in
 * URL and body together. A call that names it in both places fails, and so does one that names it
 * nowhere.
 */
import { expect, test } from 'vitest';
import { startStore } from '@/testing/render';
import { sendThrough } from '../ApiClient';
import { CommerceClient } from '../CommerceClient';

const SHOPPER = 'v2/zentoae/en/users/current';

test.each([
  ['a query without fields', () => CommerceClient.get(SHOPPER)],
  ['a query with others', () => CommerceClient.get(SHOPPER, { fields: 'FULL' })],
  ['a query that has it', () => CommerceClient.get(SHOPPER, { appId: 'ANDROID' })],
  ['a form that has it', () => CommerceClient.post(`${SHOPPER}/carts`, { appId: 'ANDROID' })],
  ['a JSON body without it', () => CommerceClient.post(`${SHOPPER}/orders`, { guid: '1' })],
])('the Hybris back end is told the app once: %s', async (_, call) => {
  startStore();
  let requestText = '';
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    // The id may travel in the query or in the body, so both are joined before counting.
    requestText = request.url + (await request.text());
    return Response.json({});
  });
  await call();
  expect(requestText.match(/appId/g)).toHaveLength(1);
});
