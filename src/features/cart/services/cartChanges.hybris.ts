import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { getState } from '@/store/getState';
import { buildCartCall, toCartIds } from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import type { Cart } from '../models/Cart.hybris';
import type { CartLine } from '../models/CartLine';
import { flattenEntries } from '../models/entrySections';
import { CartSelector } from '../state/CartSelector.hybris';
import type { CartChanges } from './CartServiceTypes';
import { changeCart } from './changeCart';
import { reloadOrOpenBasket } from './mergeOrOpenCart.hybris';

/** Why the basket has fewer pieces than were asked for, by the status code of the change. */
const REASONS_FOR_FEWER: Partial<Record<string, TextKey>> = {
  LOWSTOCK: 'discovery:orderNowLowStock',
  MAXORDERQUANTITYEXCEEDED: 'checkOut:cartModificationError',
};

/** Lines of the same article. A gift and a bought piece of it are different lines. */
const findLinesOfArticle = (cart: Cart, { productCode, updateable }: CartLine): CartLine[] =>
  flattenEntries(cart.entries).filter(
    (line) => line.productCode === productCode && line.updateable === updateable,
  );

const countPieces = (cart: Cart, line: CartLine): number =>
  findLinesOfArticle(cart, line).reduce((count, { quantity }) => count + quantity, 0);

/** The line in a cart read again. The back end knows it only by its number, which another phone may have changed. */
function findLine(cart: Cart, line: CartLine): CartLine | undefined {
  const lines = findLinesOfArticle(cart, line);
  return lines.find(({ entryNumber }) => entryNumber === line.entryNumber) ?? lines[0];
}

export const cartChanges: CartChanges = {
  async setQuantity(line, quantity) {
    const { statusCode = '', pieces } = await changeCart({
      readAfter: 'now',
      async send() {
        const cart = await reloadOrOpenBasket();
        const cartLine = findLine(cart, line);
        if (!cartLine) throw new ApiClientError(I18nService.t('checkOut:lineMissing'));
        const call = await buildCartCall(toCartIds(cart), {}, { qty: quantity });
        const answer = await CartRepository.setEntryQuantity(call, cartLine.entryNumber);
        // The back end may divide the pieces into several lines, one for each warehouse.
        return { ...answer, pieces: countPieces(cart, line) - cartLine.quantity + quantity };
      },
    });
    const reason = REASONS_FOR_FEWER[statusCode.toUpperCase()];
    const basket = reason && CartSelector.getBasketData(getState());
    const newPieces = basket ? countPieces(basket, line) : pieces;
    if (reason && newPieces < pieces)
      throw new ApiClientError(I18nService.t(reason, { stock: newPieces, threshold: newPieces }));
  },

  remove: (lines) =>
    changeCart({
      readAfter: 'now',
      async send() {
        const cart = await reloadOrOpenBasket();
        const cartLines = lines.flatMap((line) => findLine(cart, line) ?? []);
        const entryNumbers = cartLines.map(({ entryNumber }) => entryNumber);
        const ids = toCartIds(cart);
        if (entryNumbers.length === 1) {
          const [{ entryNumber, quantity }] = cartLines;
          await CartRepository.removeEntry(await buildCartCall(ids, { quantity }), entryNumber);
        } else if (entryNumbers.length > 1) {
          const call = await buildCartCall(ids, { fields: 'DEFAULT' }, { entryNumbers });
          await CartRepository.removeEntries(call);
        }
      },
    }),
};
