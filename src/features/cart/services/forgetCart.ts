import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperNow } from '@/store/visit';
import { CartActions } from '../state/CartActions';
import { currentCartId } from './openCart';

/**
 * After an order nothing of its cart may come back. What was bought beside the basket leaves that alone, and what a guest
 * chose before the sign-in still waits for the next one.
 */
export async function forgetCart(cartId: string): Promise<void> {
  const store = StoreProviderService.getStore();
  store.dispatch(CartActions.getBillingDetailsSuccess(null));
  store.dispatch(CartActions.payApart(null));
  if (!cartId || (await currentCartId()) !== cartId) return;
  await StorageService.clearCart(shopperNow() !== '');
  store.dispatch(CartActions.clearCart());
}
