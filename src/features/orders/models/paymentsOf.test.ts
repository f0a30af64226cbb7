import { expect, test } from 'vitest';
import { isHybris } from '@/root';
import { pastOrders } from '@/testing/orders';
import { cast, shoppers } from '@/testing/shoppers';
import { readOrder } from '../services/readOrder';
import { costOf, paymentsOf } from './paymentsOf';

test('an order costs all that was paid for it, also from the wallet and with points', async () => {
  const all = await pastOrders((isHybris ? shoppers.regular : cast.kw.regular).email);
  const mixed = all.filter(({ order }) => order.payments.some(({ kind }) => kind === 'wallet'));
  expect(mixed.length).toBeGreaterThan(0);
  for (const { order, json } of all.slice(0, 30)) {
    const paid = order.payments.filter(({ amount }) => amount > 0);
    const shown = readOrder(json);
    expect(paymentsOf(shown).map(({ amount }) => amount)).toEqual(paid.map(({ amount }) => amount));
    expect(costOf(shown)).toBeCloseTo(paid.reduce((sum, { amount }) => sum + amount, 0));
  }
});
