import { buildCartCall, findBasketIds } from '../currentCart';
import { BillingRepository } from '../hybris/BillingRepository';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';

export const cartCodes: Codes = {
  addCode: (voucherId) =>
    changeCart({
      fallbackText: 'checkOut:codeNotApplied',
      readAfter: 'now',
      async send() {
        await BillingRepository.applyVoucher(
          await buildCartCall(await findBasketIds(), { fields: 'FULL' }, { voucherId }),
        );
      },
    }),
  removeCode: (code) =>
    changeCart({
      readAfter: 'now',
      async send() {
        await BillingRepository.deleteVoucher(await buildCartCall(await findBasketIds()), code);
      },
    }),
};
