import { unifyTypes } from '@/api/unifyTypes';
import { isHybris } from '@/root';
import type { Cart } from '../../sandbox/cart/Cart';
import { openCart } from '../../sandbox/cart/carts';
import { add } from '../../sandbox/cart/changes';
import { storesOf } from '../../sandbox/catalogue/places';
import { cancel } from '../../sandbox/orders/cancelAndReturn';
import type { Pieces } from '../../sandbox/orders/Order';
import { findOrder, ordersOf } from '../../sandbox/orders/orders';
import { placeOrder } from '../../sandbox/orders/placeOrder';
import { findAccount, wholeMobileOf } from '../../sandbox/people/accounts';
import { tokensOf } from '../../sandbox/people/tokens';
import { special } from './catalogue';
import { placementResponse } from './placementResponse';
import { sandbox } from './sandbox';

const ownSource = isHybris ? 'hybris' : 'broadleaf';

/**
 * An order of the shopper's basket and a vase from a minute ago, by default paid by card with home delivery. Returns its
 * number.
 */
export function orderWithVase(email: string, changes: Partial<Cart> = {}): string {
  const world = sandbox.shared;
  const account = findAccount(world, email)!;
  const cart = openCart(world, account.country, email);
  add(world, cart, { code: special.standard.id, quantity: 1 });
  Object.assign(cart, { delivery: { address: account.addresses[0] }, tenders: [{ kind: 'card' }] }, changes);
  const order = placeOrder(world, cart, { source: ownSource, email, mobile: wholeMobileOf(account) });
  order.placedAt -= 60_000;
  return order.number;
}

export const orderForCash = (email: string): string =>
  orderWithVase(email, { tenders: [{ kind: 'cash', way: 'cash' }] });

/** An order that is collected in a store. */
export function orderToCollect(email: string): string {
  const [{ code: store }] = storesOf(findAccount(sandbox.shared, email)!.country, 'zento');
  return orderWithVase(email, { mode: 'store', delivery: { store } });
}

/** Cancels pieces of an order. Returns the amount still paid. */
export function cancelPieces(number: string, pieces: Pieces[]): number {
  const order = findOrder(sandbox.shared, number)!;
  cancel(sandbox.shared, order, pieces);
  const [{ amount, givenBack }] = order.payments;
  return amount - givenBack;
}

/** All orders of a shopper in the sandbox, newest first. */
export const heldOrders = (email: string) => ordersOf(sandbox.shared, email);

/** The shopper's past orders: the sandbox's data, the back end's response, and the response when it was placed. */
export async function pastOrders(email: string) {
  const world = sandbox.shared;
  const headers = {
    access_token: tokensOf(world).issue(email).access_token,
    'x-price-context': '{"locale":"en-KW","currency":"KWD"}',
  };
  const path = isHybris
    ? '/svc/commerce/varnelshopscommercews/v2/zentoae/en/users/current/orders/'
    : '/svc/broadleaf/api/order-operations/orders/';
  const orders = ordersOf(world, email).filter(({ source }) => source === ownSource);
  return Promise.all(
    orders.map(async (order) => {
      const answer = await sandbox.fetch(new Request(`http://localhost${path}${order.number}`, { headers }));
      if (!answer.ok) throw new Error(`${order.number}: ${await answer.text()}`);
      const json = unifyTypes((await answer.json()) as object);
      return { order, json, placed: placementResponse(order, json) };
    }),
  );
}
