import { applyCode, removeCartCode } from '../broadleaf/applyCode';
import { storeCartFrom } from '../broadleaf/storedCart';
import { currentCartId } from '../currentCart';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';

export const cartCodes: Codes = {
  addCode: (code) =>
    changeCart({
      fallbackText: 'checkOut:codeNotApplied',
      async send() {
        await storeCartFrom(applyCode('basket', await currentCartId(), code));
      },
    }),
  removeCode: (code) =>
    changeCart({
      async send() {
        await storeCartFrom(removeCartCode(await currentCartId(), code));
      },
    }),
};
