import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { readOrder } from '@/features/orders/services/readOrder';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { StoreProviderService } from '@/store/StoreProviderService';
import { visitNow } from '@/store/visit';
import { Logger } from '@/utils/Logger';
import { OrderGateway } from './OrderGateway';
import type { OrderSecrets, OrderWish } from './OrderGatewayTypes';
import type { OrderOutcome } from './orderOutcome';

/** Carts whose order was reported: a late answer and a look at what became of it both tell of it. */
const reported = new Set<string>();

function report(
  { cartId, appliedVouchers, paymentMode }: OrderWish,
  { kind, order, code }: OrderOutcome,
): void {
  const send = (facts: object) =>
    StoreProviderService.getStore().dispatch(
      AnalyticsActions.trackPayment({ ...facts, appliedVouchers } as never),
    );
  if (kind === 'refused' && code) send({ order: order ?? {}, error: code });
  if (kind !== 'placed' || !order || reported.has(cartId)) return;
  reported.add(cartId);
  const placed = isHybris ? order : { ...readOrder(order), paymentMode: { code: paymentMode } };
  send({ order: placed, cart: placed });
}

async function heard(wish: OrderWish, answer: Promise<OrderOutcome>): Promise<OrderOutcome> {
  const isOver = visitNow();
  const outcome = await answer;
  const { kind, order = null } = outcome;
  if ((kind === 'placed' || kind === 'pending') && !isOver()) {
    StoreProviderService.getStore().dispatch(OrderActions.placeOrderSuccess(order));
  }
  try {
    report(wish, outcome);
  } catch (error) {
    Logger.warn('The order was placed, but not reported', messageOf(error));
  }
  return outcome;
}

/** Places an order or looks for it, keeps it in the store, and reports it once. */
export const askForOrder = {
  place: (wish: OrderWish, secrets: OrderSecrets) => heard(wish, OrderGateway.place(wish, secrets)),
  lookUp: (wish: OrderWish) => heard(wish, OrderGateway.lookUp(wish)),
};
