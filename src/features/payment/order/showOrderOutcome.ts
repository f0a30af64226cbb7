import { CommonActions } from '@react-navigation/native';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { CartService } from '@/features/cart/services/CartService';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { CartActions } from '@/features/cart/state/CartActions';
import { confirmationEvents } from '@/features/confirmation/services/confirmationEvents';
import { GiftCardActions } from '@/features/giftCards/state/GiftCardActions';
import { GiftCardSelector } from '@/features/giftCards/state/GiftCardSelector';
import { readOrder } from '@/features/orders/services/readOrder';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { NavigationService } from '@/navigation/NavigationService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { describeFailure, noOrderYetProblem } from './describeFailure';
import type { OrderOutcome } from './orderOutcome';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';

type Json = Record<string, unknown>;

/**
 * Reports an order whose payment was still being checked as bought, and updates its confirmation. On other pages the
 * shopper isn't interrupted.
 */
export function confirmPendingOrder({ cartId }: Pick<PlaceOrderRequest, 'cartId'>, json: Json): void {
  confirmationEvents.bought({ order: readOrder(json), json });
  if (!NavigationService.isInFront('orderConfirmation', { cartId })) return;
  StoreProviderService.getStore().dispatch(OrderActions.orderPlaced(json));
  NavigationService.navigation?.dispatch(CommonActions.setParams({ isPendingPayment: false }));
}

/** Shows an order's outcome to a shopper who has left the payment step. */
export async function showOrderOutcome(
  { cartId, guid }: Pick<PlaceOrderRequest, 'cartId' | 'guid'>,
  { kind, order, guestToken }: OrderOutcome,
): Promise<void> {
  const { dispatch, getState } = StoreProviderService.getStore();
  const { giftCardCart, formerCart } = GiftCardSelector;
  const giftCards = [giftCardCart(getState()), formerCart(getState())];
  const orderedGiftCards = giftCards.find((cart) => cart && [cartId, guid].includes(cart.cartId));
  if (kind === 'refused' || kind === 'open') {
    const { title, description } = kind === 'open' ? noOrderYetProblem() : describeFailure('', null);
    AlertHelper.showAlert(title, description);
    // The back end may have held the cart back.
    await CartService.open().catch(() => {});
    // After a sign-in, a new cart for the cards had to wait for this.
    if (orderedGiftCards) dispatch(GiftCardActions.fetchGiftCardList({}));
    return;
  }
  dispatch(OrderActions.orderPlaced(order ?? null));
  if (orderedGiftCards) dispatch(GiftCardActions.forgetGiftCards(orderedGiftCards.cartId));
  await forgetCart(cartId);
  // The payment step may show copies of these cards.
  if (orderedGiftCards) dispatch(CartActions.setSeparateCart(null));
  NavigationService.navigationToScreen('basketStack', {
    screen: 'orderConfirmation',
    initial: false,
    params: { cartId, isPendingPayment: kind === 'pending', guestToken },
  });
}
