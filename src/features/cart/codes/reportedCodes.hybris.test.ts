import { expect, test, vi } from 'vitest';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { special } from '@/testing/catalogue';
import { phone } from '@/testing/phone';
import { cartCodes } from './cartCodes';
import { reportedCodes } from './reportedCodes';

test('a promotion without a code is reported with the first code', async () => {
  await phone.begin();
  await phone.settled(phone.add(phone.skuOf(special.promotion)));
  phone.heldCart().lines[0].quantity = 3;
  await phone.read();
  const describe = vi.spyOn(AnalyticsServiceHelper, 'setCustomDimension');
  await reportedCodes(cartCodes, 'basket').addCode('WELCOME10');
  expect(describe).toHaveBeenCalledWith({ key: 'promo_applied', value: 'yes' });
});
