import { isSignedIn } from '@/features/session/state/isSignedIn';
import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import type { BroadleafCart } from '../broadleaf/BroadleafCart';
import { callAndStore } from '../broadleaf/callAndStore';
import { convertBLCartToCart } from '../broadleaf/convertBLCartToCart';
import { findBasketId, isMissingCart, isOrdered, isReadCartMissing } from '../currentCart';
import type { Cart } from '../models/Cart.broadleaf';
import type { CartLevel } from '../state/CartRequests';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';
import { findMergeableGuestCart, savedGuestCart, savedMemberCart } from './savedCarts';

/** Nothing when the service no longer knows the cart, or another phone has ordered it. */
async function readAndStoreCartUnlessGone(cartId: string): Promise<BroadleafCart | undefined> {
  try {
    const cart = await callAndStore.getCart(cartId);
    // Carts ordered on this phone don't count: the shopper has to hear of the order first. Guests have no other
    // phone.
    const isGone = isSignedIn() && isOrdered(cart) && !(await ordersAwaitingOutcome.isCartLocked(cartId));
    return isGone ? undefined : cart;
  } catch (error) {
    if (isReadCartMissing(error)) return undefined;
    throw error;
  }
}

async function storeGuestOrNewCart(): Promise<BroadleafCart> {
  const savedCart = await savedGuestCart();
  return (savedCart && (await readAndStoreCartUnlessGone(savedCart.guid))) ?? callAndStore.createCart();
}

async function storeMemberOrNewCart(): Promise<BroadleafCart> {
  const savedCart = await savedMemberCart();
  return (
    (await callAndStore.resolveCart(savedCart?.guid)) ??
    // A cart whose payment is awaited is no longer given out, but still has the goods.
    (savedCart && (await readAndStoreCartUnlessGone(savedCart.guid))) ??
    callAndStore.createCart()
  );
}

/** Opens the member's cart with the guest's merged into it. Only a guest's cart that no longer exists is dropped. */
async function openCartAndMerge(): Promise<BroadleafCart> {
  const guestCart = await findMergeableGuestCart();
  if (!guestCart) return storeMemberOrNewCart();
  let cart: BroadleafCart | undefined;
  const resumePolling = await ordersAwaitingOutcome.stopPollingBeforeMerge(guestCart.code);
  try {
    cart = await callAndStore.transferCart(guestCart.guid);
  } catch (error) {
    if (!isMissingCart(error)) {
      await storeMemberOrNewCart();
      throw error;
    }
  }
  if (!cart) await resumePolling();
  await removeGuestCartFromLocalStorage();
  return cart ?? storeMemberOrNewCart();
}

export const mergeOrOpenCart = async (_level: CartLevel): Promise<Cart> =>
  convertBLCartToCart(await (isSignedIn() ? openCartAndMerge() : storeGuestOrNewCart()));

/** The shopper's cart, or a new one when the service has forgotten it. */
export async function reloadOrOpenBasket(level: CartLevel = 'FULL'): Promise<Cart> {
  const id = await findBasketId();
  const cart = id && (await readAndStoreCartUnlessGone(id));
  return cart ? convertBLCartToCart(cart) : mergeOrOpenCart(level);
}
