import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import { CartRepository } from '../hybris/CartRepository';
import { callFor, idsOf, inCart } from '../hybris/currentCart';
import type { Cart } from '../models/Cart.hybris';
import type { Entries } from '../models/Entries';
import { articlesOf } from '../models/entrySections';
import { CartActions } from '../state/CartActions';
import { cartOf } from '../state/sharedCartSelector';
import { addInTurn } from './addInTurn';
import { addToBasketOnce } from './addToBasketOnce';
import type { CartChanges } from './CartGatewayTypes';
import { changeCart } from './changeCart';
import { loadCart } from './openCart.hybris';

/** Answers to an add of several products that added nothing. */
const REFUSALS = ['NOSTOCK', 'BUNDLEPROMOTION.NOTAVAILABLE'];

const store = () => StoreProviderService.getStore();

const isSameLine = (one: Entries, other: Entries): boolean =>
  one.productCode === other.productCode && one.updateable === other.updateable;

const linesLike = (cart: Cart, line: Entries): Entries[] =>
  articlesOf(cart.entries).filter((entry) => isSameLine(entry, line));

function findLine(cart: Cart, line: Entries): Entries | undefined {
  const same = linesLike(cart, line);
  return same.find(({ entryNumber }) => entryNumber === line.entryNumber) ?? same[0];
}

/** The back end knows lines by their numbers alone, and another phone may have moved them since they were shown. */
const currentCart = (): Promise<Cart> => loadCart({ fields: 'FULL' });

/** Before the cart is read again, its count is all that is known of an add. */
function showCount(basketItemsCount: number): void {
  const { cart } = cartOf(store().getState());
  if (cart) store().dispatch(CartActions.getCartSuccess({ ...cart, basketItemsCount }, 'BASIC'));
}

export const cartChanges: CartChanges = {
  add: ({ code, quantity, regionCode }) =>
    addInTurn({
      name: 'addToCart',
      readAfter: 'later',
      async send() {
        const isOver = visitNow();
        const params = { fields: 'DEFAULT', opt: ConfigHelper.isAddToCartOptimized() };
        const data = { code, qty: quantity, ...(regionCode && { regionCode }) };
        const answer = await addToBasketOnce(data, quantity, () =>
          inCart(async (ids) => CartRepository.addToCart(await callFor(ids, params, data))),
        );
        if (answer && !isOver()) showCount(answer.totalQuantity);
      },
    }),

  addMany: ({ productsData, isProductReference = false }) =>
    addInTurn({
      name: 'addMultipleProducts',
      readAfter: 'later',
      async send() {
        const params = { isProductReference, fields: 'FULL' };
        const pieces = productsData.addToCartProductData.reduce((sum, { quantity }) => sum + quantity, 0);
        const answer = await addToBasketOnce(productsData, pieces, () =>
          inCart(async (ids) => CartRepository.addMultipleProducts(await callFor(ids, params, productsData))),
        );
        const { statusCode = '' } = answer ?? {};
        if (REFUSALS.includes(statusCode.toUpperCase())) throw new ApiClientError(statusCode);
      },
    }),

  setQuantity: (line, quantity) =>
    changeCart({
      name: 'updateProductQty',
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
      name: 'oosRemoveEntryRequest',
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
        // A line that somebody has removed meanwhile counts as one.
        return lines.map((line) => linesLike(cart, line).length || 1);
      },
    });
  },
};
