import { applyCode, removeCartCode } from '../broadleaf/applyCode';
import { storeCartFrom } from '../broadleaf/cartInStore';
import { findBasketId } from '../currentCart';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';

export const cartCodes: Codes = {
  addCode: (code) =>
    changeCart({
      fallbackText: 'checkOut:codeNotApplied',
      async send() {
        await storeCartFrom(applyCode('basket', await findBasketId(), code));
      },
    }),
  removeCode: (code) =>
    changeCart({
      async send() {
        await storeCartFrom(removeCartCode(await findBasketId(), code));
      },
    }),
};
