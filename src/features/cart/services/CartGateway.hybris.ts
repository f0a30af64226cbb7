import { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { StorageService } from '@/storage/StorageService';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { CartRepository } from '../hybris/CartRepository';
import {
  callFor,
  currentIds,
  dispatch,
  idsOf,
  inCart,
  isSignedIn,
  makeCart,
  readCart,
} from '../hybris/currentCart';
import { isMissingCart } from '../hybris/isMissingCart';
import type { Cart } from '../models/Cart.hybris';
import type { Entries } from '../models/Entries';
import { CartActions } from '../state/CartActions';
import type { CartIds, CartLevel } from '../state/CartRequests';
import { CartSelector } from '../state/CartSelector.hybris';
import type { Gateway } from './CartGatewayTypes';
import { CartUtils } from './CartUtils';
import { changeCart } from './cartChangeQueue';
import { inWords } from './inWords';
import { addOnce } from './unansweredAdds';

/** Answers to an add of several products that added nothing. */
const REFUSALS = ['NOSTOCK', 'BUNDLEPROMOTION.NOTAVAILABLE'];

const state = () => StoreProviderService.getStore().getState();

const isRefused = (error: unknown): boolean =>
  error instanceof ApiClientError && error.details.statusCode === HttpStatusCode.BadRequest;

/** The guest's cart goes into the shopper's. One that the back end does not take is given up. */
async function mergeGuestCart(own: Cart): Promise<Cart> {
  if (!(await CartUtils.isMergeCart(isSignedIn(), own.guid))) return own;
  const guests = await CartUtils.getGuestCartId();
  const { pathParams, params } = await callFor();
  let merged = own;
  try {
    const data = { ...params, oldCartId: own.guid, toMergeCartGuid: guests?.guid };
    merged = await CartRepository.mergeCart({ pathParams, data });
    await StorageService.saveCart(merged.code, merged.guid);
    dispatch(CartActions.mergeCartSuccess(merged));
  } catch (error) {
    if (!isRefused(error)) throw error;
  }
  await CartUtils.removeGuestCartFromLocalStorage();
  return merged;
}

/** A guest goes on with the kept cart. A shopper finds the own one again, on every phone. */
async function openNow(fields: CartLevel): Promise<Cart> {
  const saved = isSignedIn() ? undefined : await CartUtils.getGuestCartId();
  try {
    if (saved) return await readCart(idsOf(saved), fields);
  } catch (error) {
    if (!isMissingCart(error)) throw error;
  }
  return readCart(idsOf(await mergeGuestCart(await makeCart())), fields);
}

/** The lines as they stand now; their numbers change with every removal. */
async function freshCart(): Promise<{ ids: CartIds; cart: Cart }> {
  const ids = (await currentIds()) ?? {};
  const held = CartSelector.isCartDirty(state()) ? null : CartSelector.getBasketData(state());
  return { ids, cart: held ?? (await readCart(ids, 'FULL')) };
}

const isSameLine = (one: Entries, other: Entries): boolean =>
  one.productCode === other.productCode && one.updateable === other.updateable;

function findLine(cart: Cart, line: Entries): Entries | undefined {
  const same = cart.entries
    .flatMap((entry) => (entry.hasEntries ? entry.entries : [entry]))
    .filter((entry) => isSameLine(entry, line));
  return same.find(({ entryNumber }) => entryNumber === line.entryNumber) ?? same[0];
}

/** The change is made, whatever becomes of this read: the basket then offers to load again. */
async function showChange(ids: CartIds): Promise<void> {
  dispatch(CartActions.markCartDirty(true));
  await inWords(readCart(ids, 'FULL'), 'checkOut:basketNotLoaded').catch((error) =>
    dispatch(CartActions.getCartFailure(messageOf(error))),
  );
}

async function removeNumbers(ids: CartIds, entryNumbers: readonly number[]): Promise<void> {
  if (entryNumbers.length === 1) {
    await CartRepository.deleteProductFromCart(await callFor(ids), entryNumbers[0]);
  } else if (entryNumbers.length > 1) {
    await CartRepository.oosRemoveEntryRequest(await callFor(ids, { fields: 'DEFAULT' }, { entryNumbers }));
  }
}

const heldPieces = (code: string): number =>
  CartSelector.getBasketData(state())?.entries.find(({ productCode }) => productCode === code)?.quantity ?? 0;

/** Before the cart is read again, its count is all that is known of an add. */
function showCount(count: number): void {
  const cart = CartSelector.getCart(state());
  if (!cart) return;
  cart.basketItemsCount = count;
  dispatch(CartActions.getCartSuccess(cart, 'BASIC'));
}

/** Takes its turn among the changes, and tells a failure in the shopper's words. */
const inTurn = <Answer>(step: () => Promise<Answer>, unknownReason?: TextKey): Promise<Answer> =>
  inWords(changeCart(step), unknownReason);

export const CartGateway: Gateway = {
  open: ({ basketLogin = false } = {}) =>
    inTurn(async () => {
      const cart = await openNow(basketLogin ? 'FULL' : 'BASIC');
      dispatch(CartActions.createCartSuccess(cart));
      return cart;
    }, 'checkOut:basketNotLoaded'),

  read: ({ cartId, guid, fields = 'FULL' }) =>
    inTurn(async () => {
      const ids = (await currentIds()) ?? { cartId, guid };
      try {
        if (ids.cartId || ids.guid) return await readCart(ids, fields);
      } catch (error) {
        if (!isMissingCart(error)) throw error;
      }
      return openNow(fields);
    }, 'checkOut:basketNotLoaded'),

  close: (ids) =>
    inTurn(async () => {
      await CartRepository.deleteCart(await callFor(ids, { fields: 'FULL' })).finally(async () => {
        await StorageService.clearCart(isSignedIn());
        dispatch(CartActions.clearCart());
      });
      await readCart(idsOf(await makeCart()), 'BASIC');
    }),

  add: ({ code, quantity, regionCode }) =>
    inTurn(async () => {
      const params = { fields: 'DEFAULT', opt: ConfigHelper.isAddToCartOptimized() };
      const data = { code, qty: quantity, ...(regionCode && { regionCode }) };
      const { totalQuantity } = await inCart((ids) =>
        addOnce(`${code}/${quantity}`, heldPieces(code), async (headers) =>
          CartRepository.addToCart({ ...(await callFor(ids, params, data)), headers }),
        ),
      );
      showCount(totalQuantity);
      dispatch(CartActions.markCartDirty(true));
    }, 'discovery:failedToAddCart'),

  addMany: ({ productsData, isProductReference = false }) =>
    inTurn(async () => {
      const article = JSON.stringify(productsData);
      const held = productsData.addToCartProductData.reduce(
        (sum, { productCode }) => sum + heldPieces(productCode),
        0,
      );
      const { statusCode } = await inCart((ids) =>
        addOnce(article, held, async (headers) =>
          CartRepository.addMultipleProducts({
            ...(await callFor(ids, { isProductReference, fields: 'FULL' }, productsData)),
            headers,
          }),
        ),
      );
      if (REFUSALS.includes(statusCode.toUpperCase())) throw new ApiClientError(statusCode);
      dispatch(CartActions.markCartDirty(true));
    }, 'discovery:failedToAddCart'),

  setQuantity: (line, quantity) =>
    inTurn(async () => {
      const { ids, cart } = await freshCart();
      const entry = findLine(cart, line);
      if (!entry) throw new ApiClientError(I18nService.t('checkOut:lineMissing'));
      await CartRepository.updateProductQty(await callFor(ids, {}, { qty: quantity }), entry.entryNumber);
      await showChange(ids);
    }),

  remove: (lines) =>
    inTurn(async () => {
      const { ids, cart } = await freshCart();
      const entryNumbers = lines.flatMap((line) => findLine(cart, line)?.entryNumber ?? []);
      await removeNumbers(ids, entryNumbers);
      if (entryNumbers.length > 0) await showChange(ids);
    }),

  removeByNumber: (entryNumbers) =>
    inTurn(async () => {
      const ids = (await currentIds()) ?? {};
      await removeNumbers(ids, entryNumbers);
      dispatch(CartActions.markCartDirty(true));
    }),
};
