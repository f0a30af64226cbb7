import { expect, test, vi } from 'vitest';
import { wayCodes } from '@/features/orders/waysToPay';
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

test('a card whose cart another phone has just ordered is not called refused', async () => {
  const request = await cashOrder();
  await PlaceOrderService.place(request, {});
  const { kind } = await PlaceOrderService.place({ ...request, paymentMode: wayCodes.CREDIT_CARD }, {});
  expect(kind).toBe('stopped');
});
