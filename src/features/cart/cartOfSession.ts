import type { UnknownAction } from '@reduxjs/toolkit';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { basketsLeft } from './services/basketsLeft';
import { savedGuestCart } from './services/savedCarts';
import { CartActions } from './state/CartActions';
import type { CreateCart } from './state/CartRequests';

/**
 * A guest finds the last basket of this country again. Hybris opens one for everybody, Broadleaf with the first add.
 */
export async function cartAtStart(): Promise<UnknownAction[]> {
  const saved = (await savedGuestCart()) ?? (await basketsLeft.takeUp());
  if (!saved) return isHybris ? [CartActions.createCart()] : [];
  return [CartActions.getCart({ cartId: saved.code, guid: saved.guid, fields: 'BASIC' })];
}

/** Opens the shopper's basket, and merges the guest's into it. */
export const cartAfterSignIn = (request: CreateCart): UnknownAction[] => [CartActions.createCart(request)];

/** Finishes removals, and puts lines that were set aside back. */
export async function cartBeforeSignOut(): Promise<void> {
  const [{ waitingRemovals }, { setAside }] = await Promise.all([
    import('./services/waitingRemovals'),
    import('./services/setAside'),
  ]);
  await waitingRemovals.current()?.();
  await setAside.bringBack(true);
}

export async function cartAtSignOut(): Promise<void> {
  const { setAside } = await import('./services/setAside');
  await setAside.forgetGuest();
}

/** Tells whether there is a basket to load or to create. */
export const hasCart = async (): Promise<boolean> =>
  isHybris || (await StorageService.isLoggedInUser()) || Boolean(await savedGuestCart());
