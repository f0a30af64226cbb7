import { expect, test, vi } from 'vitest';
import { pause } from '@/platform/pause';
import { cashOrder, ordersNow } from '@/testing/checkout';
import { toldTo } from '@/testing/kits';
import { askForOrder } from './askForOrder';

test('an order that is asked for again is reported once', async () => {
  const wish = { ...(await cashOrder()), subscribeNewsLetter: false, appliedVouchers: [] };
  expect(await askForOrder.place(wish, {})).toMatchObject({ kind: 'placed' });
  expect(await askForOrder.lookUp(wish)).toMatchObject({ kind: 'placed' });
  expect(ordersNow()).toHaveLength(1);

  const reports = () => toldTo('MoEngage').filter(({ facts }) => facts[0] === 'EVENT_PAYMENT_STATUS');
  await vi.waitFor(() => expect(reports()).toHaveLength(1));
  await pause(500);
  expect(reports()).toHaveLength(1);
});
