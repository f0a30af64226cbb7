import { expect, test, vi } from 'vitest';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import { paymentModes } from '@/features/orders/waysToPay';
import { PlaceOrderService } from './PlaceOrderService';

test.each([
  ['SUBMISSION_IN_PROGRESS', 'unknown'],
  ['AWAITING_PAYMENT_RESULT', 'pending'],
])('the order of a cart that is %s is %s', async (status, kind) => {
  vi.spyOn(BLCartRepository, 'getCartById').mockResolvedValue({ id: '7', version: 1, status });
  const wish = { cartId: '7', guid: '7', total: 0, paymentMode: paymentModes.CREDIT_CARD };
  expect(await PlaceOrderService.lookUp(wish, false)).toMatchObject({ kind, order: { status } });
});
