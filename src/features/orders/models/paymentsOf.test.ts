import { expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { pastOrders } from '@/testing/orders';
import { cast, shoppers } from '@/testing/shoppers';
import { readAmount } from '@/utils/money';
import { readOrder } from '../services/readOrder';
import { costRows } from './costRows';
import { costOf, paymentsOf } from './paymentsOf';

test('an order costs all that was paid for it, also from the wallet and with points', async () => {
  await I18nService.init();
  const all = await pastOrders((isHybris ? shoppers.regular : cast.kw.regular).email);
  const mixed = all.filter(({ order }) => order.payments.some(({ kind }) => kind === 'wallet'));
  expect(mixed.length).toBeGreaterThan(0);
  for (const { order, json } of all.slice(0, 30)) {
    const paid = order.payments.filter(({ amount }) => amount > 0);
    const shown = readOrder(json);
    expect(paymentsOf(shown).map(({ amount }) => amount)).toEqual(paid.map(({ amount }) => amount));
    expect(costOf(shown)).toBeCloseTo(paid.reduce((sum, { amount }) => sum + amount, 0));
    const rows = costRows(shown).reduce((sum, { value }) => sum + (readAmount(value) ?? 0), 0);
    expect(rows, order.number).toBeCloseTo(costOf(shown));
  }
});
