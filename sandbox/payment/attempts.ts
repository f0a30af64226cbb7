import { findCart } from '../cart/carts';
import type { Buyer } from '../orders/draftOrder';
import { placeOrder } from '../orders/placeOrder';
import { Refusal } from '../Refusal';
import { keepWorldOf, type World, worldState } from '../world';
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
  /** The reason why an approved payment led to no order. */
  reason?: Refusal['reason'];
}

const attemptsIn = worldState('payments at other pages', () => new Map<string, Attempt>());

export function openAttempt(world: World, request: Omit<Attempt, 'id' | 'state'>): Attempt {
  const attempt: Attempt = { ...request, id: crypto.randomUUID(), state: 'open' };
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
  if (answer !== 'approved') return;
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
