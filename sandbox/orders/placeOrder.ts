import type { Cart } from '../cart/Cart';
import { priceCart } from '../cart/priceCart';
import { splitBill } from '../payment/payments';
import { findAccount } from '../people/accounts';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { type Buyer, draftOrder } from './draftOrder';
import type { Order } from './Order';
import { keepOrder, nextNumber } from './orders';
import { followers } from './step';

/** Makes an order of a cart, all of it or nothing. */
export function placeOrder(world: World, cart: Cart, buyer: Buyer): Order {
  if (cart.lines.length === 0) throw new Refusal('basket empty');

  const { owner, country, delivery, tenders } = cart;
  const groups = [...(findAccount(world, owner)?.groups ?? [])];
  const priced = priceCart(cart, groups);
  if (!delivery && priced.parcels.some(({ by }) => by !== 'virtual')) throw new Refusal('no address');
  const order = draftOrder(cart, priced, {
    ...buyer,
    groups,
    number: nextNumber(world),
    placedAt: Date.now(),
    payments: splitBill(world, tenders, { total: priced.total, country, owner }),
  });
  for (const { check } of followers) check?.placed?.(world, order);

  keepOrder(world, order);
  cart.order = order.number;
  cart.orderedAt = order.placedAt;
  for (const { placed } of followers) placed?.(world, order);
  return order;
}
