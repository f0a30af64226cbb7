import { expect, test } from 'vitest';
import { special } from '@/testing/catalogue';
import { waitForKitEvents } from '@/testing/kits';
import { phone } from '@/testing/phone';
import { cartCodes } from './cartCodes';
import { withCodeReports } from './withCodeReports';

test('a promotion without a code is reported with the first code', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.promotion)));
  phone.storedCart().lines[0].quantity = 3;
  await phone.read();
  await withCodeReports(cartCodes, 'basket').addCode('WELCOME10');
  const applied = { event: 'SetCustomDimension', key: 'promo_applied', value: 'yes' };
  expect(await waitForKitEvents('TagManager')).toContainEqual([applied]);
});
