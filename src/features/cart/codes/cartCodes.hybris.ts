import { callFor, currentIds } from '../currentCart';
import { BillingRepository } from '../hybris/BillingRepository';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';

/** Codes of the basket. */
export const cartCodes: Codes = {
  addCode: (voucherId) =>
    changeCart({
      unknownReason: 'checkOut:codeNotApplied',
      readAfter: 'now',
      async send() {
        await BillingRepository.applyVoucher(
          await callFor(await currentIds(), { fields: 'FULL' }, { voucherId }),
        );
      },
    }),
  removeCode: (code) =>
    changeCart({
      readAfter: 'now',
      async send() {
        await BillingRepository.deleteVoucher(await callFor(await currentIds()), code);
      },
    }),
};
