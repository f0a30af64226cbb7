import { cartCall, currentCartIds } from '../currentCart';
import { BillingRepository } from '../hybris/BillingRepository';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';

export const cartCodes: Codes = {
  addCode: (voucherId) =>
    changeCart({
      unknownReason: 'checkOut:codeNotApplied',
      readAfter: 'now',
      async send() {
        await BillingRepository.applyVoucher(
          await cartCall(await currentCartIds(), { fields: 'FULL' }, { voucherId }),
        );
      },
    }),
  removeCode: (code) =>
    changeCart({
      readAfter: 'now',
      async send() {
        await BillingRepository.deleteVoucher(await cartCall(await currentCartIds()), code);
      },
    }),
};
