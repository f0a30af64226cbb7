/*
 * Drives trackProceed with a product in the cart and checks which place reaches the analytics
 * call. Both rows pass the same address, so only the delivery mode can change the result.
 */
import { expect, test, vi } from 'vitest';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { special } from '@/testing/catalogue';
import { getKitCalls } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { shippingEvents } from './shippingEvents';

test.each([
  ['home', 'names the area of an address whose street ends with it, and no street', 'Salmiya, Hawalli'],
  ['store', 'names no address, even if one was chosen before', ''],
] as const)('an event about a delivery to a %s %s', async (mode, _, place) => {
  await phone.begin();
  // The cart must be filled first, since trackProceed sends nothing without one.
  await phone.settled(phone.add(phone.skuOf(special.standard)));
  const address = readModel(Address, {
    addressLine1: 'Street 38, Salmiya',
    regionAreaName: 'Salmiya',
    regionName: 'Hawalli',
  });
  shippingEvents.trackProceed({ mode, address, slots: {} }, {}, { isNewAddress: false });
  // Polls until the named event turns up among the recorded calls; facts[0] is its name and
  // facts[1] its parameters.
  const event = await vi.waitUntil(() =>
    getKitCalls('GoogleAnalytics').find(({ facts }) => facts[0] === 'proceed_to_payment'),
  );
  expect(event.facts[1]).toMatchObject({ address_selected: place });
});
