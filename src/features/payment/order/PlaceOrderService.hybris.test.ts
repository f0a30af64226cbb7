import { expect, test } from 'vitest';
import { cashOrder, ordersNow } from '@/testing/checkout';
import { phone } from '@/testing/phone';
import { PlaceOrderService } from './PlaceOrderService';

test.each([
  ['names', 'off'],
  ['does not name', 'on'],
])('a cart’s order is found in a list that %s carts, and no other order', async (_, secondForms) => {
  const wish = await cashOrder();
  phone.switchTo('secondForms', secondForms);
  await PlaceOrderService.place(wish, {});
  const [{ number }] = ordersNow();
  expect(await PlaceOrderService.lookUp(wish, false)).toMatchObject({ order: { code: number } });
  const other = { ...wish, cartId: 'another', guid: 'another', total: wish.total + 1 };
  expect((await PlaceOrderService.lookUp(other, false)).order).toBeUndefined();
});
