import type { Cart } from '../cart/Cart';
import { type PricedCart, priceCart } from '../cart/priceCart';
import { rounder } from '../catalogue/countries';
import type { Destination } from '../delivery/parcelPlan';
import { splitBill } from '../payment/payments';
import { findAccount } from '../people/accounts';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import type { Order, OrderLine } from './Order';
import { findOrder, keepOrder, nextNumber } from './orders';
import { followers } from './step';

export type Buyer = Pick<Order, 'source' | 'email' | 'mobile'>;

/** Codes take something off the whole: each line has its share of it. The last one has what rounding leaves. */
function linesOf({ lines, vouchers }: PricedCart, round: (amount: number) => number): OrderLine[] {
  const goods = lines.reduce((sum, { total }) => sum + total, 0);
  const saving = vouchers.reduce((sum, voucher) => sum + voucher.saving, 0);
  let shared = 0;
  return lines.map(({ line, total }, entry) => {
    const isLast = entry === lines.length - 1;
    const share = round(isLast ? saving - shared : goods && (saving * total) / goods);
    shared += share;
    return { entry, sku: line.sku, quantity: line.quantity, paid: round(total - share) };
  });
}

/** Makes an order of a cart, all of it or nothing. Placed again, the cart answers with the order that it became. */
export function placeOrder(world: World, cart: Cart, buyer: Buyer): Order {
  const known = findOrder(world, cart.order);
  if (known) return known;
  if (cart.lines.length === 0) throw new Refusal('basket empty');

  const { owner, country, delivery, tenders, guid } = cart;
  const priced = priceCart(cart, findAccount(world, owner)?.groups.includes('EMPLOYEE'));
  const byMail: Destination = { email: buyer.email };
  if (!delivery && priced.parcels.some(({ by }) => by !== 'virtual')) throw new Refusal('no address');

  const number = nextNumber(world);
  const placedAt = Date.now();
  const order: Order = {
    ...buyer,
    number,
    cart: guid,
    owner,
    country,
    placedAt,
    lines: linesOf(priced, rounder(country)),
    codes: cart.vouchers,
    parcels: priced.parcels.map(({ by, vendor, lines }, at) => ({
      id: `${number}/${at + 1}`,
      by,
      vendor,
      to: by === 'virtual' ? byMail : (delivery ?? byMail),
      items: lines.map((line) => ({ entry: priced.lines.indexOf(line), quantity: line.line.quantity })),
      steps: [{ name: 'placed', at: placedAt }],
    })),
    returns: [],
    payments: splitBill(world, tenders, { total: priced.total, country, owner }),
    deliveryCharge: priced.delivery,
    cashFee: priced.cashFee,
  };
  for (const { check } of followers) check?.placed?.(world, order);

  keepOrder(world, order);
  cart.order = number;
  for (const { placed } of followers) placed?.(world, order);
  return order;
}
