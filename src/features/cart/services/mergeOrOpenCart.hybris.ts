import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';
import { rememberShopperNow } from '@/store/shopperNow';
import {
  buildCartCall,
  findBasketIds,
  readAndStoreCart,
  storeMemberOrNewCart,
  toCartIds,
} from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import { reportIfFails } from '../hybris/reportIfFails';
import { isMissingCart, isRememberedCartGone } from '../missingCart';
import type { Cart } from '../models/Cart.hybris';
import { CartActions } from '../state/CartActions';
import type { CartLevel } from '../state/CartRequests';
import { findMergeableGuestCart } from './mergeableGuestCart';
import { mergeGuestBasket } from './mergeGuestBasket';
import { orderedCarts } from './orderedCarts';
import { readCartUnlessRefused, readRememberedCart } from './readRememberedCart';
import { type SavedCart, savedOwnCart } from './savedCarts';
import { throwIfCartLocked } from './throwIfCartLocked';

/** Merges the guest's cart into the member's, unless it no longer exists. The merged cart may have another code. */
async function mergeIntoBasket(guestCart: SavedCart, isSecondTry = false): Promise<void> {
  const memberIds = (await findBasketIds()) ?? {};
  const { pathParams, params } = await buildCartCall();
  const data = { ...params, oldCartId: memberIds.guid || memberIds.cartId, toMergeCartGuid: guestCart.guid };
  const hasShopperChanged = rememberShopperNow();
  try {
    const { code, guid } = await reportIfFails(CartRepository.mergeCart({ pathParams, data }));
    if (hasShopperChanged()) return;
    await StorageService.saveAndShareCart(code, guid);
    dispatch(CartActions.saveCart({ code, guid }, 'BASIC'));
  } catch (error) {
    if (!isMissingCart(error)) throw error;
    // The member's cart may be the missing one, which this read tells, or the refusal may pass.
    await readAndStoreCart(memberIds, 'BASIC');
    if (!isSecondTry) await mergeIntoBasket(guestCart, true);
  }
}

/** While a missing cart is locked, its order may still fail, and give the goods back: no other cart may open. */
const readSavedCart = (savedCart: SavedCart, level: CartLevel): Promise<Cart> =>
  readAndStoreCart(toCartIds(savedCart), level).catch(async (error) => {
    if (isRememberedCartGone(error)) await throwIfCartLocked(savedCart.code);
    throw error;
  });

/**
 * Opens the cart saved on this phone, or else the back end's, which may be a new one each time. The guest's is merged into
 * a member's.
 */
export async function mergeOrOpenCart(level: CartLevel): Promise<Cart> {
  const guestCart = await findMergeableGuestCart();
  const savedIds = await savedOwnCart();
  const savedCart =
    savedIds && (await readRememberedCart(savedIds.guid, () => readSavedCart(savedIds, level)));
  if (savedCart && !guestCart) return savedCart;
  const memberCart = savedCart?.code ? savedCart : await storeMemberOrNewCart();
  // What is merged into a basket that was just ordered would be lost with it.
  if (await orderedCarts.wasJustOrdered(memberCart.code))
    return readAndStoreCart(toCartIds(memberCart), level);
  if (guestCart?.guid && guestCart.guid !== memberCart.guid) {
    const readBasket = () => readAndStoreCart(toCartIds(memberCart), 'FULL');
    await mergeGuestBasket(guestCart.guid, readBasket, () => mergeIntoBasket(guestCart));
  } else if (guestCart) await removeGuestCartFromLocalStorage();
  return readAndStoreCart((await findBasketIds()) ?? toCartIds(memberCart), level);
}

/** The shopper's cart, or a new one when the back end has forgotten it. */
export async function reloadOrOpenBasket(level: CartLevel = 'FULL'): Promise<Cart> {
  const ids = await findBasketIds();
  const cart = ids && (await readCartUnlessRefused(() => readAndStoreCart(ids, level)));
  return cart ?? mergeOrOpenCart(level);
}

/** Reloads a basket that has refused an article. */
export const reloadOrReplaceBasket = (): Promise<Cart> => reloadOrOpenBasket();
