import { ApiClientError } from '@/api/ApiClientError';
import { apiErrorMessage } from '@/api/apiErrorMessage';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { readModel } from '@/models/model';
import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { type CartCall, CartRepository } from './hybris/CartRepository';
import { reportIfFails } from './hybris/reportIfFails';
import { Cart } from './models/Cart.hybris';
import { orderedCarts } from './services/orderedCarts';
import { ordersAwaitingOutcome } from './services/ordersAwaitingOutcome';
import { savedOwnCart } from './services/savedCarts';
import { CartActions } from './state/CartActions';
import type { CartIds, CartLevel } from './state/CartRequests';
import type { CartState } from './state/cartReducer';
import { cartState } from './state/sharedCartSelector';

// These functions run as steps of `changeCart`. Calling it here would wait forever.

type Fields = Record<string, unknown>;

/** The back end sometimes answers with an empty code. */
const MAX_TRIES = 3;

export const currentCartState = (): CartState => cartState(getState());

export const toCartIds = ({ code, guid }: { code: string; guid: string }): CartIds => ({
  cartId: code,
  guid,
});

export async function buildCartCall(
  ids: CartIds = {},
  params: Fields = {},
  data?: Fields,
): Promise<CartCall> {
  return {
    pathParams: { ...(await CommonService.getUserBasePathParams()), ...ids },
    params: { appId: ConfigHelper.getAppId(), ...params },
    data,
  };
}

/** The cart's ids in the store, else those saved in the last run. */
export async function findBasketIds(): Promise<CartIds | undefined> {
  const { cart } = currentCartState();
  if (cart?.code) return toCartIds(cart as { code: string; guid: string });
  const savedCart = await savedOwnCart();
  const isGone = savedCart && (await ordersAwaitingOutcome.hasGoodsOf(savedCart.code));
  return savedCart && !isGone ? toCartIds(savedCart) : undefined;
}

export const findBasketId = async (): Promise<string> => (await findBasketIds())?.cartId ?? '';

/** Ids of the cart to pay: the basket, or a purchase beside it. */
export async function findCartIdsToPay(): Promise<CartIds | undefined> {
  const checkoutCart = currentCartState().billingDetails?.cart;
  return checkoutCart ? toCartIds(checkoutCart as { code: string; guid: string }) : findBasketIds();
}

export const findCartIdToPay = async (): Promise<string> => (await findCartIdsToPay())?.cartId ?? '';

/**
 * Gets the member's cart, or a new one for a guest, and stores it in place of the current one. A failure leaves the
 * current one.
 */
export async function storeMemberOrNewCart(): Promise<Cart> {
  const hasShopperChanged = rememberShopperNow();
  for (let tries = 0; tries < MAX_TRIES; tries += 1) {
    const cart = await CartRepository.createCart(await buildCartCall({}, { fields: 'BASIC' }));
    if (!cart.code) continue;
    const isOrdered = await orderedCarts.wasJustOrdered(cart.code);
    // Another shopper may have signed in meanwhile, who must not get this cart.
    if (hasShopperChanged()) break;
    if (!isOrdered) {
      await StorageService.saveAndShareCart(cart.code, cart.guid);
      const { code, guid } = cart;
      // Only a read tells what a member's cart holds already.
      dispatch(CartActions.saveCart(shopperNow() ? { code, guid } : cart, 'BASIC'));
    }
    return cart;
  }
  throw new ApiClientError(apiErrorMessage());
}

export async function readAndStoreCart(ids: CartIds, level: CartLevel): Promise<Cart> {
  const hasShopperChanged = rememberShopperNow();
  const isOptimized = ConfigHelper.isGetCartOptimized();
  const call = await buildCartCall(ids, { fields: level, opt: isOptimized });
  const cart = await reportIfFails(CartRepository.getCart(call));
  const isOrdered = await orderedCarts.wasJustOrdered(cart.code);
  if (hasShopperChanged()) return cart;
  if (isOrdered) {
    // The basket is asked for again when it is next looked at.
    dispatch(CartActions.clearCart());
    return readModel(Cart, {});
  }
  // An optimised answer lacks the points. The old ones stay until the next ones arrive.
  const { cart: previousCart } = currentCartState();
  if (isOptimized && previousCart?.code === cart.code)
    cart.totalLoyaltyPoints ||= Number(previousCart.totalLoyaltyPoints ?? 0);
  dispatch(CartActions.saveCart(cart, level));
  return cart;
}
