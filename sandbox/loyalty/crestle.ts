import { find } from '../catalogue/catalogue';
import type { Order } from '../orders/Order';
import { type Account, findAccount } from '../people/accounts';
import { type World, worldState } from '../world';

const DAY = 24 * 60 * 60 * 1000;
const YEAR = 365 * DAY;
/** Days left of memberships bought before today. */
const LEFT = 200 * DAY;

/** End of each paid membership, by e-mail address. */
const endsIn = worldState('paid memberships', () => new Map<string, number>());

/** The last day of a shopper's paid membership; empty without one. */
export function membershipEndDate(world: World, { email, groups }: Account): string {
  const end = endsIn(world).get(email) ?? (groups.includes('CRESTLE') ? Date.now() + LEFT : 0);
  return end > Date.now() ? new Date(end).toISOString().slice(0, 10) : '';
}

/** Starts a membership for a year when an order contains one. */
export function sellMembership(world: World, { owner, lines }: Order): void {
  if (owner && lines.some(({ sku }) => find(sku)?.product.item === 'membership')) {
    endsIn(world).set(owner, Date.now() + YEAR);
    findAccount(world, owner)?.groups.push('CRESTLE');
  }
}
