import { expect, test } from 'vitest';
import { cashOrder, ordersNow } from '@/testing/checkout';
import { reword } from '@/testing/sandbox';
import { PlaceOrderService } from './PlaceOrderService';

test('a cart with an unknown status has been ordered if its order exists', async () => {
  const request = await cashOrder();
  const end = reword('"status":"IN_PROCESS"', '"status":"IN_PROCESS","orderNumber":"1"');
  expect((await PlaceOrderService.readSentCart(request, false)).state).toBe('open');
  end();
  await PlaceOrderService.place(request, {});
  reword('"SUBMITTED"', '"COMPLETED"');
  expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({
    state: 'used',
    order: { orderNumber: ordersNow()[0].number },
  });
});
