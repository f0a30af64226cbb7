import { openCart } from '../../sandbox/cart/carts';
import { add } from '../../sandbox/cart/changes';
import { placeOrder } from '../../sandbox/orders/placeOrder';
import { findAccount, wholeMobileOf } from '../../sandbox/people/accounts';
import { special } from './catalogue';
import { sandbox } from './sandbox';

/** Orders a vase for a shopper, to be paid on delivery; gives the order's number. */
export function orderForCash(email: string): string {
  const world = sandbox.shared;
  const account = findAccount(world, email)!;
  const cart = openCart(world, account.country, email);
  add(world, cart, { code: special.standard.id, quantity: 1 });
  cart.delivery = { address: account.addresses[0] };
  cart.tenders = [{ kind: 'cash' }];
  return placeOrder(world, cart, { source: 'hybris', email, mobile: wholeMobileOf(account) }).number;
}
