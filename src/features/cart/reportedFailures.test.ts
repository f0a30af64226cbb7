import { beforeEach, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { articleFor } from '@/testing/articleFor';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { cartCodes } from './codes/cartCodes';
import { addToBasket } from './services/addToBasket';
import { CartService } from './services/CartService';

const { standard, thousands, soldOut } = special;
const { add, lineOf, read, settled, skuOf, switchTo } = phone;

beforeEach(async () => {
  await phone.begin();
  await settled(add(skuOf(thousands)));
  await read();
});

/** Makes the first matching request fail. */
function failAt(method: string, path: RegExp, body = ''): void {
  let hasFailed = false;
  sendThrough(async (input, init) => {
    const request = new Request(input, init);
    const isMeant = request.method === method && path.test(new URL(request.url).pathname);
    if (hasFailed || !isMeant || !(await request.clone().text()).includes(body))
      return sandbox.fetch(request);
    hasFailed = true;
    return Response.json({}, { status: 500 });
  });
}

const addStandard = () => settled(add(skuOf(standard)));
const addMany = async () =>
  addToBasket(await Promise.all([standard, soldOut].map((product) => articleFor(skuOf(product), 1))));
const setQuantity = () => CartService.setQuantity(lineOf(thousands), 2);
const signIn = async () => {
  const { email, password } = shoppers.gold;
  await AuthService.enter(await AuthService.signInWithPassword(email, password), { basketLogin: true });
  await read();
};

test.each<[string, fail: () => void, take: () => unknown, isWatched: boolean, names: string]>([
  ['a read', () => failAt('GET', /carts?\/[^/]+$/), read, true, 'getCart'],
  [
    'a change',
    () => failAt(isHybris ? 'PUT' : 'PATCH', /(entries|items)\//),
    setQuantity,
    false,
    'updateCartItem',
  ],
  ['a change of a missing line', phone.removeElsewhere, setQuantity, false, 'updateCartItem'],
  ['an add', () => failAt('POST', /(entries|items)$/), addStandard, true, 'addItemToCart'],
  [
    'an add to a forgotten basket',
    () => switchTo('carts', 'vanish now'),
    addStandard,
    false,
    'addItemToCart getCart',
  ],
  ['an add of several with one sold out', () => {}, addMany, true, 'addManyItemToCart'],
  [
    'a merge',
    () => failAt('POST', /(carts|transfer)$/, isHybris ? 'toMergeCartGuid' : ''),
    signIn,
    true,
    'transferCart',
  ],
  [
    'a code',
    () => failAt('POST', /vouchers|offer-codes/),
    () => cartCodes.addCode('WELCOME10'),
    true,
    'applyVouchers',
  ],
  ['a mistyped code', () => {}, () => cartCodes.addCode('NOSUCHCODE'), false, 'applyVouchers'],
])(
  'when %s fails, that is reported once, in the Hybris app only if it is monitored',
  async (_, fail, take, isWatched, names) => {
    const reports = vi.spyOn(AnalyticsServiceHelper, 'trackAPIErrors');
    const events = vi.spyOn(AnalyticsServiceHelper, 'trackGa4CustomEvent');
    fail();
    await Promise.resolve(take()).catch(() => {});
    expect(reports).toHaveBeenCalledTimes(isHybris && isWatched ? 1 : 0);
    const failures = events.mock.calls.filter(([event]) => event === 'cart_error');
    // How often a missing basket is read depends on the form of its refusal.
    const failedCalls = failures.map(([, facts]) => facts?.method_name).join(' ');
    expect(failedCalls.replace(/( getCart)+$/, ' getCart')).toBe(isHybris ? '' : names);
  },
);

test.skipIf(isHybris)('a reported refusal names its reason', async () => {
  const events = vi.spyOn(AnalyticsServiceHelper, 'trackGa4CustomEvent');
  await settled(add(skuOf(soldOut)));
  const reason = { error_type: 'CART_ITEM_INVALID', error_code: 'INVENTORY_UNAVAILABLE' };
  expect(events).toHaveBeenCalledWith('cart_error', expect.objectContaining(reason));
});
