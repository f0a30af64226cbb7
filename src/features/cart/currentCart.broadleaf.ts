import { isSignedIn } from '@/features/session/state/isSignedIn';
import type { BroadleafCart } from './broadleaf/BroadleafCart';
import { getCheckoutCart, getCurrentCart } from './broadleaf/cartInStore';
import { savedGuestCart, savedMemberCart } from './services/savedCarts';

/** The cart's id in the store, else the one saved in the last run. */
export async function findBasketId(): Promise<string> {
  const storedId = getCurrentCart()?.id;
  if (storedId) return storedId;
  const savedCart = await (isSignedIn() ? savedMemberCart() : savedGuestCart());
  return savedCart?.guid ?? '';
}

export const findCartIdToPay = async (): Promise<string> => getCheckoutCart()?.id || findBasketId();

/** True for an ordered cart: it can be read, but not changed. */
export const isOrdered = ({ status }: BroadleafCart): boolean => status === 'SUBMITTED';
