import { buildCartCall, findBasketIds } from '../currentCart';
import { BillingRepository } from '../hybris/BillingRepository';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';
import { sendCode } from './sendCode';

export const cartCodes: Codes = {
  addCode: (voucherId) =>
    changeCart({
      fallbackText: 'checkOut:codeNotApplied',
      readAfter: 'now',
      send: () => sendCode(voucherId),
    }),
  removeCode: (code) =>
    changeCart({
      readAfter: 'now',
      async send() {
        await BillingRepository.deleteVoucher(await buildCartCall(await findBasketIds()), code);
      },
    }),
};
