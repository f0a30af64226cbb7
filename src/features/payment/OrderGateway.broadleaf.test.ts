import { expect, test, vi } from 'vitest';
import { BLCartRepository } from '@/features/cart/broadleaf/BLCartRepository';
import { paymentModes } from '@/features/orders/waysToPay';
import { OrderGateway } from './OrderGateway';

test.each([
  [paymentModes.COD, 'open'],
  [paymentModes.CREDIT_CARD, 'pending'],
])('a cart that is being ordered and paid by %s is %s', async (paymentMode, kind) => {
  vi.spyOn(BLCartRepository, 'getCartById').mockResolvedValue({
    id: '7',
    version: 1,
    status: 'SUBMISSION_IN_PROGRESS',
  });
  expect(await OrderGateway.lookUp({ cartId: '7', guid: '7', total: 0, paymentMode }, false)).toMatchObject({
    kind,
  });
});
