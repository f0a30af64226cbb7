/*
 * Drives a sandbox over HTTP and by direct calls on its shared world, and checks that both routes
 * meet the same state. The cases cover refused panel input, faults that spoil a service's answer,
 * and links pushed to the phone's stream. A fault is set before the call that is to meet it, so
 * the order of statements within a test matters. Each test starts with a new sandbox, because
 * faults and settings left by one would change the answers in the next.
 */
import { beforeEach, expect, test } from 'vitest';
import { special } from '../catalogue/catalogue';
import { createSandbox, type Sandbox } from '../program';
import { stockOf } from '../stock/stock';

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = createSandbox();
});

/**
 * Sends a GET without a body and a POST with one. An empty object is truthy, so it still makes a
 * POST with "{}".
 */
const ask = (path: string, body?: object) =>
  sandbox.fetch(
    new Request(`http://localhost${path}`, body && { method: 'POST', body: JSON.stringify(body) }),
  );
const { sku } = special.standard.colours[0].skus[0];

// Each row has one thing wrong, such as an unknown name, a misspelt word or the key "time" in
// place of "times".
test.each([
  ['/services/nobody', {}],
  ['/services/commerce', { failure: 'eror' }],
  ['/services/commerce', { delay: 'long' }],
  ['/services/commerce', { switches: { codes: 'wrok' } }],
  ['/lists/stocks/press', { id: sku, button: 'sell one' }],
  ['/lists/stock/press', { id: '1', button: 'sell one' }],
  ['/lists/stock/press', { id: sku, button: 'sell' }],
  ['/lists/faults/add', { path: '/', failure: 'eror' }],
  ['/lists/faults/add', { path: '/', time: 2 }],
])('%s refuses %j and changes nothing', async (path, body) => {
  // Kept as text, so a later change to a live object can't alter the earlier state as well.
  const before = JSON.stringify(sandbox.shared.describe());
  const answer = await ask(`/sandbox${path}`, body);
  expect([answer.status, (await answer.json()).error]).toEqual([400, expect.any(String)]);
  expect(JSON.stringify(sandbox.shared.describe())).toBe(before);
});

test('a button changes the stock, and is refused when the shop would refuse', async () => {
  await ask('/sandbox/lists/stock/press', { id: sku, button: 'sell out' });
  expect(stockOf(sandbox.shared, sku)).toBe(0);
  // Pressed on the world itself, so the error is thrown here; over HTTP the panel would turn it
  // into a 400.
  expect(() => sandbox.shared.press('stock', sku, 'sell one')).toThrow('out of stock');
});

test('a fault hits only calls with its path, and only as often as it was set', async () => {
  const PATH = '/svc/commerce/rn/ver/ae/zento.json';
  sandbox.shared.add('faults', { path: '/ver/', times: 2 });
  const states = [];
  // The calls run one after another: with times at 2, the first two get 500 and the third gets
  // 200.
  for (let call = 0; call < 3; call += 1) states.push((await ask(PATH)).status);
  expect([...states, (await ask('/svc/commerce/config/uat/ae/zento.json')).status]).toEqual([
    500, 500, 200, 200,
  ]);
});

test('the service does its work when its answer is lost, but not when the call times out', async () => {
  const settings = (body: object) =>
    sandbox.fetch(
      new Request('http://localhost/svc/commerce/config', { method: 'PATCH', body: JSON.stringify(body) }),
    );
  // An empty patch changes nothing, so its answer shows the current settings. It goes to the
  // faulty path too, so the fault must be used up by the call before it.
  const current = async () => (await settings({})).json();
  sandbox.shared.add('faults', { path: '/config', failure: 'lost' });
  // The response itself arrives; the loss shows only when its body is read.
  await expect((await settings({ first: 1 })).text()).rejects.toThrow();
  expect(await current()).toEqual({ first: 1 });
  sandbox.shared.add('faults', { path: '/config', failure: 'timeout' });
  // Not awaited, so the settings can be read without this call having to end. It starts first, so
  // that it meets the fault and the read doesn't.
  const waiting = settings({ second: 2 });
  expect(await current()).toEqual({ first: 1 });
  void waiting;
});

test('the service still does its work after a proxy has answered with 504', async () => {
  const settings = async (body: object) =>
    sandbox.fetch(
      new Request('http://localhost/svc/commerce/config', { method: 'PATCH', body: JSON.stringify(body) }),
    );
  sandbox.shared.add('faults', { path: '/config', failure: 'proxy', delay: 20 });
  expect((await settings({ first: 1 })).status).toBe(504);
  // The 504 comes before the work is done, so the first read still finds nothing and the poll
  // below repeats it until the change appears.
  expect(await (await settings({})).json()).toEqual({});
  await expect.poll(async () => (await settings({})).json()).toEqual({ first: 1 });
});

test('a link is kept until the app starts, and reaches a running app at once', async () => {
  sandbox.shared.press('links', '/ae/en/offers', 'open');
  const reader = (await ask('/svc/phone/stream')).body!.getReader();
  const next = async () => new TextDecoder().decode((await reader.read()).value);
  // Two chunks are read and joined, so the link may come in either of them.
  expect([await next(), await next()].join('')).toContain('"url":"/ae/en/offers"');
  sandbox.shared.add('links', { url: '/p/77' });
  expect(await next()).toContain('/p/77');
});
