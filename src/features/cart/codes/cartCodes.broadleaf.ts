import { applyCode, takeBackCode } from '../broadleaf/applyCode';
import { storeCartFrom } from '../broadleaf/keepCart';
import { currentCartId } from '../currentCart';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';

/** Codes of the basket. */
export const cartCodes: Codes = {
  addCode: (code) =>
    changeCart({
      unknownReason: 'checkOut:codeNotApplied',
      async send() {
        await storeCartFrom(applyCode('basket', await currentCartId(), code));
      },
    }),
  removeCode: (code) =>
    changeCart({
      async send() {
        await storeCartFrom(takeBackCode(await currentCartId(), code));
      },
    }),
};
