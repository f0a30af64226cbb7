import { CommonActions } from '@react-navigation/native';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { countTenders } from '@/features/cart/models/countTenders';
import { CartService } from '@/features/cart/services/CartService';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { linesSetAside } from '@/features/cart/services/linesSetAside';
import { orderedCarts } from '@/features/cart/services/orderedCarts';
import { CartActions } from '@/features/cart/state/CartActions';
import { orderChoices } from '@/features/cart/state/orderChoices';
import type { ConfirmationParams } from '@/features/confirmation/Confirmation';
import { confirmationEvents } from '@/features/confirmation/services/confirmationEvents';
import { GiftCardActions } from '@/features/giftCards/state/GiftCardActions';
import { GiftCardSelector } from '@/features/giftCards/state/GiftCardSelector';
import { newOrders } from '@/features/orders/services/newOrders';
import { readOrder } from '@/features/orders/services/readOrder';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { isCashWay } from '@/features/orders/waysToPay';
import { attempt } from '@/features/session/state/attempt';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { flagOf } from '@/utils/flagOf';
import { CheckoutService } from '../checkout/CheckoutService';
import { describeEnding } from './describeFailure';
import { isOrdered } from './endOfPayment';
import type { EndedOrder } from './orderOutcome';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';

/** Time for a notice that is only seen once the shopper has closed an alert. */
const BEHIND_ALERT_MS = 15_000;

/** Guests have no purchases to look at, and an order of a guest stays one after a sign-in. */
function noteNewOrder({ order, guestToken }: EndedOrder): void {
  if (order && !guestToken && isSignedIn()) newOrders.note(order);
}

const openConfirmation = (params: Partial<ConfirmationParams>): void =>
  NavigationService.navigationToScreen('basketStack', {
    screen: 'orderConfirmation',
    initial: false,
    params,
  });

/** The shopper has seen the confirmation of this order before it was placed. Until now the basket still had its goods. */
export async function completeShownOrder(
  { cartId, guid }: PlaceOrderRequest,
  endedOrder: EndedOrder,
): Promise<void> {
  const { order, guestToken } = endedOrder;
  orderedCarts.add(cartId, guid);
  await forgetCart(cartId);
  // They couldn't be put back while the cart was locked.
  attempt('Restoring lines', linesSetAside.returnToCart);
  if (!order) return;
  confirmationEvents.bought(readOrder(order), order);
  const isPageOpen = NavigationService.isInFront('orderConfirmation', { cartId });
  // A guest can enter the code of a cash order on its page alone.
  const isCodeDue = guestToken !== undefined && flagOf(order.isOtpRequiredForOrder);
  if (!isPageOpen && !isCodeDue) return;
  dispatch(OrderActions.orderPlaced(order));
  noteNewOrder(endedOrder);
  if (isPageOpen)
    NavigationService.navigation?.dispatch(CommonActions.setParams({ isPendingPayment: false }));
  else openConfirmation({ cartId, guestToken, isPendingPayment: false, isCash: true });
}

function findGiftCardCart({ cartId, guid }: PlaceOrderRequest) {
  const state = getState();
  const carts = [GiftCardSelector.giftCardCart(state), GiftCardSelector.formerCart(state)];
  return carts.find((cart) => cart && [cartId, guid].includes(cart.cartId));
}

/** Opens the confirmation of an order, and forgets its cart with the gift cards in it. */
export async function showConfirmationAndForgetCart(
  request: PlaceOrderRequest,
  endedOrder: EndedOrder,
  openPage: (params: Partial<ConfirmationParams>) => void,
): Promise<void> {
  const { kind, order, guestToken } = endedOrder;
  const { cartId, guid, paymentMode } = request;
  if (kind !== 'expected') orderedCarts.add(cartId, guid);
  // The confirmation reads the order from the store; null, so that it doesn't show the previous one.
  const checkout = CheckoutService.read(getState());
  const deliveryAddress = checkout?.ids.cartId === cartId ? checkout.recipient : undefined;
  dispatch(OrderActions.orderPlaced(order ? { deliveryAddress, ...order } : null));
  noteNewOrder(endedOrder);
  openPage({ cartId, isPendingPayment: kind !== 'placed', guestToken, isCash: isCashWay(paymentMode) });
  const giftCardCart = findGiftCardCart(request);
  if (giftCardCart) dispatch(GiftCardActions.forgetGiftCards(giftCardCart.cartId));
  await forgetCart(cartId);
  // After a sign-in, copies of these cards may be about to be paid.
  if (giftCardCart) dispatch(CartActions.setSeparateCart(null));
  // The next basket begins with the lines that were left out of this order.
  attempt('Restoring lines', linesSetAside.returnToCart);
}

/** Shows how an order has ended to a shopper who has left the payment step, and forgets or reopens the cart. */
export async function showOutcomeAndUpdateCart(
  request: PlaceOrderRequest,
  ending: EndedOrder,
): Promise<void> {
  if (isOrdered(ending.kind)) return showConfirmationAndForgetCart(request, ending, openConfirmation);
  const { title, description } = describeEnding(ending, null);
  AlertHelper.showAlert(title, description);
  // The back end may have locked the cart for the order, or opened another one.
  await attempt('Opening the basket again', async () => {
    const basket = await CartService.mergeOrOpen('FULL');
    // Another cart has the goods and promo codes only. The payment step switches the wallet on again.
    const isMoneyMissing = countTenders(basket) === 0 && !orderChoices.of(basket.code).isWalletUsed;
    if (request.ownMoney && basket.entries.length > 0 && isMoneyMissing)
      AlertHelper.error({ message: I18nService.t('checkOut:addTendersAgain'), duration: BEHIND_ALERT_MS });
  });
  // After a sign-in, the gift cards get their new cart only once their old one isn't ordered.
  if (findGiftCardCart(request)) dispatch(GiftCardActions.loadOrCreateCart({}));
}
