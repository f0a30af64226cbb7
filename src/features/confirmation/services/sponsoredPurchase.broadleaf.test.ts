/*
 * Sends placed orders through `reportSponsoredPurchase` and counts the advertising events that
 * arrive at the simulated back end.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { sponsoredItems } from '@/features/analytics/services/sponsoredItems';
import { sandbox } from '@/testing/sandbox';
import { reportSponsoredPurchase } from './sponsoredPurchase';

/**
 * The SKU is the product's ID with a 1 behind it, so `P2` appears in the event as `P21`.
 */
const item = (productId: string, name = productId) => ({
  id: name,
  sku: `${productId}1`,
  productId,
  name,
  quantity: 1,
});
const orderOf = (...cartItems: ReturnType<typeof item>[]) => ({
  id: 'cart',
  version: 1,
  orderNumber: '80000001',
  cartPricing: { total: { amount: 120, currency: 'KWD' } },
  cartItems,
});
const adEvents = () => sandbox.shared.events.filter(({ kind }) => kind === 'bloomreach ads');

// P1 and P3 count as advertised, P2 does not.
beforeEach(() => Promise.all(['P1', 'P3'].map(sponsoredItems.note)));

test('an order with an advertised product is reported once, without its cash fee', async () => {
  // The first request fails, so the one expected event has to come from a further attempt.
  sandbox.shared.faults.push({ path: 'ads/purchase', times: 1, delay: 0, failure: 'error' });
  const order = orderOf(item('P2'), item('P1'), item('', 'COD_CHARGE'));
  await Promise.all([reportSponsoredPurchase(order)]);
  await vi.waitFor(() => expect(adEvents()).toHaveLength(1), 3000);
  expect(adEvents()[0].payload).toMatchObject({
    purchaseId: '80000001',
    totRevenue: 120,
    items: [{ productId: 'P21' }, { productId: 'P11' }],
  });
  // The first report has cleared the noted products, so the same order no longer counts as
  // advertised.
  await reportSponsoredPurchase(order);
  expect(adEvents()).toHaveLength(1);
});

test('an order without an advertised product is not reported', async () => {
  await reportSponsoredPurchase(orderOf(item('P2')));
  expect(adEvents()).toHaveLength(0);
});
