import { isSignedIn } from '@/features/session/state/isSignedIn';
import { saveCartToLocalStorage } from '@/storage/cartStorage';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { rememberShopperNow } from '@/store/shopperNow';
import { CartActions } from '../state/CartActions';
import { CartSelector } from '../state/CartSelector.broadleaf';
import { BLCartRepository } from './BLCartRepository';
import type { BroadleafCart } from './BroadleafCart';
import { saveRemovedProductNames } from './cartAlerts';

export const getCurrentCart = (): BroadleafCart | null => CartSelector.getBlCart(getState());

/** The cart that is being paid: the basket, or one beside it. */
export const getCheckoutCart = (): BroadleafCart | null => CartSelector.getCheckoutBlCart(getState());

/** Id of a cart that is paid beside the basket. */
const separateCartId = (): string | undefined => {
  const currentCheckoutCart = getCheckoutCart();
  return currentCheckoutCart === getCurrentCart() ? undefined : currentCheckoutCart?.id;
};

/** Stores a returned cart for the screens, and its id for the next run. */
function storeBasketOrSeparateCart(cart: BroadleafCart): void {
  if (cart.id === separateCartId()) {
    dispatch(CartActions.setSeparateCart(cart));
    return;
  }
  saveCartToLocalStorage(cart.id, cart.id, isSignedIn());
  saveRemovedProductNames(cart);
  dispatch(CartActions.saveCart(cart));
}

/** The response to a change may lack the lines or the prices. Then the cart is read, unless this version is known as empty. */
async function readMissingParts<Answer extends BroadleafCart | undefined>(cart: Answer): Promise<Answer> {
  const isKnownAsEmpty = [getCurrentCart(), getCheckoutCart()].some(
    (known) => known?.id === cart?.id && known?.version === cart?.version && !known?.cartItems?.length,
  );
  if (!cart || (cart.cartItems && cart.cartPricing) || isKnownAsEmpty) return cart;
  return BLCartRepository.getCartById(cart.id) as Promise<Answer>;
}

/** Stores the cart that a request returns, if the shopper is still the same by then. */
export async function storeCartFrom<Answer extends BroadleafCart | undefined>(
  request: Promise<Answer>,
): Promise<Answer> {
  const isGuestCart = !isSignedIn();
  const hasShopperChanged = rememberShopperNow();
  const separateId = separateCartId();
  const cart = await readMissingParts(await request);
  // A cart that is paid beside the basket never becomes the basket, even when the shopper has returned to the basket
  // meanwhile.
  if (!cart || (cart.id === separateId && cart.id !== separateCartId())) return cart;
  if (!hasShopperChanged()) storeBasketOrSeparateCart(cart);
  // A shopper who has signed in meanwhile takes over the guest's cart.
  else if (isGuestCart && cart.id !== separateId) await saveCartToLocalStorage(cart.id, cart.id, false);
  return cart;
}
