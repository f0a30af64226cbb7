import { beforeEach, describe, expect, test } from 'vitest';
import type { Cart } from '../cart/Cart';
import { findOpenCart } from '../cart/carts';
import { special } from '../catalogue/catalogue';
import { cast, shoppers } from '../catalogue/shoppers';
import { tokensOf } from '../people/tokens';
import { createSandbox, type Sandbox } from '../program';
import { isRefusalText } from '../Refusal';

const { layla, vip, kuwaiti } = shoppers;
const vase = special.standard.colours[0].skus[0].sku;
const HYBRIS = '/svc/commerce/varnelshopscommercews/v2/zentoae/en';
const CARTS = '/svc/broadleaf/api/cart-operations/cart';

let sandbox: Sandbox;
beforeEach(() => {
  sandbox = createSandbox();
});

interface Call {
  method?: string;
  as?: string;
  headers?: Record<string, string>;
  form?: Record<string, string>;
  json?: unknown;
}

function call(path: string, { method, as, headers, form, json }: Call = {}) {
  const isOurs = /commerce|broadleaf/.test(path) || as;
  const token = isOurs ? { access_token: tokensOf(sandbox.shared).issue(as).access_token } : undefined;
  const body = form ? new URLSearchParams(form) : json === undefined ? undefined : JSON.stringify(json);
  return sandbox.fetch(
    new Request(`http://localhost${path}`, {
      method: method ?? (body ? 'POST' : 'GET'),
      headers: { ...token, 'x-price-context': '{"locale":"en-KW","currency":"KWD"}', ...headers },
      body,
    }),
  );
}

test.each<[number, string, Call?]>([
  [200, `${HYBRIS}/users/current`, { as: layla.email }],
  [403, `${HYBRIS}/users/${vip.email}`, { as: layla.email }],
  [403, `${HYBRIS}/users/${vip.email}/carts`, { as: layla.email, method: 'POST' }],
  [401, `${HYBRIS}/users/${vip.email}/carts`, { method: 'POST' }],
  [201, `${HYBRIS}/users/anonymous/carts`, { method: 'POST' }],
  [400, `${HYBRIS.replace('zentoae', 'nonsense')}/concepts`],
  [400, `${HYBRIS.replace('zentoae', 'voltarikw')}/concepts`],
  [400, `${HYBRIS.replace('/en', '/zz')}/concepts`],
  [400, `${HYBRIS}/regions?country=XX`],
  [400, `${HYBRIS.replace('v2', 'v3')}/deliveryEstimate?productCode=${vase}&areaCode=NOWHERE`],
  [
    400,
    `${HYBRIS.replace('v2', 'v3')}/users/current/saveLocation?areaCode=HAW01`,
    { as: layla.email, method: 'POST' },
  ],
  [400, `${HYBRIS}/products/sizeGuide/nothing`],

  [200, '/svc/broadleaf/api/delivery/areas/HAW01/estimate'],
  [400, '/svc/broadleaf/api/delivery/areas/NOWHERE/estimate'],
  [400, '/svc/broadleaf/api/delivery/areas/DXB01/estimate'],
  [400, '/svc/broadleaf/api/catalog/products', { headers: { 'x-price-context': '{"currency":"XXX"}' } }],
  [400, CARTS, { json: {}, headers: { 'x-price-context': '{"locale":"zz","currency":"KWD"}' } }],
  [403, `/svc/broadleaf/api/customer/customers/${layla.id}`, { as: kuwaiti.email }],

  [200, '/svc/images/vase_rust_plain_front'],
  [404, '/svc/images/vase_rust_plain_frnt'],
  [404, '/svc/video/lunch.mp4'],
  [400, '/svc/geocoding/maps/api/geocode/json?key=1&address=Dubai', { as: layla.email }],
])('answers with %i: %s %j', async (status, path, options) => {
  expect((await call(path, options)).status).toBe(status);
});

const isRefused = async (response: Response | Promise<Response>): Promise<boolean> =>
  !(await response).ok || isRefusalText(await (await response).text());

describe.each(['hybris', 'broadleaf'])('a basket at %s', (backEnd) => {
  /** Opens a basket with one vase, and returns the function that changes it. */
  async function basket() {
    const as = backEnd === 'hybris' ? layla.email : kuwaiti.email;
    if (backEnd === 'hybris') {
      const carts = `${HYBRIS}/users/current/carts`;
      const { code } = await (await call(carts, { as, method: 'POST' })).json();
      const entries = `${carts}/${code}/entries`;
      const add = (qty: unknown) => call(entries, { as, form: { code: vase, qty: String(qty) } });
      await add(1);
      const set = (qty: unknown) => call(`${entries}/1`, { as, method: 'PUT', form: { qty: String(qty) } });
      return { add, set, read: () => call(`${carts}/${code}`, { as }) };
    }
    const headers = { 'x-cart-version': '99' };
    const { id } = await (await call(CARTS, { as, json: {} })).json();
    const items = `${CARTS}/${id}/items`;
    const add = (quantity: unknown) => call(items, { as, headers, json: { sku: vase, quantity } });
    const { cartItems } = await (await add(1)).json();
    const set = (quantity: unknown) =>
      call(`${items}/${cartItems[0].id}`, { as, headers, method: 'PATCH', json: { quantity } });
    return { add, set, read: () => call(`${CARTS}/${id}`, { as }) };
  }

  test.each([-3, 'abc', 1.5, 1000])('refuses a quantity of %s and stays unchanged', async (quantity) => {
    const { add, set, read } = await basket();
    // Lines come in another order each time.
    const readFields = async () => (await (await read()).text()).match(/"\w+":("[^"]*"|[\w.]+)/g)!.sort();
    const before = await readFields();
    expect([await isRefused(add(quantity)), await isRefused(set(quantity))]).toEqual([true, true]);
    expect(await readFields()).toEqual(before);
  });
});

test.each([
  ['ae', ({ code }: Cart) => `${HYBRIS}/users/current/carts/${code}/ovantipoints`, 'totalLoyaltyPoints', 364],
  ['kw', ({ guid }: Cart) => `${CARTS}/${guid}`, 'loyaltyPoints', 366],
] as const)(
  'a basket in "%s" promises points for its goods and the bonus of the shopper’s tier',
  async (home, path, field, points) => {
    const { country, email } = cast[home].gold;
    const answer = await call(path(findOpenCart(sandbox.shared, country, email)!), { as: email });
    expect((await answer.json())[field]).toBe(points);
  },
);
