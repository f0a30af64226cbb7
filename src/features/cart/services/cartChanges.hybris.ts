import { ApiClientError } from '@/api/ApiClientError';
import { isFinalRefusal } from '@/api/classifyFailure';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { buildCartCall, toCartIds } from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import type { Cart } from '../models/Cart.hybris';
import type { CartLine } from '../models/CartLine';
import { flattenEntries } from '../models/entrySections';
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

/** Without an answer, the removal may still be made, which the cart will show. After a time-out, the shopper decides. */
const ignoreLostAnswer = (removal: Promise<unknown>): Promise<unknown> =>
  removal.catch((error) => {
    if (isFinalRefusal(error) || error.details?.isTimeOut) throw error;
  });

export const cartChanges: CartChanges = {
  async setQuantity(line, quantity) {
    await changeCart({
      // The back end may divide the pieces into several lines, one for each warehouse.
      isMade(cart, { statusCode = '', pieces }) {
        const newPieces = countPieces(cart, line);
        const reason = REASONS_FOR_FEWER[statusCode.toUpperCase()];
        if (reason && newPieces > 0 && newPieces < pieces)
          throw new ApiClientError(I18nService.t(reason, { stock: newPieces, threshold: newPieces }));
        return newPieces === pieces;
      },
      async send() {
        const cart = await reloadOrOpenBasket();
        const cartLine = findLine(cart, line);
        if (!cartLine) throw new ApiClientError(I18nService.t('checkOut:lineMissing'));
        const call = await buildCartCall(toCartIds(cart), {}, { qty: quantity });
        const answer = await CartRepository.setEntryQuantity(call, cartLine.entryNumber);
        return { ...answer, pieces: countPieces(cart, line) - cartLine.quantity + quantity };
      },
    });
  },

  async remove(lines) {
    await changeCart({
      // Until the cart shows it, lines have their old numbers: a second try would remove another one.
      reads: 3,
      isMade: (cart, previousCounts) =>
        lines.every((line, index) => countPieces(cart, line) < previousCounts[index]),
      async send() {
        const cart = await reloadOrOpenBasket();
        const cartLines = lines.flatMap((line) => findLine(cart, line) ?? []);
        const entryNumbers = cartLines.map(({ entryNumber }) => entryNumber);
        const ids = toCartIds(cart);
        if (entryNumbers.length === 1) {
          const [{ entryNumber, quantity }] = cartLines;
          await ignoreLostAnswer(
            CartRepository.removeEntry(await buildCartCall(ids, { quantity }), entryNumber),
          );
        } else if (entryNumbers.length > 1) {
          const call = await buildCartCall(ids, { fields: 'DEFAULT' }, { entryNumbers });
          await ignoreLostAnswer(CartRepository.removeEntries(call));
        }
        // At least 1, so that lines removed by another phone count as removed.
        return lines.map((line) => countPieces(cart, line) || 1);
      },
    });
  },
};
