import { expect, test, vi } from 'vitest';
import { approveOn, cashOrder, chargedNow, pageOrder } from '@/testing/checkout';
import { toldTo } from '@/testing/kits';
import { returnPage } from '../ways/returnPage';
import { outcomeOf } from './orderOutcome';
import { sentOrders } from './sentOrders';

test.each([
  ['by the answer', cashOrder],
  ['by the page of a bank', pageOrder],
])('an order that is known %s is reported once, with what was charged', async (_, prepare) => {
  const wish = { ...(await prepare()), appliedVouchers: [] };
  const pages: string[] = [];
  sentOrders.listen(wish.cartId, ({ url }) => url && pages.push(url));
  await sentOrders.send(wish, {});
  for (const page of pages)
    await sentOrders.comeBack(wish.cartId, outcomeOf(returnPage.read(await approveOn(page))));
  const reports = () => toldTo('MoEngage').filter(({ facts }) => facts[0] === 'EVENT_PAYMENT_STATUS');
  await vi.waitFor(() => expect(reports()).toHaveLength(1));
  expect(reports()[0].facts[1]).toMatchObject({ mo_revenue: chargedNow() });
});
