import { AlertHelper } from '@/components/notice/AlertHelper';
import { forgetCart } from '@/features/cart/services/forgetCart';
import type { OrderOutcome } from '@/features/orders/orderOutcome';
import type { OrderWish } from '@/features/orders/services/OrderGatewayTypes';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteNames } from '@/navigation/RouteNames';
import { checkoutRouteNames } from '@/navigation/routes/checkoutRoutes';
import { StoreProviderService } from '@/store/StoreProviderService';
import { unfinishedOrder } from './unfinishedOrder';

/** What was sent just before the app was closed may still be under way. */
const SECOND_LOOK = 4000;

const ask = (wish: OrderWish) =>
  new Promise<OrderOutcome>((resolve) => {
    StoreProviderService.getStore().dispatch(
      OrderActions.placeOrder({ ...wish, isLookUp: true, onCallback: ({ outcome }) => resolve(outcome) }),
    );
  });

const isOpen = ({ kind, code }: OrderOutcome): boolean => kind === 'unknown' || (kind === 'refused' && !code);

/** Tells whoever left in the middle of an order whether it stands. */
export async function resumeOrder(): Promise<void> {
  const wish = await unfinishedOrder.find();
  if (!wish) return;
  let outcome = await ask(wish);
  if (isOpen(outcome)) {
    await new Promise((resolve) => setTimeout(resolve, SECOND_LOOK));
    outcome = await ask(wish);
  }
  const { t } = I18nService;
  // Nobody knows yet: the next start asks again.
  if (outcome.kind === 'unknown') {
    AlertHelper.showAlert(t('checkOut:maybePlaced'), t('checkOut:maybePlacedText'));
    return;
  }
  await unfinishedOrder.forget();
  if (outcome.kind === 'refused') {
    AlertHelper.showAlert(t('checkOut:notPlaced'), t('checkOut:ordersStillThere'));
    return;
  }
  await forgetCart(wish.cartId);
  NavigationService.navigationToScreen(RouteNames.basketStack, {
    screen: checkoutRouteNames(RouteNames.basketStack).orderConfirmation,
    initial: false,
    params: { isFromBasket: true, response: outcome.order, isPendingPayment: outcome.kind === 'pending' },
  });
}
