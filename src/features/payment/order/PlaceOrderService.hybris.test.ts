import { expect, test, vi } from 'vitest';
import { cashOrder, ordersNow } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { PlaceOrderService } from './PlaceOrderService';

test.each([
  ['names', 'off'],
  ['does not name', 'on'],
])('a cart’s order, and no other one, is found in a list that %s carts', async (_, secondForms) => {
  const request = await cashOrder();
  phone.switchTo('secondForms', secondForms);
  await PlaceOrderService.place(request, {});
  const [{ number }] = ordersNow();
  // The back end needs a moment until it can read the order.
  expect(await PlaceOrderService.readSentCart(request, false)).toEqual({ state: 'unreadable' });
  await vi.waitFor(async () =>
    expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({
      state: 'ordered',
      order: { code: number },
    }),
  );
  const other = { ...request, cartId: 'another', guid: 'another' };
  expect((await PlaceOrderService.readSentCart(other, false)).order).toBeUndefined();
});
