import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import { buildCartCall, toCartIds } from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import type { Cart } from '../models/Cart.hybris';
import type { CartLine } from '../models/CartLine';
import { listArticleLines } from '../models/entrySections';
import type { CartChanges } from './CartServiceTypes';
import { changeCart } from './changeCart';
import { readOrOpenCart } from './openCart.hybris';

const isSimilarLine = (one: CartLine, other: CartLine): boolean =>
  one.productCode === other.productCode && one.updateable === other.updateable;

const findSimilarLines = (cart: Cart, line: CartLine): CartLine[] =>
  listArticleLines(cart.entries).filter((entry) => isSimilarLine(entry, line));

function findLineOrSimilar(cart: Cart, line: CartLine): CartLine | undefined {
  const similarLines = findSimilarLines(cart, line);
  return similarLines.find(({ entryNumber }) => entryNumber === line.entryNumber) ?? similarLines[0];
}

/** Reloads the cart: the back end knows lines only by their number, which another phone may have changed. */
const reloadOrOpenCart = (): Promise<Cart> => readOrOpenCart({ fields: 'FULL' });

export const cartChanges: CartChanges = {
  setQuantity: (line, quantity) =>
    changeCart({
      isMade: (cart) => findLineOrSimilar(cart, line)?.quantity === quantity,
      async send() {
        const cart = await reloadOrOpenCart();
        const cartLine = findLineOrSimilar(cart, line);
        if (!cartLine) throw new ApiClientError(I18nService.t('checkOut:lineMissing'));
        const call = await buildCartCall(toCartIds(cart), {}, { qty: quantity });
        await CartRepository.setEntryQuantity(call, cartLine.entryNumber);
      },
    }),

  async remove(lines) {
    await changeCart({
      isMade: (cart, previousCounts) =>
        lines.every((line, index) => findSimilarLines(cart, line).length < previousCounts[index]),
      async send() {
        const cart = await reloadOrOpenCart();
        const cartLines = lines.flatMap((line) => findLineOrSimilar(cart, line) ?? []);
        const entryNumbers = cartLines.map(({ entryNumber }) => entryNumber);
        const ids = toCartIds(cart);
        if (entryNumbers.length === 1) {
          const [{ entryNumber, quantity }] = cartLines;
          await CartRepository.removeEntry(await buildCartCall(ids, { quantity }), entryNumber);
        } else if (entryNumbers.length > 1) {
          await CartRepository.removeEntries(
            await buildCartCall(ids, { fields: 'DEFAULT' }, { entryNumbers }),
          );
        }
        // At least 1, so that lines removed by another phone count as removed.
        return lines.map((line) => findSimilarLines(cart, line).length || 1);
      },
    });
  },
};
