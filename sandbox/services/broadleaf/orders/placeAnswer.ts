/*
 * Builds the answers to an attempt to order a cart: success with the ordered cart, or a failure
 * type. placeAnswer translates the outcome of a checkout, attemptAnswer the state of a payment
 * attempt, and problemOf a thrown refusal. Reasons that concern the cart are looked up in
 * PROBLEMS, failed payments in PAYMENT_FAILURES. Carts in these answers come from orderedCart,
 * which prices the cart and adds facts about the order, the delivery and the buyer's membership.
 */
import type { Cart } from '../../../cart/Cart';
import { findArea } from '../../../catalogue/places';
import { promiseForAll } from '../../../delivery/promise';
import { earningsByTier } from '../../../loyalty/followOrder';
import { isMember } from '../../../loyalty/memberships';
import { qualifyingFrom } from '../../../loyalty/tiers';
import type { Order } from '../../../orders/Order';
import { goodsWorth } from '../../../orders/worth';
import type { Attempt } from '../../../payment/attempts';
import type { Outcome } from '../../../payment/checkOut';
import { pricedFor } from '../../../payment/tenders';
import { type Account, findAccount } from '../../../people/accounts';
import { Refusal } from '../../../Refusal';
import { stockOf } from '../../../stock/stock';
import type { World } from '../../../world';
import { memberIfReached } from '../../memberRecord';
import { PAYMENT_FAILURES } from '../../paymentFailures';
import { picturesOf } from '../../search/pictureAddress';
import { cartRecord } from '../carts/cartRecord';
import { withPayment } from '../carts/withPayment';
import type { Place } from './orderRecord';

/** The reason why a cart can't be ordered as it is. */
const PROBLEMS: Partial<Record<Refusal['reason'], string>> = {
  'out of stock': 'FAILED_INVENTORY_CHECK',
  'over the limit': 'FAILED_INVENTORY_CHECK',
  'not that way to pay': 'COD_THRESHOLD_EXCEEDED',
  'slot taken': 'gdms.slot.notavailable.error.message',
  'not to that area': 'varnelshops.delivery.not.available',
  'no address': 'gdms.enquiry.failed',
  'basket changed': 'STALE_CART_ERROR',
};

/** State of the buyer's membership, with this order included. */
function tierPart(world: World, order: Order, account?: Account) {
  const member = memberIfReached(world, account);
  // The empty object lets the caller spread the result without a check; the loyalty fields are
  // then simply missing.
  if (!member || !account || !isMember(account)) return {};
  const { tierStatus, nextTierName, lastTierEvaluateDate, isCBCCUser } = member;
  // The order counts as one transaction if nothing of it is settled yet and its goods reach the
  // country's qualifying sum. With 2 pending and 1 processed, the answer says 1 and 2. With 0
  // pending, the lower bound keeps it at 0 while processed still rises.
  const counts = order.earned.settled === 0 && goodsWorth(order) >= qualifyingFrom(order.country) ? 1 : 0;
  const { base, bonus } = earningsByTier(order);
  return {
    isCBCCUser,
    LOYALTY_TIER_DETAILS: {
      tierStatus,
      nextTierName,
      lastTierEvaluateDate,
      isCBCCUser,
      pendingTranxCount: Math.max(0, member.pendingTranxCount - counts),
      processedTranxCount: member.processedTranxCount + counts,
      basePoints: base,
      totalPoints: base + bonus,
      bonusPoints: bonus,
    },
  };
}

/** The cart as it was ordered. Only the order tells whether it needs a code. */
export function orderedCart({ world, language, url }: Place, cart: Cart, order: Order) {
  // Uses the current stock, unlike the record of a stored order, which passes a fixed 0.
  const place = { language, address: picturesOf(url), stockOf: (sku: string) => stockOf(world, sku) };
  const account = findAccount(world, cart.owner);
  const priced = pricedFor(world, cart);
  const ordered = withPayment(world, cart, cartRecord(cart, priced, place), language, account);
  const area = findArea(cart.area);
  // One message covers all lines together, for the cart's mode and area.
  const { message } = promiseForAll(
    priced.lines.map(({ article }) => article),
    language,
    cart.mode,
    area,
  );
  // The later entries replace those of the spread cart, so the order of the spreads matters. The
  // buyer is the owner of the cart, but isRegisteredEmail asks whether the order's email belongs
  // to an account, which can be a different one.
  return {
    ...ordered,
    customerRef: { customerId: account?.id, fullName: cart.recipient?.name },
    fulfillmentGroups: ordered.fulfillmentGroups.map((group) => ({
      ...group,
      address: { emailAddress: order.email, ...group.address },
    })),
    attributes: { ...ordered.attributes, DeliveryEstimate: { deliveryEstimateMessage: message } },
    internalAttributes: {
      ...ordered.internalAttributes,
      isRegisteredEmail: findAccount(world, order.email) !== undefined,
      ...tierPart(world, order, account),
    },
  };
}

/** The order gets its number a moment after this answer. */
const newlyOrderedCart = (...facts: Parameters<typeof orderedCart>) => ({
  ...orderedCart(...facts),
  orderNumber: undefined,
});

const refused = (failureType: string) => ({ success: false, failureType });

/** The answer for a refusal that has a code there; undefined for any other error. */
export const problemOf = (error: unknown) => {
  // A Refusal whose reason has no entry in PROBLEMS also gives undefined, so the caller must
  // handle that error itself.
  const type = error instanceof Refusal ? PROBLEMS[error.reason] : undefined;
  return type ? refused(type) : undefined;
};

/**
 * The type leaves out the outcome 'lost', so the caller has to deal with it first. The page is
 * used only when the payment still needs verification.
 */
export function placeAnswer(
  place: Place,
  cart: Cart,
  outcome: Exclude<Outcome, { kind: 'lost' }>,
  page: string,
) {
  switch (outcome.kind) {
    case 'placed':
      return { success: true, cart: newlyOrderedCart(place, cart, outcome.order) };
    // Not a success, yet the cart is included, because an order already exists for it.
    case 'on hold':
      return { ...refused('PENDING'), cart: newlyOrderedCart(place, cart, outcome.order) };
    case 'declined':
      return refused(PAYMENT_FAILURES[outcome.why]);
    // The address is sent with each ampersand as an HTML entity, so pass in a plain one: an
    // address already escaped would be escaped twice.
    default:
      return {
        ...refused('PAYMENT_REQUIRES_3DS_VERIFICATION'),
        paymentTransactionFailureDetails: [{ threeDSecureVerificationUrl: page.replaceAll('&', '&amp;') }],
      };
  }
}

export function attemptAnswer(place: Place, cart: Cart, attempt: Attempt, order: Order | undefined) {
  // An existing order decides the answer, whatever state or reason the attempt has.
  if (order) return { success: true, cart: newlyOrderedCart(place, cart, order) };
  // A reason known in PROBLEMS goes before the state: a cancelled attempt with the reason 'slot
  // taken' reports the slot. Without one, any state but 'cancelled' is told as 'not verified'.
  const knownProblem = attempt.reason && PROBLEMS[attempt.reason];
  return refused(
    knownProblem ?? PAYMENT_FAILURES[attempt.state === 'cancelled' ? 'cancelled' : 'not verified'],
  );
}
