import type { Cart } from '../cart/Cart';
import type { PricedCart } from '../cart/priceCart';
import { rounder } from '../catalogue/countries';
import type { Destination } from '../delivery/parcelPlan';
import type { Payment } from '../payment/payments';
import type { Order, OrderLine } from './Order';

export type Buyer = Pick<Order, 'source' | 'email' | 'mobile'>;

/** Divides reductions of the whole order among its lines. The last line gets the rounding difference. */
export function soldLines(
  { lines, vouchers, cardSaving }: PricedCart,
  round: (amount: number) => number,
): OrderLine[] {
  const goods = lines.reduce((sum, { total }) => sum + total, 0);
  const saving = vouchers.reduce((sum, voucher) => sum + voucher.saving, cardSaving);
  let savingShared = 0;
  return lines.map(({ line, total }, entry) => {
    const isLast = entry === lines.length - 1;
    const share = round(isLast ? saving - savingShared : goods && (saving * total) / goods);
    savingShared += share;
    const { sku, quantity, inscription } = line;
    const parent = line.parent ? lines.findIndex((other) => other.line.id === line.parent) : undefined;
    return { entry, sku, quantity, parent, paid: round(total - share), ...(inscription && { inscription }) };
  });
}

interface Facts extends Buyer, Pick<Order, 'groups'> {
  number: string;
  placedAt: number;
  payments: Payment[];
}

/** Converts a cart into an order. Takes no stock or money yet. */
export function draftOrder(cart: Cart, priced: PricedCart, facts: Facts): Order {
  const { owner, country, delivery, guid, vouchers } = cart;
  const { number, placedAt, email } = facts;
  const byMail: Destination = { email };
  return {
    ...facts,
    cart: guid,
    owner,
    country,
    lines: soldLines(priced, rounder(country)),
    codes: vouchers,
    parcels: priced.parcels.map(({ by, lines }, at) => ({
      id: `${number}/${at + 1}`,
      by,
      to: by === 'virtual' ? byMail : (delivery ?? byMail),
      slot: by === 'fleet' || by === 'pickUp' ? cart.slot?.id : undefined,
      isSameDay: by === 'courier' && cart.isSameDay,
      items: lines.map((line) => ({ entry: priced.lines.indexOf(line), quantity: line.line.quantity })),
      steps: [{ name: 'placed', at: placedAt }],
    })),
    returns: [],
    refunded: { outside: 0, giftCards: 0, here: 0 },
    earned: { pending: 0, settled: 0 },
    deliveryCharge: priced.delivery,
    cashFee: priced.cashFee,
    donation: priced.donation,
  };
}
