import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperNow, visitNow } from '@/store/visit';
import { CartRepository } from '../hybris/CartRepository';
import { callFor, idsOf, inCart, makeCart, readCart } from '../hybris/currentCart';
import type { Cart } from '../models/Cart.hybris';
import type { Entries } from '../models/Entries';
import { articlesOf } from '../models/entrySections';
import { CartActions } from '../state/CartActions';
import { cartOf } from '../state/sharedCartSelector';
import { addInTurn } from './addInTurn';
import type { CartChanges } from './CartGatewayTypes';
import { changeCart } from './changeCart';
import { loadCart } from './openCart.hybris';
import { addOnce } from './unansweredAdds';

/** Answers to an add of several products that added nothing. */
const REFUSALS = ['NOSTOCK', 'BUNDLEPROMOTION.NOTAVAILABLE'];

const store = () => StoreProviderService.getStore();

const isSameLine = (one: Entries, other: Entries): boolean =>
  one.productCode === other.productCode && one.updateable === other.updateable;

function findLine(cart: Cart, line: Entries): Entries | undefined {
  const same = articlesOf(cart.entries).filter((entry) => isSameLine(entry, line));
  return same.find(({ entryNumber }) => entryNumber === line.entryNumber) ?? same[0];
}

/** The back end knows lines by their numbers alone, and another phone may have moved them since they were shown. */
async function findLines(lines: readonly Entries[]) {
  const cart = await loadCart({ fields: 'FULL' });
  const entryNumbers = lines.flatMap((line) => findLine(cart, line)?.entryNumber ?? []);
  return { ids: idsOf(cart), entryNumbers };
}

/** Before the cart is read again, its count is all that is known of an add. */
function showCount(basketItemsCount: number): void {
  const { cart } = cartOf(store().getState());
  if (cart) store().dispatch(CartActions.getCartSuccess({ ...cart, basketItemsCount }, 'BASIC'));
}

export const cartChanges: CartChanges = {
  close: (ids) =>
    changeCart({
      name: 'deleteCart',
      async send() {
        const isOver = visitNow();
        await CartRepository.deleteCart(await callFor(ids, { fields: 'FULL' })).finally(async () => {
          if (isOver()) return;
          await StorageService.clearCart(shopperNow() !== '');
          store().dispatch(CartActions.clearCart());
        });
        await readCart(idsOf(await makeCart()), 'BASIC');
      },
    }),

  add: ({ code, quantity, regionCode }) =>
    addInTurn({
      name: 'addToCart',
      readAfter: 'later',
      async send() {
        const isOver = visitNow();
        const params = { fields: 'DEFAULT', opt: ConfigHelper.isAddToCartOptimized() };
        const data = { code, qty: quantity, ...(regionCode && { regionCode }) };
        const { totalQuantity } = await addOnce(`${code}/${quantity}`, (headers) =>
          inCart(async (ids) => CartRepository.addToCart({ ...(await callFor(ids, params, data)), headers })),
        );
        if (!isOver()) showCount(totalQuantity);
      },
    }),

  addMany: ({ productsData, isProductReference = false }) =>
    addInTurn({
      name: 'addMultipleProducts',
      readAfter: 'later',
      async send() {
        const params = { isProductReference, fields: 'FULL' };
        const { statusCode } = await addOnce(JSON.stringify(productsData), (headers) =>
          inCart(async (ids) =>
            CartRepository.addMultipleProducts({ ...(await callFor(ids, params, productsData)), headers }),
          ),
        );
        if (REFUSALS.includes(statusCode.toUpperCase())) throw new ApiClientError(statusCode);
      },
    }),

  setQuantity: (line, quantity) =>
    changeCart({
      name: 'updateProductQty',
      readAfter: 'now',
      async send() {
        const { ids, entryNumbers } = await findLines([line]);
        if (entryNumbers.length === 0) throw new ApiClientError(I18nService.t('checkOut:lineMissing'));
        await CartRepository.updateProductQty(await callFor(ids, {}, { qty: quantity }), entryNumbers[0]);
      },
    }),

  remove: (lines) =>
    changeCart({
      name: 'oosRemoveEntryRequest',
      readAfter: 'now',
      async send() {
        const { ids, entryNumbers } = await findLines(lines);
        if (entryNumbers.length === 1) {
          await CartRepository.deleteProductFromCart(await callFor(ids), entryNumbers[0]);
        } else if (entryNumbers.length > 1) {
          await CartRepository.oosRemoveEntryRequest(
            await callFor(ids, { fields: 'DEFAULT' }, { entryNumbers }),
          );
        }
      },
    }),
};
