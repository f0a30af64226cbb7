/*
 * Builds the answers to placing an order, and the order record that other modules use to show an
 * order later. Cart lines are the raw material: each gains the state of its parcel, lines of one
 * offer are joined, and the order's own facts are laid over the cart's figures last. A refusal or
 * a failed payment takes another path and becomes a status code in cartValidationResponse, the
 * same field that a placed order fills with empty error lists. Both the immediate answer and the
 * one after a payment page end in the same helpers, so clients read one shape.
 */
import { html } from 'hono/html';
import type { Cart } from '../../../cart/Cart';
import { rounder } from '../../../catalogue/countries';
import type { Language } from '../../../catalogue/types';
import { isFromAbroad } from '../../../delivery/deliverySwitches';
import { promiseBy } from '../../../delivery/promise';
import { qualifyingFrom } from '../../../loyalty/tiers';
import { arrivalOf } from '../../../orders/arrival';
import type { Order } from '../../../orders/Order';
import { taxIn } from '../../../orders/storePurchases';
import type { Attempt } from '../../../payment/attempts';
import type { Outcome } from '../../../payment/checkOut';
import { pricedFor } from '../../../payment/tenders';
import { Refusal } from '../../../Refusal';
import { inSecondForm } from '../../../secondForms';
import { stockOf } from '../../../stock/stock';
import type { World } from '../../../world';
import { PAYMENT_FAILURES } from '../../paymentFailures';
import { picturesOf } from '../../search/pictureAddress';
import { articleCode, cartRecord, collectionPointOf, type entryRecord, priceIn } from '../carts/cartRecord';
import { paymentPart } from '../carts/paymentPart';
import { orderFacts } from './orderFacts';
import { lineStatus } from './parcels';

/** Codes for reasons that prevent an order. They are sent where the cart's own problems are. */
const PROBLEMS: Partial<Record<Refusal['reason'], string>> = {
  'out of stock': 'product.outofstock.error.msg',
  'over the limit': 'product.outofstock.error.msg',
  'basket empty': 'cart.entries.missing',
  'basket changed': 'checkout.error.authorization.failed',
  'slot taken': 'gdms.slot.notavailable.error.message',
  'not to that area': 'varnelshops.delivery.not.available',
  'no address': 'gdms.enquiry.failed',
  'not enough': 'loyalty.not.enough.points',
};

/**
 * What a record depends on besides cart and order. The callers pass the address of the current
 * request as url, from which picture and page addresses are built.
 */
interface Place {
  world: World;
  language: Language;
  url: string;
}

/** A line of an order, without the fields that only matter in a cart. */
function lineRecord(
  { updateable, potentialPromotion, ...line }: ReturnType<typeof entryRecord>,
  order: Order,
) {
  // Each ordered line must be in at least one parcel, or reading parcel.by below throws. A line
  // split over several parcels takes its date and store flag from the first of them, while
  // lineStatus looks at all of them.
  const parcel = order.parcels.find(({ items }) => items.some(({ entry }) => entry === line.entryNumber))!;
  return {
    ...line,
    status: lineStatus(order, line.entryNumber),
    estimatedDeliveryDate: arrivalOf(order, parcel).due,
    isFulfillFromStore: parcel.by === 'store',
  };
}

type LineRecord = ReturnType<typeof lineRecord>;

/** Articles of one offer share a line, and are cancelled and returned together. */
function joinOfferLines(lines: LineRecord[], { country }: Cart) {
  // A Map keeps keys in the order they were first set, so a joined line stands where its first
  // article stood: offer X, no offer, offer X gives two lines, with X first.
  const groups = new Map<unknown, LineRecord[]>();
  for (const line of lines) {
    // Lines of an offer share its message text as key. A line without an offer is its own key, and
    // since objects are compared by identity it never meets another line.
    const key = line.promotionApplied ? line.productPromoMsg : line;
    groups.set(key, [...(groups.get(key) ?? []), line]);
  }
  // A group of one is returned as the plain line, without an entries field; singleLines depends on
  // that to tell the two shapes apart. A joined total is rounded after adding, because sums of
  // decimals drift: 0.1 + 0.2 gives 0.30000000000000004.
  return [...groups.values()].map((group) =>
    group.length === 1
      ? group[0]
      : {
          entries: group,
          promotionApplied: true,
          productPromoMsg: group[0].productPromoMsg,
          productPromoDescription: group[0].productPromoMsg,
          totalPrice: priceIn(country)(
            rounder(country)(group.reduce((sum, { totalPrice }) => sum + totalPrice.value, 0)),
          ),
        },
  );
}

/**
 * Either a plain line or a joined one. Joined lines have no entryNumber or status of their own, so
 * look those up through singleLines.
 */
type OrderedLine = ReturnType<typeof joinOfferLines>[number];

/** Lines with a single article each. */
export const singleLines = (lines: OrderedLine[]): LineRecord[] =>
  lines.flatMap((line) => ('entries' in line ? line.entries : [line]));

/**
 * Copies the named fields, including those whose value is undefined. The cast gives back the key
 * types that Object.fromEntries loses.
 */
export const pick = <Whole, Key extends keyof Whole>(whole: Whole, ...keys: Key[]) =>
  Object.fromEntries(keys.map((key) => [key, whole[key]])) as Pick<Whole, Key>;

