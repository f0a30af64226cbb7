import { expect, test, vi } from 'vitest';
import { cashOrder, chargedNow } from '@/testing/checkout';
import { toldTo } from '@/testing/kits';
import { PlaceOrderService } from './PlaceOrderService';
import { sentOrders } from './sentOrders';

test.each(['by the answer', 'by the page of a bank'])(
  'an order that is known %s is reported once, with what was charged',
  async (way) => {
    const wish = { ...(await cashOrder()), appliedVouchers: [] };
    if (way === 'by the answer') await sentOrders.send(wish, {});
    else {
      const placed = await PlaceOrderService.place(wish, {});
      vi.spyOn(PlaceOrderService, 'place').mockResolvedValueOnce({ kind: 'gateway', url: 'https://bank' });
      sentOrders.listen(wish.cartId, () => {});
      await sentOrders.send(wish, {});
      await sentOrders.comeBack(wish.cartId, placed);
    }
    const reports = () => toldTo('MoEngage').filter(({ facts }) => facts[0] === 'EVENT_PAYMENT_STATUS');
    await vi.waitFor(() => expect(reports()).toHaveLength(1));
    expect(reports()[0].facts[1]).toMatchObject({ mo_revenue: chargedNow() });
  },
);
