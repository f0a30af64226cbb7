import { isCartStale } from '../missingCart';
import { BLCartRepository } from './BLCartRepository';
import type { BroadleafCart } from './BroadleafCart';
import { getCheckoutCart, getCurrentCart, storeCartFrom } from './cartInStore';

/**
 * Makes a change to the cart's current version. If another phone has changed the cart meanwhile, the cart is reloaded
 * and the change tried once more.
 */
export async function changeLatestVersion<Answer>(
  cartId: string,
  change: (current: { version?: number }) => Promise<Answer>,
  versionOffset = 0,
): Promise<Answer> {
  const tryToChange = (cart?: BroadleafCart | null) =>
    change({ version: cart ? cart.version + versionOffset : undefined });
  try {
    return await tryToChange([getCurrentCart(), getCheckoutCart()].find((cart) => cart?.id === cartId));
  } catch (error) {
    if (!isCartStale(error)) throw error;
  }
  return tryToChange(await storeCartFrom(BLCartRepository.getCartById(cartId)));
}
