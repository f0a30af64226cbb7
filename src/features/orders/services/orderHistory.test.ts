import { beforeEach, expect, test } from 'vitest';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { isHybris } from '@/root';
import { heldOrders } from '@/testing/orders';
import { phone } from '@/testing/phone';
import { cast, shoppers } from '@/testing/shoppers';
import type { Order } from '../models/Order';
import { openHistory } from './orderHistory';

const { email, password } = isHybris ? shoppers.regular : cast.kw.regular;
const EVER = '240';

beforeEach(async () => {
  await phone.begin();
  await AuthGateway.enter(await AuthGateway.password(email, password));
});

async function all(months: string): Promise<Order[]> {
  const history = openHistory();
  const found: Order[] = [];
  for (let page = 0; ; page += 1) {
    const { items, totalHits } = await history.load(page, months);
    found.push(...items);
    if (items.length === 0 || found.length >= totalHits) return found;
  }
}

/** Those of the shop's own back end come first, then those of each other one. */
const held = (since = 0): string[] => {
  const orders = heldOrders(email).filter(({ placedAt }) => placedAt >= since);
  return (['broadleaf', 'hybris', 'magento'] as const).flatMap((from) =>
    orders.filter(({ source }) => source === from).map(({ number }) => number),
  );
};

test('the pages of a long history hold each order once, from wherever it was taken', async () => {
  const codes = (await all(EVER)).map(({ code }) => code);
  expect(codes.length).toBe(200);
  expect(codes).toEqual(held());
});

test('a period holds what was ordered in it', async () => {
  const since = new Date();
  since.setMonth(since.getMonth() - 1);
  const codes = (await all('1')).map(({ code }) => code);
  expect(codes.length).toBeLessThan(40);
  expect(codes).toEqual(held(since.getTime()));
});
