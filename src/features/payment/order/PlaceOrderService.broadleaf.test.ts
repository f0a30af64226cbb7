import { expect, test, vi } from 'vitest';
import { cashOrder } from '@/testing/checkout';
import { sandbox } from '@/testing/sandbox';
import { PlaceOrderService } from './PlaceOrderService';

test.each([
  ['SUBMISSION_IN_PROGRESS', 'unknown'],
  ['AWAITING_PAYMENT_RESULT', 'pending'],
])('an order whose cart has the status %s is %s', async (status, kind) => {
  const wish = await cashOrder();
  const { fetch } = sandbox;
  vi.spyOn(sandbox, 'fetch').mockImplementation(async (request) =>
    Response.json({ ...(await (await fetch(request)).json()), status }),
  );
  expect(await PlaceOrderService.lookUp(wish, false)).toMatchObject({ kind, order: { status } });
});
