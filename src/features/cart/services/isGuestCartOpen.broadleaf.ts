import { readOpenGuestCart } from '../broadleaf/BLCartRepository';
import type { SavedCart } from './savedCarts';

export const isGuestCartOpen = ({ guid }: SavedCart): Promise<boolean> =>
  readOpenGuestCart(guid).then(Boolean, () => false);
