import type { UnknownAction } from '@reduxjs/toolkit';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { guestCartsByCountry } from './services/guestCartsByCountry';
import { savedGuestCart } from './services/savedCarts';
import { CartActions } from './state/CartActions';
import type { OpenCart } from './state/CartRequests';

/**
 * A guest finds the last basket of this country again. Hybris opens one for everybody, Broadleaf with the first add.
 */
export async function restoreGuestCart(): Promise<UnknownAction[]> {
  const savedCart = (await savedGuestCart()) ?? (await guestCartsByCountry.moveCurrentBack());
  if (!savedCart) return isHybris ? [CartActions.openCart()] : [];
  return [CartActions.getCart({ cartId: savedCart.code, guid: savedCart.guid, fields: 'BASIC' })];
}

/** Opens the shopper's basket, and merges the guest's into it. */
export const openCartAfterSignIn = (request: OpenCart): UnknownAction[] => [CartActions.openCart(request)];

/** Finishes removals, and puts lines that were set aside back. */
export async function restoreWholeCart(): Promise<void> {
  const [{ sendWaitingRemovals }, { linesSetAside }] = await Promise.all([
    import('./services/sendWaitingRemovals'),
    import('./services/linesSetAside'),
  ]);
  await sendWaitingRemovals.current()?.();
  await linesSetAside.returnToCart(true);
}

export async function forgetGuestLines(): Promise<void> {
  const { linesSetAside } = await import('./services/linesSetAside');
  await linesSetAside.forgetGuestLines();
}

/** Tells whether there is a basket to load or to create. */
export const canOpenCart = async (): Promise<boolean> =>
  isHybris || (await StorageService.isLoggedInUser()) || Boolean(await savedGuestCart());
