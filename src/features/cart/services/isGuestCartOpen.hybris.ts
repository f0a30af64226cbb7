import { toCartIds } from '../currentCart.hybris';
import { readGuestCart } from '../hybris/readGuestCart';
import type { SavedCart } from './savedCarts';

export const isGuestCartOpen = (cart: SavedCart): Promise<boolean> =>
  readGuestCart(toCartIds(cart)).then(
    ({ code }) => code !== '',
    () => false,
  );
