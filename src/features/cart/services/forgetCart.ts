import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { CartActions } from '../state/CartActions';
import { currentCartId } from './openCart';

/** Forgets everything about a cart once it is ordered. The basket stays when something else was bought beside it. */
export async function forgetCart(cartId: string): Promise<void> {
  const store = StoreProviderService.getStore();
  store.dispatch(CartActions.getBillingDetailsSuccess(null));
  store.dispatch(CartActions.payApart(null));
  if (!cartId || (await currentCartId()) !== cartId) return;
  await StorageService.clearCart(true);
  await StorageService.clearCart(false);
  store.dispatch(CartActions.clearCart());
}
