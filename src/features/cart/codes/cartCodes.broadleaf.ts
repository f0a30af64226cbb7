import { removeCartCode } from '../broadleaf/applyCode';
import { storeCartFrom } from '../broadleaf/cartInStore';
import { findBasketId } from '../currentCart';
import { changeCart } from '../services/changeCart';
import type { Codes } from './Codes';
import { sendCode } from './sendCode';

export const cartCodes: Codes = {
  addCode: (code) =>
    changeCart({
      fallbackText: 'checkOut:codeNotApplied',
      send: () => sendCode(code),
    }),
  removeCode: (code) =>
    changeCart({
      async send() {
        await storeCartFrom(removeCartCode(await findBasketId(), code));
      },
    }),
};
