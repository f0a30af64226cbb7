import type { Cart } from '../cart/Cart';
import type { Buyer } from '../orders/draftOrder';
import { findAccount, wholeMobileOf } from '../people/accounts';
import type { World } from '../world';

/** Who is written to about an order. A guest is whoever receives it. */
export function buyerOf(world: World, { owner, recipient, delivery }: Cart, source: Buyer['source']): Buyer {
  const account = findAccount(world, owner);
  const address = delivery && 'address' in delivery ? delivery.address : undefined;
  return {
    source,
    email: account?.email ?? recipient?.email ?? '',
    mobile: recipient?.mobile || address?.phone || (account ? wholeMobileOf(account) : ''),
  };
}
