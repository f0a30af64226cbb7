import { askReturn, returnedWith } from '../orders/cancelAndReturn';
import { cartOfOrder } from '../orders/cartOfOrder';
import type { Order, Pieces, Return } from '../orders/Order';
import { checkReason } from '../orders/returnsReasons';
import { refundFor, returnedVouchers } from '../orders/returnsState';
import { step } from '../orders/step';
import { isOutside } from '../payment/payments';
import { chosenWay } from '../payment/tenders';
import type { WayName } from '../payment/waysToPay';
import { findAccount } from '../people/accounts';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { isRefundChosen } from './returnFacts';

/** The app's wallet as a destination for refunds, with the same name at both back ends. */
export const WALLET = 'QRT_OVANTI_PAY';
/** Credit of the shop. */
const ANYWHERE = 'MY_CREDIT';

export interface AskedPieces extends Pieces {
  reason: string;
  note: string;
}

export const wayOf = (world: World, order: Order): WayName => chosenWay(cartOfOrder(world, order));

/** Destinations for a refund, and the amounts that are not paid back. */
export function refundOptions(
  world: World,
  order: Order,
  pieces: Pieces[],
  codeOf: (way: WayName) => string,
) {
  const items = returnedWith(order, pieces);
  const account = findAccount(world, order.owner);
  const isPaidOutside = order.payments.some(isOutside);
  const amounts = {
    totalRefund: refundFor(order, items),
    nonRefundablePromoVoucherAmount: returnedVouchers(world, order, items),
    loyaltyRefundAmount: 0,
    deliveryCost: order.deliveryCharge,
    refundDeliveryCost: order.deliveryCharge > 0 ? 0 : undefined,
    refundPaymentCost: order.cashFee || undefined,
  };
  const source = isPaidOutside && isRefundChosen(order) ? [codeOf(wayOf(world, order))] : [];
  return {
    refundOptionsEnabled: isRefundChosen(order),
    ovantiUser: account?.wallet.state === 'active',
    loyaltyStatus: account?.loyalty.state,
    refundOptions: [WALLET, ...source].map((mode) => ({ mode, ...amounts })),
  };
}

/** Cancels a return. It can't be stopped twice. */
export function stopReturn(world: World, order: Order, rma: string): void {
  const back = order.returns.find((one) => one.rma === rma)!;
  if (back.steps.at(-1)?.name === 'return stopped') throw new Refusal('wrong step');
  step(world, order, back, 'return stopped');
}

/** Takes a request for a return. A refund to the wallet needs an active wallet. */
export function takeReturn(
  world: World,
  order: Order,
  items: AskedPieces[],
  mode: string,
  codeOf: (way: WayName) => string,
): Return {
  for (const { reason, note } of items) checkReason('return', reason, note);
  const isSource = mode === codeOf(wayOf(world, order));
  if (mode === WALLET && findAccount(world, order.owner)?.wallet.state !== 'active')
    throw new Refusal('not that way to pay');
  if (!isSource && mode !== WALLET && mode !== ANYWHERE) throw new Refusal('not that way to pay');
  return askReturn(world, order, items, isSource && isRefundChosen(order) ? 'source' : 'wallet');
}
