import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { StorageService } from '@/storage/StorageService';
import { shopperNow } from '@/store/shopperNow';
import {
  buildCartCall,
  checkoutCartIds,
  currentCartIds,
  getOrCreateCart,
  idsOf,
  readAndStoreCart,
} from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import { isMissingCart } from '../hybris/isMissingCart';
import { reportFailure } from '../hybris/reportFailure';
import type { Cart } from '../models/Cart.hybris';
import type { CartLevel, GetCart } from '../state/CartRequests';
import { handleMergeFailure } from './handleMergeFailure';
import { guestCartToMerge, savedGuestCart } from './savedCarts';
import { isRefused } from './unansweredAdds';
import { unfinishedOrders } from './unfinishedOrders';

export const currentCartId = async (): Promise<string> => (await currentCartIds())?.cartId ?? '';
export const checkoutCartId = async (): Promise<string> => (await checkoutCartIds())?.cartId ?? '';

/** Merges the guest's cart into the shopper's. Drops a cart that is gone or that the back end refuses. */
async function mergeGuestCart(memberCart: Cart, guestCart: { code: string; guid: string }): Promise<Cart> {
  const { pathParams, params } = await buildCartCall();
  const data = { ...params, oldCartId: memberCart.guid, toMergeCartGuid: guestCart.guid };
  const restoreOrder = await unfinishedOrders.suspendForMerge(guestCart.code);
  try {
    const mergedCart = await reportFailure(CartRepository.mergeCart({ pathParams, data }), isRefused);
    await StorageService.saveCart(mergedCart.code, mergedCart.guid);
    return mergedCart;
  } catch (error) {
    if (isMissingCart(error)) await restoreOrder();
    else handleMergeFailure(error);
    return memberCart;
  }
}

async function openMemberCart(): Promise<Cart> {
  const memberCart = await getOrCreateCart();
  const guestCart = await guestCartToMerge();
  if (!guestCart) return memberCart;
  const isAnother = guestCart.guid !== '' && guestCart.guid !== memberCart.guid;
  const cart = isAnother ? await mergeGuestCart(memberCart, guestCart) : memberCart;
  await removeGuestCartFromLocalStorage();
  return cart;
}

/** Opens the stored cart for a guest, and the account's cart for a member, on any phone. */
export async function openCart(fields: CartLevel): Promise<Cart> {
  if (shopperNow()) return readAndStoreCart(idsOf(await openMemberCart()), fields);
  const savedCart = await savedGuestCart();
  try {
    if (savedCart) return await readAndStoreCart(idsOf(savedCart), fields);
  } catch (error) {
    if (!isMissingCart(error)) throw error;
  }
  return readAndStoreCart(idsOf(await getOrCreateCart()), fields);
}

/** The shopper's cart, or a new one when the back end has forgotten it. */
export async function loadCart({ cartId, guid, fields = 'FULL' }: GetCart): Promise<Cart> {
  const ids = (await currentCartIds()) ?? { cartId, guid };
  try {
    if (ids.cartId || ids.guid) return await readAndStoreCart(ids, fields);
  } catch (error) {
    if (!isMissingCart(error)) throw error;
  }
  return openCart(fields);
}
