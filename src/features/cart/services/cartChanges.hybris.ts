import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import { callFor, idsOf } from '../currentCart';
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
  const same = linesLike(cart, line);
  return same.find(({ entryNumber }) => entryNumber === line.entryNumber) ?? same[0];
}

/** Reloads the cart: the back end knows lines only by their number, which another phone may have changed. */
const currentCart = (): Promise<Cart> => loadCart({ fields: 'FULL' });

export const cartChanges: CartChanges = {
  setQuantity: (line, quantity) =>
    changeCart({
      isMade: (cart) => findLine(cart, line)?.quantity === quantity,
      async send() {
        const cart = await currentCart();
        const found = findLine(cart, line);
        if (!found) throw new ApiClientError(I18nService.t('checkOut:lineMissing'));
        const call = await callFor(idsOf(cart), {}, { qty: quantity });
        await CartRepository.updateProductQty(call, found.entryNumber);
      },
    }),

  async remove(lines) {
    await changeCart({
      isMade: (cart, before) => lines.every((line, at) => linesLike(cart, line).length < before[at]),
      async send() {
        const cart = await currentCart();
        const found = lines.flatMap((line) => findLine(cart, line) ?? []);
        const entryNumbers = found.map(({ entryNumber }) => entryNumber);
        const ids = idsOf(cart);
        if (entryNumbers.length === 1) {
          const [{ entryNumber, quantity }] = found;
          await CartRepository.deleteProductFromCart(await callFor(ids, { quantity }), entryNumber);
        } else if (entryNumbers.length > 1) {
          await CartRepository.oosRemoveEntryRequest(
            await callFor(ids, { fields: 'DEFAULT' }, { entryNumbers }),
          );
        }
        // At least 1, so that lines removed by another phone count as removed.
        return lines.map((line) => linesLike(cart, line).length || 1);
      },
    });
  },
};
