import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import { buildCartCall, idsOf } from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import type { Cart } from '../models/Cart.hybris';
import type { CartLine } from '../models/CartLine';
import { articlesOf } from '../models/entrySections';
import type { CartChanges } from './CartServiceTypes';
import { changeCart } from './changeCart';
import { loadCart } from './openCart.hybris';

const isSameLine = (one: CartLine, other: CartLine): boolean =>
  one.productCode === other.productCode && one.updateable === other.updateable;

const linesLike = (cart: Cart, line: CartLine): CartLine[] =>
  articlesOf(cart.entries).filter((entry) => isSameLine(entry, line));

function findLine(cart: Cart, line: CartLine): CartLine | undefined {
  const similarLines = linesLike(cart, line);
  return similarLines.find(({ entryNumber }) => entryNumber === line.entryNumber) ?? similarLines[0];
}

/** Reloads the cart: the back end knows lines only by their number, which another phone may have changed. */
const reloadCart = (): Promise<Cart> => loadCart({ fields: 'FULL' });

export const cartChanges: CartChanges = {
  setQuantity: (line, quantity) =>
    changeCart({
      isMade: (cart) => findLine(cart, line)?.quantity === quantity,
      async send() {
        const cart = await reloadCart();
        const cartLine = findLine(cart, line);
        if (!cartLine) throw new ApiClientError(I18nService.t('checkOut:lineMissing'));
        const call = await buildCartCall(idsOf(cart), {}, { qty: quantity });
        await CartRepository.updateProductQty(call, cartLine.entryNumber);
      },
    }),

  async remove(lines) {
    await changeCart({
      isMade: (cart, previousCounts) =>
        lines.every((line, at) => linesLike(cart, line).length < previousCounts[at]),
      async send() {
        const cart = await reloadCart();
        const cartLines = lines.flatMap((line) => findLine(cart, line) ?? []);
        const entryNumbers = cartLines.map(({ entryNumber }) => entryNumber);
        const ids = idsOf(cart);
        if (entryNumbers.length === 1) {
          const [{ entryNumber, quantity }] = cartLines;
          await CartRepository.deleteProductFromCart(await buildCartCall(ids, { quantity }), entryNumber);
        } else if (entryNumbers.length > 1) {
          await CartRepository.oosRemoveEntryRequest(
            await buildCartCall(ids, { fields: 'DEFAULT' }, { entryNumbers }),
          );
        }
        // At least 1, so that lines removed by another phone count as removed.
        return lines.map((line) => linesLike(cart, line).length || 1);
      },
    });
  },
};
