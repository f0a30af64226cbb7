import { isCartStale } from '../missingCart';
import { BLCartRepository } from './BLCartRepository';
import { getCheckoutCart, getCurrentCart, storeCartFrom } from './cartInStore';
import type { CartOptions } from './createCartCaller';

/**
 * Makes a change to the cart's current version. If another phone has changed the cart meanwhile, the cart is reloaded
 * and the change tried once more.
 */
export async function changeLatestVersion<Answer>(
  cartId: string,
  change: (options: CartOptions) => Promise<Answer>,
  options: CartOptions = {},
  versionOffset = 0,
): Promise<Answer> {
  const localCart = [getCurrentCart(), getCheckoutCart()].find((cart) => cart?.id === cartId);
  const version = localCart ? Math.max(localCart.version, options.version ?? 0) : options.version;
  try {
    return await change({ ...options, version: version === undefined ? version : version + versionOffset });
  } catch (error) {
    if (!isCartStale(error)) throw error;
  }
  const latestCart = await storeCartFrom(BLCartRepository.getCartById(cartId));
  return change({ ...options, version: latestCart.version + versionOffset });
}
