import { expect, test, vi } from 'vitest';
import { approveOn, cashOrder, chargedNow, pageOrder, readPageAddress } from '@/testing/checkout';
import { getKitCalls } from '@/testing/kits';
import { returnPage } from '../ways/returnPage';
import { readOrderOutcome } from './orderOutcome';
import { sentOrders } from './sentOrders';

test.each([
  ['in the response', cashOrder],
  ['on a bank’s page', pageOrder],
])('an order placed %s is reported once, with the charged amount', async (_, prepare) => {
  const request = await prepare();
  const pages: string[] = [];
  sentOrders.listenForOutcome(request.cartId, (outcome) => {
    if (outcome.kind === 'gateway') pages.push(readPageAddress(outcome));
  });
  await sentOrders.send(request, {});
  for (const page of pages)
    await sentOrders.handleBankOutcome(
      request.cartId,
      readOrderOutcome(returnPage.readRecord(await approveOn(page))),
    );
  const reports = () => getKitCalls('MoEngage').filter(({ facts }) => facts[0] === 'EVENT_PAYMENT_STATUS');
  await vi.waitFor(() => expect(reports()).toHaveLength(1));
  expect(reports()[0].facts[1]).toMatchObject({
    mo_revenue: chargedNow(),
    'Payment status': expect.stringMatching(/./),
  });
});
