import type { Cart } from '../cart/Cart';
import { findAnyCart } from '../cart/carts';
import { wayBy } from '../payment/waysToPay';
import { findAccount } from '../people/accounts';
import type { World } from '../world';
import type { Order } from './Order';

/** The cart behind an order. Past orders, and those whose cart is used again, get one from the bought goods. */
export function cartOfOrder(world: World, order: Order): Cart {
  const { number, cart: guid, owner, country, lines, codes, parcels, payments, donation } = order;
  const storedCart = findAnyCart(world, [guid], owner);
  if (storedCart?.order === number) return storedCart;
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
    tenders: payments.map(({ kind }) => ({ kind, way: wayBy(kind, country) })),
    order: number,
    donation,
    removedProducts: [],
  };
}
