import { backEndReason } from '@/api/messageForShopper';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { sendCode } from '../codes/codeCalls';
import { findBasketId } from '../currentCart';
import { orderChoices } from '../state/orderChoices';
import { describeError } from './describeError';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';

const ALREADY_APPLIED = 'duplicate.voucher.code';

/**
 * Called when the goods of another cart go on in the basket: what was chosen for them goes along, and their promo codes
 * are applied again. Names those that are refused. Runs as a step of `changeCart`, before the basket is read.
 */
export async function continueInBasket(formerCartId: string, codes: readonly string[]): Promise<void> {
  await orderChoices.move(formerCartId, await findBasketId());
  for (const code of codes) {
    await sendCode(code).catch((error) => {
      if (backEndReason(error) !== ALREADY_APPLIED)
        AlertHelper.error({ title: code, message: describeError(error, 'checkOut:codeNotApplied') });
    });
  }
}

/** The same for a basket whose order has failed, when the shop has given the goods back in another one. False for others. */
export async function continueFailedOrder(formerCartId: string): Promise<boolean> {
  const order = await ordersAwaitingOutcome.findByCart(formerCartId);
  if (order?.told !== 'notOrdered') return false;
  await continueInBasket(formerCartId, order.request.appliedVouchers ?? []);
  return true;
}
