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
import { findMergeableGuestCart, savedGuestCart } from './savedCarts';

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

async function openCartAndMerge(): Promise<Cart> {
  const memberCart = await storeMemberOrNewCart();
  const guestCart = await findMergeableGuestCart();
  if (!guestCart) return memberCart;
  const isOtherCart = guestCart.guid !== '' && guestCart.guid !== memberCart.guid;
  const cart = isOtherCart ? await mergeGuestCart(memberCart, guestCart) : memberCart;
  await removeGuestCartFromLocalStorage();
  return cart;
}

/** Opens a guest's saved cart, or the member's cart with the guest's merged into it. */
export async function mergeOrOpenCart(level: CartLevel): Promise<Cart> {
  if (shopperNow()) return readAndStoreCart(toCartIds(await openCartAndMerge()), level);
  const savedCart = await savedGuestCart();
  try {
    if (savedCart) return await readAndStoreCart(toCartIds(savedCart), level);
  } catch (error) {
    if (!isMissingCart(error)) throw error;
  }
  return readAndStoreCart(toCartIds(await storeMemberOrNewCart()), level);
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
