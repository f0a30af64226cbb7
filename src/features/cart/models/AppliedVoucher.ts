/*
 * Models one used voucher and its saving; the Broadleaf `Cart` builds these from its tenders and
 * codes.
 */
import { flag, model, one, text } from '@/models/model';
import { Price } from '@/models/Price';

export class AppliedVoucher extends model('AppliedVoucher', {
  voucherCode: text().or('code'),
  name: text(),
  appliedValue: one(() => Price).orNothing(),
  freeShipping: flag(),
  freeShippingOfLargeItems: flag().key('furnitureFreeShipping'),
}) {}
