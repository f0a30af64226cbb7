import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { StorageService } from '@/storage/StorageService';
import { shopperNow } from '@/store/shopperNow';
import {
  buildCartCall,
  findBasketIds,
  readAndStoreCart,
  storeMemberOrNewCart,
  toCartIds,
} from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import { isMissingCart } from '../hybris/isMissingCart';
import { reportIfFails } from '../hybris/reportIfFails';
import type { Cart } from '../models/Cart.hybris';
import type { CartLevel } from '../state/CartRequests';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';
import { findMergeableGuestCart, savedGuestCart, savedMemberCart } from './savedCarts';

/** Merges the guest's cart into the shopper's, unless it no longer exists. */
async function mergeGuestCart(memberCart: Cart, guestCart: { code: string; guid: string }): Promise<Cart> {
  const { pathParams, params } = await buildCartCall();
  const data = { ...params, oldCartId: memberCart.guid, toMergeCartGuid: guestCart.guid };
  const resumePolling = await ordersAwaitingOutcome.stopPollingBeforeMerge(guestCart.code);
  try {
    const mergedCart = await reportIfFails(CartRepository.mergeCart({ pathParams, data }));
    await StorageService.saveAndShareCart(mergedCart.code, mergedCart.guid);
    return mergedCart;
  } catch (error) {
    if (!isMissingCart(error)) throw error;
    await resumePolling();
    return memberCart;
  }
}

async function readSavedCart(level: CartLevel): Promise<Cart | undefined> {
  const savedCart = await (shopperNow() ? savedMemberCart() : savedGuestCart());
  try {
    return savedCart && (await readAndStoreCart(toCartIds(savedCart), level));
  } catch (error) {
    if (isMissingCart(error)) return undefined;
    throw error;
  }
}

/**
 * Opens the cart saved on this phone, or else the back end's, which may be a new one each time. The guest's is merged into
 * a member's.
 */
export async function mergeOrOpenCart(level: CartLevel): Promise<Cart> {
  const savedCart = await readSavedCart(level);
  const guestCart = shopperNow() ? await findMergeableGuestCart() : undefined;
  if (savedCart && !guestCart) return savedCart;
  let cart = savedCart?.code ? savedCart : await storeMemberOrNewCart();
  if (guestCart) {
    const isOtherCart = guestCart.guid !== '' && guestCart.guid !== cart.guid;
    if (isOtherCart) cart = await mergeGuestCart(cart, guestCart);
    await removeGuestCartFromLocalStorage();
  }
  return readAndStoreCart(toCartIds(cart), level);
}

/** The shopper's cart, or a new one when the back end has forgotten it. */
export async function reloadOrOpenBasket(level: CartLevel = 'FULL'): Promise<Cart> {
  const ids = await findBasketIds();
  try {
    if (ids) return await readAndStoreCart(ids, level);
  } catch (error) {
    if (!isMissingCart(error)) throw error;
  }
  return mergeOrOpenCart(level);
}