/** An order has the goods of its cart, with what they cost and who paid for them. */
export function orderRecord({ world, language, url }: Place, cart: Cart, order: Order) {
  const place = {
    language,
    address: picturesOf(url),
    stockOf: (sku: string) => stockOf(world, sku),
    inSecondForm: inSecondForm(world),
  };
  // Prices are worked out from the cart passed in, so a caller that shows an existing order must
  // hand over a cart that matches it. Fields are picked by name below, so one newly added to the
  // cart record stays out until it is named here.
  const ordered = cartRecord(cart, pricedFor(world, cart), place);
  const lines = ordered.entries.map((line) => lineRecord(line, order));
  return {
    entries: joinOfferLines(lines, cart),
    collectionPoint: collectionPointOf(cart, place),
    ...pick(ordered, 'guid', 'subTotal', 'productDiscounts', 'appliedVouchersInfo'),
    ...pick(ordered, 'deliveryCost', 'deliveryMode', 'conceptSpecificCalculatedDeliveryCost'),
    totalTax: priceIn(cart.country)(taxIn(ordered.totalPrice.value, cart.country)),
    ...pick(
      paymentPart(world, cart),
      'totalPrice',
      'totalPriceInUSD',
      'paymentCost',
      'paymentMode',
      'donationAmount',
      'appliedOrderPromotions',
      'appliedGiftCards',
      'totalWalletRedeemAmount',
      'loyaltyDiscount',
    ),
    ...orderFacts(world, cart, order, language, url),
  };
}

/** Fields of the answer beside the placed order. */
export const fieldsBesideOrder = (world: World, cart: Cart) => ({
  isCrossBorderTransaction: isFromAbroad(world, cart),
  thresholdValueForQualifyingTrxn: qualifyingFrom(cart.country),
});

/**
 * Holds the problem alone, without an order; the answer for an order on hold spreads it beside the
 * order.
 */
const problem = (statusCode: string, params: string[] = []) => ({
  cartValidationResponse: { globalErrors: [{ statusCode, params }], cartEntryErrors: [] },
});

/** The cart's problem that a refusal stands for; undefined if this answer has no code for it. */
export function problemOf(error: unknown) {
  // A refusal whose reason is not in the table gives undefined, just like an error of another
  // kind, and the caller then throws it on.
  const code = error instanceof Refusal ? PROBLEMS[error.reason] : undefined;
  // The cast does not check anything: sku is used only once a code was found, which happens for a
  // Refusal alone.
  const { sku } = error as Refusal;
  return code ? problem(code, sku ? [articleCode(sku)] : []) : undefined;
}

/** A new order says less of its discounts and payments than the same order later. */
function newOrderRecord(place: Place, cart: Cart, order: Order) {
  // The named fields are unpacked only to keep them out of record. They stay in orderRecord, which
  // the later views of an order call directly.
  const {
    productDiscounts,
    appliedVouchersInfo,
    appliedOrderPromotions,
    appliedGiftCards,
    loyaltyDiscount,
    donationAmount,
    ...record
  } = orderRecord(place, cart, order);
  return record;
}

/**
 * In the second form the undefined value replaces any consignments of the record, and JSON then
 * leaves the field out. The spread has to come after the record for that.
 */
const placedOrder = (place: Place, cart: Cart, order: Order) => ({
  order: {
    ...newOrderRecord(place, cart, order),
    // A new order may have no parcels yet.
    ...(inSecondForm(place.world) && { consignments: undefined }),
  },
  ...fieldsBesideOrder(place.world, cart),
  deliveryEstimateMessage: promiseBy(cart.mode === 'home' ? 'courier' : 'pickUp', place.language).message,
  cartValidationResponse: {
    globalErrors: [],
    cartEntryErrors: [],
    authorizationResult: { paymentStatus: 'SUCCESS' },
  },
});

/** A form that opens a page by itself. */
function formTo(address: string) {
  // Submitting a GET form replaces the query of its action address, so the parameters travel as
  // hidden fields: /pay?id=7&lang=en becomes a form to /pay with the fields id and lang. The
  // address must be absolute, or new URL throws.
  const { origin, pathname, searchParams } = new URL(address);
  return html`<form action="${origin + pathname}">
      ${[...searchParams].map(([name, value]) => html`<input type="hidden" name="${name}" value="${value}" />`)}
    </form>
    <script>document.forms[0].submit()</script>`;
}

/** The answer to a request for placing an order. */
export function placeAnswer(
  place: Place,
  cart: Cart,
  outcome: Exclude<Outcome, { kind: 'lost' }>,
  page: string,
) {
  switch (outcome.kind) {
    case 'placed':
      return placedOrder(place, cart, outcome.order);
    // The order exists although its payment is still pending, so the client gets both the order
    // and a problem, but no payment status.
    case 'on hold':
      return {
        order: newOrderRecord(place, cart, outcome.order),
        ...problem('checkout.payment.pending.issue'),
      };
    case 'declined':
      return problem(PAYMENT_FAILURES[outcome.why]);
    // What remains is a payment that goes on at another page. The second form carries a whole HTML
    // form as a string, the first only the address. The other outcomes do not read page.
    default:
      return {
        cartValidationResponse: {
          globalErrors: [],
          cartEntryErrors: [],
          authorizationResult: {
            paymentStatus: 'FORWARD',
            ...(inSecondForm(place.world)
              ? { encodedHtml: String(formTo(page)) }
              : { isRedirectURL: true, redirectURL: page }),
          },
        },
      };
  }
}

/** The answer to an order once a payment on another page has ended. */
export function attemptAnswer(place: Place, cart: Cart, attempt: Attempt, order: Order | undefined) {
  // An order settles the matter, whatever the attempt says. Without one, a reason with a code of
  // its own comes first, and the rest fall back to cancelled or not verified, so there is a
  // problem to show in each case.
  if (order) return placedOrder(place, cart, order);
  const knownProblem = attempt.reason && PROBLEMS[attempt.reason];
  if (knownProblem) return problem(knownProblem);
  return problem(
    attempt.state === 'cancelled' ? PAYMENT_FAILURES.cancelled : PAYMENT_FAILURES['not verified'],
  );
}
