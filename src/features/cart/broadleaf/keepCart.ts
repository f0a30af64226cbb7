import { TokenAccessorService } from '@/api/broadleaf/TokenAccessorService';
import { saveCartToLocalStorage } from '@/storage/cartStorage';
import { StoreProviderService } from '@/store/StoreProviderService';
import { Logger } from '@/utils/Logger';
import { CartActions } from '../state/CartActions';
import { CartSelector } from '../state/CartSelector.broadleaf';
import type { BroadleafCart } from './BroadleafCart';
import { noteCartAlert } from './cartAlerts';

export const heldCart = (): BroadleafCart | null =>
  CartSelector.getBlCart(StoreProviderService.getStore().getState());

/** Keeps a cart that came back: for the screens, and its id for the next run. */
export function saveCartAndCartId(
  cart: BroadleafCart | null | undefined,
  isAfterPaymentSuspend = false,
): void {
  if (!cart) return;
  const { saveCart, saveCartAfterPaymentSuspend } = CartActions;
  saveCartToLocalStorage(cart.id, cart.id, TokenAccessorService.isUserLoggedIn()).catch((error) =>
    Logger.warn('The cart’s id could not be kept', error),
  );
  noteCartAlert(cart);
  StoreProviderService.getStore().dispatch(
    isAfterPaymentSuspend ? saveCartAfterPaymentSuspend(cart) : saveCart(cart),
  );
}

export function kept(cart: BroadleafCart): BroadleafCart {
  saveCartAndCartId(cart);
  return cart;
}
