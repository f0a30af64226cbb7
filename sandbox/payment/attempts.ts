import { findAnyCart, findCart, newCart } from '../cart/carts';
import { cancel } from '../orders/cancelAndReturn';
import type { Buyer } from '../orders/draftOrder';
import type { Order } from '../orders/Order';
import { placeOrder } from '../orders/placeOrder';
import { Refusal } from '../Refusal';
import { inSecondForm } from '../secondForms';
import { keepWorldOf, type World, worldState } from '../world';
import { isOutside } from './payments';
import { paymentStateOf } from './tenders';
import type { meansOf } from './waysToPay';

/** A payment that continues on another company's page. */
export interface Attempt {
  id: string;
  kind: Exclude<ReturnType<typeof meansOf>, 'applePay' | 'cash'>;
  /** Guid of the cart. */
  cart: string;
  owner?: string;
  buyer: Buyer;
  /** Amount to pay when the page opened. */
  amount: number;
  /** Address to which the page sends the shopper back. */
  back: string;
  state: 'open' | 'approved' | 'refused' | 'expired' | 'cancelled';
  /** The order that awaits this payment, in shops that make it first. */
  order?: Order;
  /** The reason why an approved payment led to no order. */
  reason?: Refusal['reason'];
}

const attemptsIn = worldState('payments at other pages', () => new Map<string, Attempt>());

/** Makes the order before it is paid. It awaits the bank's answer. */
function placeUnpaid(world: World, { cart: guid, owner, buyer }: Pick<Attempt, 'cart' | 'owner' | 'buyer'>) {
  const order = placeOrder(world, findCart(world, [guid], owner)!, buyer);
  for (const payment of order.payments) if (isOutside(payment)) payment.state = 'on hold';
  return order;
}

/**
 * Ends the wait for a payment. Without it, the order is cancelled. Who left the page can order the same cart again; after
 * any other end, a member has the goods in a new one, without codes and delivery.
 */
function endWait(world: World, order: Order, answer: Attempt['state']): void {
  if (answer === 'approved') {
    for (const payment of order.payments) payment.state = 'paid';
    return;
  }
  order.payments = order.payments.filter((payment) => !isOutside(payment));
  cancel(world, order, order.lines);
  const cart = findAnyCart(world, [order.cart], order.owner);
  if (!cart) return;
  const { country, owner, lines, isApart, isForGiftCards } = cart;
  if (!owner || answer === 'cancelled') cart.order = undefined;
  else
    Object.assign(newCart(world, country, owner), { lines: structuredClone(lines), isApart, isForGiftCards });
}

export function openAttempt(world: World, request: Omit<Attempt, 'id' | 'state' | 'order'>): Attempt {
  const order = inSecondForm(world) ? placeUnpaid(world, request) : undefined;
  const attempt: Attempt = { ...request, id: crypto.randomUUID(), state: 'open', order };
  attemptsIn(world).set(attempt.id, attempt);
  keepWorldOf(attempt.id, world);
  return attempt;
}

export const findAttempt = (world: World, id = ''): Attempt | undefined => attemptsIn(world).get(id);

/** The bank informs the shop at once, whatever happens to the shopper's phone. Paid carts are ordered. */
export function answerAttempt(
  world: World,
  attempt: Attempt,
  answer: Exclude<Attempt['state'], 'open'>,
): void {
  if (attempt.state !== 'open') return;
  attempt.state = answer;
  if (attempt.order) endWait(world, attempt.order, answer);
  if (attempt.order || answer !== 'approved') return;
  const cart = findCart(world, [attempt.cart], attempt.owner);
  try {
    // An ordered cart can't be paid again.
    if (!cart) throw new Refusal('basket changed');
    // The amount must still be the one on the bank's page.
    if (paymentStateOf(world, cart).left !== attempt.amount) throw new Refusal('basket changed');
    placeOrder(world, cart, attempt.buyer);
  } catch (error) {
    if (!(error instanceof Refusal)) throw error;
    Object.assign(attempt, { state: 'refused', reason: error.reason });
  }
}

/** Whoever wants a cart back while its order awaits the payment has left the bank's page. */
export function leavePages(world: World, isMeant: (attempt: Attempt) => boolean): void {
  for (const attempt of attemptsIn(world).values())
    if (attempt.order?.payments.some(({ state }) => state === 'on hold') && isMeant(attempt))
      answerAttempt(world, attempt, 'cancelled');
}
