import { expect, test, vi } from 'vitest';
import { cashOrder, ordersNow } from '@/testing/checkout';
import { reword, sandbox } from '@/testing/sandbox';
import { PlaceOrderService } from './PlaceOrderService';

test.each([
  ['SUBMISSION_IN_PROGRESS', 'unknown'],
  ['AWAITING_PAYMENT_RESULT', 'pending'],
])('an order whose cart has the status %s is %s', async (status, kind) => {
  const request = await cashOrder();
  const { fetch } = sandbox;
  vi.spyOn(sandbox, 'fetch').mockImplementation(async (call) =>
    Response.json({ ...(await (await fetch(call)).json()), status }),
  );
  expect(await PlaceOrderService.findOutcome(request, false)).toMatchObject({ kind, order: { status } });
});

test('a cart with an unknown status is placed if its order exists', async () => {
  const request = await cashOrder();
  const end = reword('"status":"IN_PROCESS"', '"status":"IN_PROCESS","orderNumber":"1"');
  expect((await PlaceOrderService.findOutcome(request, false)).kind).toBe('open');
  end();
  await PlaceOrderService.place(request, {});
  reword('"SUBMITTED"', '"COMPLETED"');
  expect(await PlaceOrderService.findOutcome(request, false)).toMatchObject({
    kind: 'placed',
    order: { orderNumber: ordersNow()[0].number },
  });
});
