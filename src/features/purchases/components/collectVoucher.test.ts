import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Order } from '@/features/orders/models/Order';
import { readModel } from '@/models/model';
import { hasCollectVoucher } from './CollectVoucherCard';

const isClickCollectVoucherDetails = { offerDiscount: '10' };

test.each([
  [{ progressStatus: 'Placed', isClickCollectVoucherDetails }, true],
  [{ progressStatus: 'Placed', clickCollectVoucherDetails: { offerDiscount: '10' } }, true],
  [{ progressStatus: 'Cancelled', isClickCollectVoucherDetails }, false],
  [{ progressStatus: 'Placed' }, false],
])('an order that has no parcels, but %j, offers a voucher: %s', (facts, isOffered) => {
  const config = ConfigHelper.getCncVoucherConfig();
  vi.spyOn(ConfigHelper, 'getCncVoucherConfig').mockReturnValue({ ...config, cncVoucherDisplay: true });
  expect(hasCollectVoucher(readModel(Order, facts))).toBe(isOffered);
});
