import { expect, test } from 'vitest';
import { createSandbox } from '../../program';

const sandbox = createSandbox();
const line = { pid: '1', sku: '1', quantity: 1, currency: 'AED', value: '10.50' };
const decision = { eventType: 'monetate:decision:DecisionRequest', requestId: 'r1' };
const pageView = { eventType: 'monetate:context:PageView', pageType: 'HOME', path: '/HOME' };
const cart = (change: object) => ({
  eventType: 'monetate:context:Cart',
  cartLines: [{ ...line, ...change }],
});

async function decide(events: object[], change: object = {}) {
  const body = JSON.stringify({
    channel: 'a-5f1c2d3e/d/zento.varnelgroup.example',
    deviceId: 'd',
    events,
    ...change,
  });
  const url = 'http://localhost/svc/monetate/api/engine/v1/decide/varnel';
  const answer = await sandbox.fetch(new Request(url, { method: 'POST', body }));
  return { status: answer.status, body: await answer.json() };
}

test.each<[string, object[], object, number]>([
  ['a question', [decision, pageView, cart({})], {}, 200],
  ['an amount without a fraction', [decision, cart({ value: '10' })], {}, 200],
  ['a third decimal', [decision, cart({ value: '30.299999999999997' })], {}, 400],
  ['an amount as a number', [decision, cart({ value: 10 })], {}, 400],
  ['a page without an address', [decision, { ...pageView, path: undefined }], {}, 400],
  ['a decision without an id', [{ ...decision, requestId: undefined }], {}, 400],
  ['an unknown event', [{ eventType: 'monetate:context:Mood' }], {}, 400],
  ['no device', [decision], { deviceId: undefined }, 400],
  ['no channel', [decision], { channel: '' }, 400],
])('%s is answered with %4$i', async (_, events, change, status) => {
  expect(await decide(events, change)).toMatchObject({ status, body: { meta: { code: status } } });
});

test('only questions are answered', async () => {
  const press = { eventType: 'monetate:record:PageEvents', pageEvents: ['PRESS'] };
  expect((await decide([press])).body.data).toEqual({ responses: [] });
  expect((await decide([decision, press])).body.data.responses).toEqual([{ requestId: 'r1', actions: [] }]);
});
