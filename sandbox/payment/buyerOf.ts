import type { Cart } from '../cart/Cart';
import { countries } from '../catalogue/countries';
import type { Buyer } from '../orders/draftOrder';
import { findAccount, wholeMobileOf } from '../people/accounts';
import { readMobile } from '../people/mobileNumbers';
import type { World } from '../world';

/** The person who gets messages about an order; for guests the recipient. */
export function buyerOf(
  world: World,
  { owner, recipient, delivery, country }: Cart,
  source: Buyer['source'],
): Buyer {
  const account = findAccount(world, owner);
  const address = delivery && 'address' in delivery ? delivery.address : undefined;
  const mobile = recipient?.mobile || address?.phone || (account ? wholeMobileOf(account) : '');
  // Some numbers are stored in national form, without a dialling code.
  const number = readMobile(mobile) ?? readMobile(countries[country].dialling + mobile);
  return {
    source,
    email: account?.email ?? recipient?.email ?? '',
    mobile: number?.whole ?? mobile,
  };
}
