import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperNow } from '@/store/visit';
import { CartActions } from '../state/CartActions';
import { currentCartId } from './openCart';

/**
 * Forgets everything about a cart once it is ordered. The basket stays when something else was bought beside it, and so
 * does a guest's cart that waits to be merged.
 */
export async function forgetCart(cartId: string): Promise<void> {
  const store = StoreProviderService.getStore();
  store.dispatch(CartActions.getBillingDetailsSuccess(null));
  store.dispatch(CartActions.payApart(null));
  if (!cartId || (await currentCartId()) !== cartId) return;
  await StorageService.clearCart(shopperNow() !== '');
  store.dispatch(CartActions.clearCart());
}
