import { expect, test } from 'vitest';
import { cashOrder, ordersNow } from '@/testing/checkout';
import { answerWith, reword } from '@/testing/sandbox';
import { PlaceOrderService } from './PlaceOrderService';

test('a cart with an unknown status has been ordered if its order exists', async () => {
  const request = await cashOrder();
  const end = reword('"status":"IN_PROCESS"', '"status":"IN_PROCESS","orderNumber":"1"');
  expect((await PlaceOrderService.readSentCart(request, false)).state).toBe('open');
  end();
  await PlaceOrderService.place(request, {});
  reword('"SUBMITTED"', '"COMPLETED"');
  expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({
    state: 'listed',
    order: { orderNumber: ordersNow()[0].number },
  });
});

test.each([
  ['is found', '', 'listed', 'ordered'],
  ['awaits its payment', 'AWAITING_PAYMENT', 'awaitsPayment', 'awaitsPayment'],
  ['was never paid', 'PAYMENT_FAILED', 'open', 'open'],
])('the order of a cart %s, also when the cart is gone', async (_, status, state, cartState) => {
  const request = await cashOrder();
  await PlaceOrderService.place(request, {});
  reword('"submitDate"', `"status":"${status}","submitDate"`);
  expect((await PlaceOrderService.readSentCart(request, false)).state).toBe(cartState);
  answerWith(`/cart/${request.cartId}`, { errors: [{ type: 'CartError' }] }, 400);
  const order = { orderNumber: ordersNow()[0].number };
  expect(await PlaceOrderService.readSentCart(request, false)).toMatchObject({ state, order });
});
