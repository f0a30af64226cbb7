import type { OrderOutcome } from '@/features/orders/orderOutcome';
import { orderSecrets } from '@/features/orders/orderSecrets';
import type { OrderWish } from '@/features/orders/services/OrderGatewayTypes';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { answerTo } from '@/store/answerTo';

/** Places an order, or asks what became of one. */
export async function askForOrder(wish: OrderWish, isLookUp: boolean): Promise<OrderOutcome> {
  const { outcome } = await answerTo<{ outcome?: OrderOutcome }>((onCallback) =>
    OrderActions.placeOrder({ ...wish, isLookUp, onCallback }),
  );
  if (outcome) return outcome;
  // Without a line not even the code that places orders has arrived: nothing was sent.
  orderSecrets.take();
  return isLookUp ? { kind: 'unknown' } : { kind: 'refused', code: '' };
}
