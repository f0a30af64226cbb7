import { expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Order } from '@/features/orders/models/Order';
import { readModel } from '@/models/model';
import { hasCollectVoucher } from './CollectVoucherCard';

test.each([
  ['Placed', true],
  ['Cancelled', false],
])(
  'an order to collect that has no parcels and the status "%s" offers its voucher: %s',
  (progressStatus, isOffered) => {
    const config = ConfigHelper.getCncVoucherConfig();
    vi.spyOn(ConfigHelper, 'getCncVoucherConfig').mockReturnValue({ ...config, cncVoucherDisplay: true });
    expect(hasCollectVoucher(readModel(Order, { clickCollect: true, progressStatus }))).toBe(isOffered);
  },
);
