import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperNow } from '@/store/shopperNow';
import { CartActions } from '../state/CartActions';
import { checkoutCartId, currentCartId } from './openCart';
import { savedGuestCart } from './savedCarts';

/**
 * Forgets everything about a cart once it is ordered. The basket stays when something else was bought beside it, and so
 * do a guest's cart that waits to be merged, and the payment of any other cart.
 */
export async function forgetCart(cartId: string): Promise<void> {
  if (!cartId) return;
  const store = StoreProviderService.getStore();
  if ((await checkoutCartId()) === cartId) {
    store.dispatch(CartActions.getBillingDetails.done(null));
    store.dispatch(CartActions.setSeparateCart(null));
  }
  const isBasket = (await currentCartId()) === cartId;
  // Also that of a guest who has signed in since.
  if ((await savedGuestCart())?.code === cartId) await StorageService.clearCart(false);
  if (!isBasket) return;
  await StorageService.clearCart(shopperNow() !== '');
  store.dispatch(CartActions.clearCart());
}
