import type { Cart, Line } from '../cart/Cart';
import { priceCart } from '../cart/priceCart';
import { special } from '../catalogue/catalogue';
import { countries, rounder } from '../catalogue/countries';
import { findArea, storesOf } from '../catalogue/places';
import { Dice } from '../catalogue/random';
import { someProducts } from '../catalogue/selections';
import { everybody, nameOf, type Shopper } from '../catalogue/shoppers';
import { type BookedSlot, warehouseOf } from '../delivery/slots';
import { earningsOf } from '../loyalty/followOrder';
import { shownNumber } from '../payment/cards';
import type { Payment, Tender } from '../payment/payments';
import { splitOff } from './cancelAndReturn';
import { draftOrder } from './draftOrder';
import type { Order, Step } from './Order';
import { orderCounts, type PastOrder, pastOrderRows } from './pastOrderRows';
import { RETURN_WAY, wayTo } from './ways';
import { orderWorth } from './worth';

const HOUR = 60 * 60 * 1000;
const DAY = 24 * HOUR;

/** Gives each step a time, 14 hours after the one before it, but never in the future. */
const addTimes = <Name>(names: Name[], since: number): Step<Name>[] =>
  names.map((name, at) => ({ name, at: Math.min(since + at * 14 * HOUR, Date.now() - HOUR) }));

/** Past payments with wallet and points aren't checked against the balance. */
function paymentsOf({ cards }: Shopper, tenders: Tender[], total: number, isDelivered: boolean): Payment[] {
  let left = total;
  return tenders.map(({ kind, amount = left }) => {
    const part = Math.min(left, amount);
    left -= part;
    const purse = kind === 'wallet' ? 'refunds' : kind === 'points' ? 'points' : undefined;
    const state = kind !== 'cash' || isDelivered ? 'paid' : 'due';
    const cardNumber = kind === 'card' && cards[0] ? shownNumber(cards[0]) : undefined;
    return { kind, purse, cardNumber, amount: part, givenBack: 0, state };
  });
}

/** Large items come on the day that was chosen with the order, never on a Friday. */
function bookedFor({ addresses: [address] }: Shopper, placedAt: number): BookedSlot | undefined {
  const area = findArea(address?.area);
  if (!area) return undefined;
  const day = new Date(placedAt + 6 * DAY);
  if (day.getUTCDay() === 5) day.setUTCDate(day.getUTCDate() + 1);
  const date = day.toISOString().slice(0, 10);
  return { id: `${warehouseOf(area)}/${date}/13:00`, from: '13:00', to: '17:00', date, isExpress: false };
}

function build(shopper: Shopper, row: PastOrder, lines: Omit<Line, 'id'>[], place: number): Order {
  const { id, email, country, mobile, addresses } = shopper;
  const { daysAgo, codes = [], fromStore, steps = [], cancelled, returned, tenders } = row;
  const placedAt = Date.now() - daysAgo * DAY - HOUR;
  const cart: Cart = {
    code: '',
    guid: `past-${id}-${place}`,
    owner: email,
    country,
    version: 1,
    lines: lines.map((line, at) => ({ ...line, id: String(at) })),
    vouchers: codes,
    mode: fromStore ? 'store' : 'home',
    area: addresses[0].area,
    slot: bookedFor(shopper, placedAt),
    delivery: fromStore ? { store: storesOf(country, 'zento')[0].code } : { address: addresses[0] },
    tenders: tenders ?? [{ kind: 'card' }],
    removedProducts: [],
  };
  const priced = priceCart(cart);
  const order = draftOrder(cart, priced, {
    source: country === 'kw' ? (['broadleaf', 'hybris', 'magento'] as const)[place % 3] : 'hybris',
    email,
    mobile: countries[country].dialling + mobile.number,
    number: `${id}${String(place + 1).padStart(3, '0')}`,
    placedAt,
    payments: paymentsOf(shopper, cart.tenders, priced.total, steps.length === 0),
  });
  if (cancelled) {
    const [entry, quantity] = cancelled;
    splitOff(order, order.parcels[0], [{ entry, quantity }]).steps.push(
      ...addTimes<'cancelled'>(['cancelled'], placedAt + HOUR),
    );
  }
  for (const [at, parcel] of order.parcels.entries()) {
    if (parcel.steps.length > 1) continue;
    const last = steps[at] ?? steps.at(-1) ?? (parcel.by === 'pickUp' ? 'collected' : 'delivered');
    parcel.steps = addTimes(wayTo(parcel.by, last), placedAt);
  }
  if (returned) {
    const { entries, step, refundTo = 'source' } = returned;
    const items = entries.map((entry) => ({
      entry,
      quantity: order.lines[entry].quantity,
      reason: 'NOT_AS_EXPECTED',
      note: '',
    }));
    const names =
      step === 'return stopped' ? [RETURN_WAY[0], step] : RETURN_WAY.slice(0, RETURN_WAY.indexOf(step) + 1);
    order.returns.push({
      rma: `${order.number}1`,
      items,
      refundTo,
      steps: addTimes(names, placedAt + 3 * DAY),
    });
  }
  const main = order.payments.at(-1);
  if (main) {
    main.givenBack = rounder(country)(priced.total - orderWorth(order));
    const isHere = returned?.refundTo === 'wallet' || main.kind === 'cash';
    if (main.state === 'paid') order.refunded[isHere ? 'here' : 'outside'] = main.givenBack;
  }
  // Pending cashback is noted with the next step.
  order.earned = { pending: 0, settled: earningsOf(order).settled };
  return order;
}

/** Ordinary orders, for shoppers with a long history. */
function ordinary(shopper: Shopper, from: number, count: number): Order[] {
  const goods = someProducts(shopper.email, 100);
  return Array.from({ length: Math.max(0, count - from) }, (_, at) => {
    const dice = new Dice(`${shopper.email}${at}`);
    const lines = Array.from({ length: dice.whole(1, 3) }, () => {
      const { skus } = dice.pick(dice.pick(goods).colours);
      return { sku: dice.pick(skus).sku, quantity: dice.whole(1, 2) };
    });
    const row: PastOrder = { daysAgo: 65 + at * 6, goods: [], steps: dice.chance(0.1) ? ['cancelled'] : [] };
    return build(shopper, row, lines, from + at);
  });
}

function buildAll(): Order[] {
  return everybody.flatMap((shopper) => {
    const name = nameOf(shopper.email)!;
    const rows = pastOrderRows[name] ?? [];
    const orders = rows.map((row, place) => {
      const lines = row.goods.map(([product, quantity]) => ({
        sku: special[product].colours[0].skus[0].sku,
        quantity,
      }));
      return build(shopper, row, lines, place);
    });
    return [...orders, ...ordinary(shopper, rows.length, orderCounts[name] ?? 0)];
  });
}

let built: { day: string; orders: Order[] } | undefined;

/** Orders from before today. Stock and balances already include them. */
export function pastOrders(): Order[] {
  const day = new Date().toDateString();
  if (built?.day !== day) built = { day, orders: buildAll() };
  return structuredClone(built.orders);
}
