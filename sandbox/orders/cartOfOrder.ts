import type { Cart } from '../cart/Cart';
import { findAnyCart } from '../cart/carts';
import { isOutside, type Means } from '../payment/payments';
import type { WayName } from '../payment/waysToPay';
import { findAccount } from '../people/accounts';
import type { World } from '../world';
import type { Order } from './Order';

/** Ways to pay derived from the means, for orders that do not name their way. */
const WAYS: Partial<Record<Means, WayName>> = {
  card: 'card',
  cash: 'cash',
  applePay: 'applePay',
  paypal: 'paypal',
};

/** The cart behind an order. Those of past orders are rebuilt from the bought goods. */
export function cartOfOrder(world: World, order: Order): Cart {
  const { number, cart: guid, owner, country, lines, codes, parcels, payments } = order;
  const known = findAnyCart(world, [guid], owner);
  if (known) return known;
  const to = parcels.map((parcel) => parcel.to).find((place) => !('email' in place));
  const { firstName = '', lastName = '' } = findAccount(world, owner) ?? {};
  const mode = to && 'store' in to ? 'store' : to && 'point' in to ? 'point' : 'home';
  return {
    code: number,
    guid,
    owner,
    country,
    version: 1,
    lines: lines.map(({ entry, sku, quantity }) => ({ id: String(entry), sku, quantity })),
    vouchers: codes,
    delivery: to,
    recipient: { name: `${firstName} ${lastName}`.trim(), email: order.email, mobile: order.mobile },
    mode,
    area: to && 'address' in to ? to.address.area : '',
    tenders: payments.map((payment) => ({
      kind: payment.kind,
      way: isOutside(payment) ? WAYS[payment.kind] : undefined,
    })),
    order: number,
    removedProducts: [],
  };
}
