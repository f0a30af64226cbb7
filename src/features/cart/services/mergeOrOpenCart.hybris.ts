import { readModel } from '@/models/model';
import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';
import { rememberShopperNow } from '@/store/shopperNow';
import {
  buildCartCall,
  currentCartState,
  findBasketIds,
  readAndStoreCart,
  storeMemberOrNewCart,
  toCartIds,
} from '../currentCart';
import { CartRepository } from '../hybris/CartRepository';
import { reportIfFails } from '../hybris/reportIfFails';
import { isMissingCart, isRememberedCartGone } from '../missingCart';
import { Cart } from '../models/Cart.hybris';
import { CartActions } from '../state/CartActions';
import type { CartLevel } from '../state/CartRequests';
import { continueFailedOrder } from './continueInBasket';
import { findMergeableGuestCart } from './mergeableGuestCart';
import { mergeGuestBasket } from './mergeGuestBasket';
import { orderedCarts } from './orderedCarts';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';
import { readCartUnlessRefused, readRememberedCart } from './readRememberedCart';
import { type SavedCart, savedOwnCart } from './savedCarts';
import { throwIfCartLocked } from './throwIfCartLocked';

/** True for a guest's basket without goods. Hybris opens one for everybody. */
const isKnownAsEmpty = ({ code }: SavedCart): boolean => {
  const { cart } = currentCartState();
  return cart?.code === code && cart.totalUnitCount === 0;
};

/** The merged cart may have another code. False if the guest's cart no longer exists. */
async function mergeIntoCart(memberCart: SavedCart, guestCart: SavedCart): Promise<boolean> {
  const { pathParams, params } = await buildCartCall();
  const oldCartId = memberCart.guid || memberCart.code;
  const data = { ...params, oldCartId, toMergeCartGuid: guestCart.guid };
  const hasShopperChanged = rememberShopperNow();
  try {
    const { code, guid } = await reportIfFails(CartRepository.mergeCart({ pathParams, data }));
    if (hasShopperChanged()) return true;
    await StorageService.saveAndShareCart(code, guid);
    dispatch(CartActions.saveCart({ code, guid }, 'BASIC'));
    return true;
  } catch (error) {
    if (!isMissingCart(error)) throw error;
    return false;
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
  // Asked first, because the member's cart is about to replace the guest's in the store.
  const hasGuestGoods = guestCart && !isKnownAsEmpty(guestCart);
  const savedIds = await savedOwnCart();
  const savedCart =
    savedIds && (await readRememberedCart(savedIds.guid, () => readSavedCart(savedIds, level)));
  if (savedCart && !guestCart) return savedCart;
  if (!savedCart && !hasGuestGoods && savedIds && (await ordersAwaitingOutcome.hasGoodsOf(savedIds.code))) {
    // A new cart would hide the one in which the goods come back. The first article opens it.
    dispatch(CartActions.clearCart());
    return readModel(Cart, {});
  }
  const memberCart = savedCart?.code ? savedCart : await storeMemberOrNewCart();
  // What is merged into a basket that was just ordered would be lost with it.
  if (await orderedCarts.wasJustOrdered(memberCart.code))
    return readAndStoreCart(toCartIds(memberCart), level);
  if (hasGuestGoods && guestCart.guid !== memberCart.guid)
    await mergeGuestBasket(guestCart, () => mergeIntoCart(memberCart, guestCart));
  else if (guestCart) await removeGuestCartFromLocalStorage();
  const ids = (await findBasketIds()) ?? toCartIds(memberCart);
  const basket = await readAndStoreCart(ids, level);
  const hasOtherGoods = savedIds !== undefined && !savedCart && basket.totalUnitCount > 0;
  return hasOtherGoods && (await continueFailedOrder(savedIds.code)) ? readAndStoreCart(ids, level) : basket;
}

/** The shopper's cart, or a new one when the back end has forgotten it. */
export async function reloadOrOpenBasket(level: CartLevel = 'FULL'): Promise<Cart> {
  const ids = await findBasketIds();
  const cart = ids && (await readCartUnlessRefused(() => readAndStoreCart(ids, level)));
  return cart ?? mergeOrOpenCart(level);
}

/** Reloads a basket that has refused an article. */
export const reloadOrReplaceBasket = (): Promise<Cart> => reloadOrOpenBasket();
