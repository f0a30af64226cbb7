import { expect, test, vi } from 'vitest';
import { cashOrder, ordersNow } from '@/testing/checkout';
import { reword, sandbox } from '@/testing/sandbox';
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

test('an ordered cart is known by its order, whatever the service calls its status', async () => {
  const wish = await cashOrder();
  const end = reword('"status":"IN_PROCESS"', '"status":"IN_PROCESS","orderNumber":"1"');
  expect((await PlaceOrderService.lookUp(wish, false)).kind).toBe('open');
  end();
  await PlaceOrderService.place(wish, {});
  reword('"SUBMITTED"', '"COMPLETED"');
  expect(await PlaceOrderService.lookUp(wish, false)).toMatchObject({
    kind: 'placed',
    order: { orderNumber: ordersNow()[0].number },
  });
});
