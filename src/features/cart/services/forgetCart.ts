import { StorageService } from '@/storage/StorageService';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { shopperNow } from '@/store/shopperNow';
import { findBasketId, findCartIdToPay } from '../currentCart';
import { CartActions } from '../state/CartActions';
import { orderChoices } from '../state/orderChoices';
import { cartState } from '../state/sharedCartSelector';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';
import { savedGuestCart } from './savedCarts';

/**
 * Forgets everything about a cart once it is ordered. The basket stays when something else was bought beside it, and so
 * do a guest's cart that waits to be merged, and the payment of any other cart.
 */
export async function forgetCart(cartId: string): Promise<void> {
  if (!cartId) return;
  if ((await findCartIdToPay()) === cartId) dispatch(CartActions.saveBillingDetails(null));
  // The payment of gift cards may just be opening: until then, another cart is still the one to pay.
  const { id, code, guid } = cartState(getState()).separateCart ?? {};
  if ([id, code, guid].includes(cartId)) dispatch(CartActions.setSeparateCart(null));
  const isBasket = (await findBasketId()) === cartId;
  // The goods of an expected order may come back. A guest's cart is found by its saved id alone.
  if ((await ordersAwaitingOutcome.findByCart(cartId))?.told !== 'expected') {
    orderChoices.forget(cartId);
    // The cart may still be saved as a guest's, though its shopper has signed in since.
    if ((await savedGuestCart())?.code === cartId) await StorageService.clearCart(false);
    if (isBasket) await StorageService.clearCart(shopperNow() !== '');
  }
  if (isBasket) dispatch(CartActions.clearCart());
}
