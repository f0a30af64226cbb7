import type { BroadleafCart } from './broadleaf/BroadleafCart';
import { getCheckoutCart, getCurrentCart } from './broadleaf/cartInStore';
import { savedOwnCart } from './services/savedCarts';

/** The cart's id in the store, else the one saved in the last run. */
export async function findBasketId(): Promise<string> {
  const storedId = getCurrentCart()?.id;
  if (storedId) return storedId;
  return (await savedOwnCart())?.guid ?? '';
}

export const findCartIdToPay = async (): Promise<string> => getCheckoutCart()?.id || findBasketId();

/** True for a cart that was ordered, or that the shop has given up: it can be read, but not changed. */
export const isClosed = ({ status }: BroadleafCart): boolean =>
  /^(SUBMITTED|CANCEL|CLOSED|COMPLETE|EXPIRED)/.test(String(status));
