import { expect, test } from 'vitest';
import { orderChoices } from '@/features/cart/state/orderChoices';
import { readOrder } from '@/features/orders/services/readOrder';
import { rootSecrets } from '@/storage/rootSecrets';
import { startStore } from '@/testing/render';
import type { Checkout } from '../checkout/Checkout';
import { completeOrder } from './completeOrder';
import { readOrderFacts } from './readOrderFacts';

const MORNING = { startTime: '09:00', endTime: '13:00' };
const EVENING = { gdmsDeliveryDate: '2027-01-09', gdmsSlotStartTime: '17:00', gdmsSlotEndTime: '21:00' };

test.each([
  ['chosen, if its parcels tell none', {}, '2027-01-04', /09:00.*13:00/],
  ['that its parcels tell', EVENING, '2027-01-09', /17:00.*21:00/],
])('an order has the delivery time %s', async (_, parcel, day, time) => {
  startStore();
  const slots = { home: { date: '2027-01-04', ...MORNING } };
  await rootSecrets.orderChoices.write(JSON.stringify([{ cartId: 'c', delivery: { mode: 'home', slots } }]));
  await orderChoices.restore();
  const request = readOrderFacts({ ids: { cartId: 'c', guid: '' }, total: 9 } as Checkout, '');
  const order = { orderNumber: '8', fulfillmentGroups: [{ type: 'CONCEPT_DELIVERY', ...parcel }] };
  const json = await completeOrder(
    { request, shopper: 'layla', country: 'kw', sentAt: 0, stage: 'sent', stageAt: 0, followedUntil: 0 },
    { kind: 'placed', order },
  );
  expect(readOrder(json!).appointment).toEqual({ day, time: expect.stringMatching(time) });
});
