/*
 * Turns a cart into an order, a page to continue on, or a declined or lost payment. checkOut
 * settles what needs no bank, such as a cart with nothing left to pay, and hands cards to
 * payByCard, which acts on the answer from askBank. Before that, it records the way to pay as a
 * tender on the cart, where askBank adds the card and plan. Requests that can't be right throw a
 * Refusal, while a bank's no is a normal outcome.
 */
import type { Cart } from '../cart/Cart';
import { takeSlot } from '../delivery/slots';
import type { Buyer } from '../orders/draftOrder';
import type { Order } from '../orders/Order';
import { findOrder } from '../orders/orders';
import { placeOrder } from '../orders/placeOrder';
import { Refusal } from '../Refusal';
import { sell, stockOf } from '../stock/stock';
import type { World } from '../world';
import { type Attempt, openAttempt } from './attempts';
import { findCard } from './cards';
import { type BankAnswer, bankAnswerTo, findTyped } from './gateway';
import { isOutside } from './payments';
import { plansFor } from './plans';
import { chosenWay, paymentStateOf } from './tenders';
import { meansOf, waysFor } from './waysToPay';

interface CheckOutRequest {
  buyer: Buyer;
  /** Token of the card that pays, saved or typed. */
  token?: string;
  cvv?: string;
  /** Code of the plan by which the card's bank is paid back. */
  plan?: string;
  /** The phone's payment sheet has been signed. */
  isSigned?: boolean;
  /** Address to which other pages send the shopper back. */
  back: string;
}

export type Outcome =
  | { kind: 'placed' | 'on hold'; order: Order }
  | { kind: 'page'; attempt: Attempt }
  | { kind: 'declined'; why: 'declined' | 'no funds' | 'expired' }
  /** The order is placed, but the answer gets lost. */
  | { kind: 'lost' };

function place(world: World, cart: Cart, buyer: Buyer): Outcome {
  return { kind: 'placed', order: placeOrder(world, cart, buyer) };
}

/** The bank's answer, whichever way the card's number came to the gateway. */
function askBank(world: World, cart: Cart, { token, cvv, plan }: CheckOutRequest): BankAnswer | 'expired' {
  // A typed card is looked up first, then the owner's saved ones. Guests have no owner and are
  // looked up under an empty one.
  const typedCard = findTyped(world, token);
  const card = typedCard ?? findCard(world, cart.owner ?? '', token);
  if (!card) throw new Refusal('unknown card');
  const { left } = paymentStateOf(world, cart);
  // Plans depend on the card's first digits and the amount left, so a plan chosen earlier is
  // checked again here.
  if (plan && !plansFor(cart.country, card.bin, left).some(({ code }) => code === plan)) {
    throw new Refusal('not that way to pay');
  }
  const tender = cart.tenders.find(isOutside);
  if (tender) Object.assign(tender, { plan, card: token });
  // A code sent now wins over the answer stored when the card was typed. Its last digit picks the
  // answer: 123 gives "no funds".
  const answer = cvv ? bankAnswerTo(cvv) : typedCard?.answer;
  if (!answer) throw new Refusal('no security code');
  // A blocked or expired card overrides the answer that the code picked.
  if (card.isBlocked) return 'declined';
  return card.expires.getTime() < Date.now() ? 'expired' : answer;
}

/** Sells the last pieces to somebody else during the payment. */
function sellLastPieces(world: World, cart: Cart, answer: BankAnswer | 'expired'): void {
  const [{ sku }] = cart.lines;
  // Sells the whole remaining stock of the first line's article, so the order placed afterwards
  // finds none.
  if (answer === 'last piece gone') sell(world, sku, stockOf(world, sku));
  if (answer === 'slot gone' && cart.slot) takeSlot(world, cart.slot.id, 99);
}

function payByCard(world: World, cart: Cart, request: CheckOutRequest, amount: number): Outcome {
  const { buyer, back } = request;
  const answer = askBank(world, cart, request);
  // Must come before the switch, because "last piece gone" and "slot gone" reach the default case
  // and try to place the order.
  sellLastPieces(world, cart, answer);
  switch (answer) {
    case 'declined':
    case 'no funds':
    case 'expired':
      return { kind: 'declined', why: answer };
    case 'asks who it is':
      return {
        kind: 'page',
        attempt: openAttempt(world, { ...pageFor(cart, buyer, back, amount), kind: 'card' }),
      };
    case 'on hold': {
      const order = placeOrder(world, cart, buyer);
      // The order exists already, but its card payment waits, and paymentFollower refuses packing
      // until that changes.
      for (const payment of order.payments) if (payment.kind === 'card') payment.state = 'on hold';
      return { kind: 'on hold', order };
    }
    case 'answer lost after placing':
      // The order stays on record although the caller learns nothing, so a repeated checkout can
      // find it through the cart.
      placeOrder(world, cart, buyer);
      return { kind: 'lost' };
    case 'answer lost before':
      return { kind: 'lost' };
    case 'error':
      // A plain Error, not a Refusal: the request was fine and the bank failed.
      throw new Error('The bank does not answer');
    default:
      return place(world, cart, buyer);
  }
}

const pageFor = (cart: Cart, buyer: Buyer, back: string, amount: number) => ({
  cart: cart.guid,
  owner: cart.owner,
  buyer,
  back,
  amount,
});

/** Takes the money and makes the order, or neither. */
export function checkOut(world: World, cart: Cart, request: CheckOutRequest): Outcome {
  const { buyer, back } = request;
  // A cart that was ordered before returns that order, so sending the request twice doesn't pay or
  // place twice.
  const placedOrder = findOrder(world, cart.order);
  if (placedOrder) {
    return {
      kind: placedOrder.payments.some(({ state }) => state === 'on hold') ? 'on hold' : 'placed',
      order: placedOrder,
    };
  }
  const { left, priced } = paymentStateOf(world, cart);
  // Other tenders, such as vouchers, may cover the total, and then no way to pay is needed.
  if (left <= 0) return place(world, cart, buyer);

  const way = chosenWay(cart);
  const kind = meansOf(way);
  if (!waysFor(cart, { priced, left }).some(({ name, isOpen }) => isOpen && name === way)) {
    throw new Refusal('not that way to pay');
  }
  // A tender that isOutside finds is kept, so another try after a decline doesn't add a second
  // one.
  if (!cart.tenders.some(isOutside)) cart.tenders.push({ kind, way });
  if (kind === 'cash') return place(world, cart, buyer);
  if (kind === 'card') return payByCard(world, cart, request, left);
  if (kind === 'applePay') {
    if (!request.isSigned) throw new Refusal('no security code');
    return place(world, cart, buyer);
  }
  // The amount is stored with the attempt, because answerAttempt compares it with what is left
  // before it places an order.
  return {
    kind: 'page',
    attempt: openAttempt(world, { ...pageFor(cart, buyer, back, left), kind }),
  };
}
