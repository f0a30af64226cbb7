/*
 * Checks the engine's front door: which requests it accepts, which it refuses with 400, and that
 * only decision events get a response. The requests go through the whole sandbox by its fetch
 * function, so routing and parsing are covered without opening a port.
 */
import { expect, test } from 'vitest';
import { createSandbox } from '../../program';

/**
 * One sandbox serves all the tests, so anything they leave in it is shared.
 */
const sandbox = createSandbox();
const line = { pid: '1', sku: '1', quantity: 1, currency: 'AED', value: '10.50' };
const decision = { eventType: 'monetate:decision:DecisionRequest', requestId: 'r1' };
const pageView = { eventType: 'monetate:context:PageView', pageType: 'HOME', path: '/HOME' };
/**
 * A valid basket with chosen fields replaced, so that a refusal can come only from the change.
 */
const cart = (change: object) => ({
  eventType: 'monetate:context:Cart',
  cartLines: [{ ...line, ...change }],
});

/**
 * The change is spread last and so overrides the defaults. A field set to undefined disappears in
 * JSON.stringify, which is how the cases leave something out.
 */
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
  ['a request for a decision is answered', [decision, pageView, cart({})], {}, 200],
  ['an amount without a fraction is accepted', [decision, cart({ value: '10' })], {}, 200],
  [
    'an amount with more than two decimals is refused',
    [decision, cart({ value: '30.299999999999997' })],
    {},
    400,
  ],
  ['an amount as a number instead of a text is refused', [decision, cart({ value: 10 })], {}, 400],
  ['a page view without a path is refused', [decision, { ...pageView, path: undefined }], {}, 400],
  ['a request for a decision without its id is refused', [{ ...decision, requestId: undefined }], {}, 400],
  ['an unknown event is refused', [{ eventType: 'monetate:context:Mood' }], {}, 400],
  ['a call without a device is refused', [decision], { deviceId: undefined }, 400],
  ['a call without a channel is refused', [decision], { channel: '' }, 400],
])('%s', async (_, events, change, status) => {
  // The code in the body must equal the HTTP status, as a number.
  expect(await decide(events, change)).toMatchObject({ status, body: { meta: { code: status } } });
});

test('only events that ask for a decision get one', async () => {
  const press = { eventType: 'monetate:record:PageEvents', pageEvents: ['PRESS'] };
  expect((await decide([press])).body.data).toEqual({ responses: [] });
  // No actions come back because the request names no rail or product, and rolled-out experiences
  // wait for a page view.
  expect((await decide([decision, press])).body.data.responses).toEqual([{ requestId: 'r1', actions: [] }]);
});
