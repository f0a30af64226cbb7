import { applyCode, takeBackCode } from '../broadleaf/applyCode';
import { kept } from '../broadleaf/keepCart';
import { currentCartId } from '../currentCart';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';

/** Codes of the basket. */
export const cartCodes: Codes = {
  addCode: (code) =>
    changeCart({
      name: 'applyVouchers',
      unknownReason: 'checkOut:codeNotApplied',
      async send() {
        await kept(applyCode('basket', await currentCartId(), code));
      },
    }),
  removeCode: (code) =>
    changeCart({
      name: 'deleteVouchers',
      async send() {
        await kept(takeBackCode(await currentCartId(), code));
      },
    }),
};
