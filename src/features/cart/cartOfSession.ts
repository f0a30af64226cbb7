import type { UnknownAction } from '@reduxjs/toolkit';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { shopperNow } from '@/store/visit';
import { waitingRemovals } from './services/addInTurn';
import { CartUtils } from './services/CartUtils';
import { CartActions } from './state/CartActions';
import type { CreateCart } from './state/CartRequests';

/** A guest finds the basket of the last run again. One root's shops open one for everybody, the other's with an add. */
export async function cartAtStart(): Promise<UnknownAction[]> {
  const saved = await CartUtils.getGuestCartId();
  if (!saved) return isHybris ? [CartActions.createCart()] : [];
  return [CartActions.getCart({ cartId: saved.code, guid: saved.guid, fields: 'BASIC' })];
}

/** Opens the shopper's basket, into which the guest's goes. */
export const cartAfterSignIn = (request: CreateCart): UnknownAction[] => [CartActions.createCart(request)];

/** The basket that stays with the account is the one that the shopper has seen. */
export async function cartBeforeSignOut(): Promise<void> {
  await waitingRemovals.current()?.();
  const { setAside } = await import('./services/setAside');
  await setAside.bringBack(true);
}

/** Whether there is a basket to read, or one to be opened. */
export const hasCart = async (): Promise<boolean> =>
  isHybris || (await StorageService.isLoggedInUser()) || Boolean(await CartUtils.getGuestCartId());

/** Whether what a guest chose has yet to come into the basket of the shopper who has signed in. */
export const isMergeDue = async (): Promise<boolean> =>
  shopperNow() !== '' && Boolean(await CartUtils.getGuestCartId());
