import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { StorageService } from '@/storage/StorageService';
import { shopperNow } from '@/store/shopperNow';
import { callFor, currentIds, idsOf, makeCart, paidIds, readAndStoreCart } from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import { isMissingCart } from '../hybris/isMissingCart';
import { reportFailure } from '../hybris/reportFailure';
import type { Cart } from '../models/Cart.hybris';
import type { CartLevel, GetCart } from '../state/CartRequests';
import { leaveOutGuestCart } from './leaveOutGuestCart';
import { guestCartToMerge, savedGuestCart } from './savedCarts';
import { isRefused } from './unansweredAdds';
import { unfinishedOrders } from './unfinishedOrders';

export const currentCartId = async (): Promise<string> => (await currentIds())?.cartId ?? '';
export const paidCartId = async (): Promise<string> => (await paidIds())?.cartId ?? '';

/** Merges the guest's cart into the shopper's. Drops a cart that is gone or that the back end refuses. */
async function merged(own: Cart, guests: { code: string; guid: string }): Promise<Cart> {
  const { pathParams, params } = await callFor();
  const data = { ...params, oldCartId: own.guid, toMergeCartGuid: guests.guid };
  const restoreOrder = await unfinishedOrders.suspendForMerge(guests.code);
  try {
    const both = await reportFailure(CartRepository.mergeCart({ pathParams, data }), isRefused);
    await StorageService.saveCart(both.code, both.guid);
    return both;
  } catch (error) {
    if (isMissingCart(error)) await restoreOrder();
    else leaveOutGuestCart(error);
    return own;
  }
}

async function openOwn(): Promise<Cart> {
  const own = await makeCart();
  const guests = await guestCartToMerge();
  if (!guests) return own;
  const isAnother = guests.guid !== '' && guests.guid !== own.guid;
  const cart = isAnother ? await merged(own, guests) : own;
  await removeGuestCartFromLocalStorage();
  return cart;
}

/** Opens the stored cart for a guest, and the account's cart for a member, on any phone. */
export async function openCart(fields: CartLevel): Promise<Cart> {
  if (shopperNow()) return readAndStoreCart(idsOf(await openOwn()), fields);
  const saved = await savedGuestCart();
  try {
    if (saved) return await readAndStoreCart(idsOf(saved), fields);
  } catch (error) {
    if (!isMissingCart(error)) throw error;
  }
  return readAndStoreCart(idsOf(await makeCart()), fields);
}

/** The shopper's cart, or a new one when the back end has forgotten it. */
export async function loadCart({ cartId, guid, fields = 'FULL' }: GetCart): Promise<Cart> {
  const ids = (await currentIds()) ?? { cartId, guid };
  try {
    if (ids.cartId || ids.guid) return await readAndStoreCart(ids, fields);
  } catch (error) {
    if (!isMissingCart(error)) throw error;
  }
  return openCart(fields);
}
