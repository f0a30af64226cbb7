import type { Follower } from '../orders/Follower';
import type { Order } from '../orders/Order';
import { goodsWorth, keptWorth } from '../orders/worth';
import { findAccount } from '../people/accounts';
import type { World } from '../world';
import { postCashback } from './cashback';
import { sellMembership } from './crestle';
import { post } from './ledger';
import { isMember } from './memberships';
import { pointsFor, withBonus } from './points';
import { bonusOf, countForTier } from './tiers';

/** Points are pending while the goods are on their way, and settled for those that have arrived. */
export function earningsOf(order: Order): Order['earned'] {
  const { country, tierBonus } = order;
  const settled = withBonus(pointsFor(keptWorth(order), country), tierBonus);
  return { settled, pending: withBonus(pointsFor(goodsWorth(order), country), tierBonus) - settled };
}

/** Base points, and those that the tier adds. */
export function earningsByTier(order: Order): { base: number; bonus: number } {
  const base = pointsFor(goodsWorth(order), order.country);
  return { base, bonus: withBonus(base, order.tierBonus) - base };
}

/** Posts the changes since the last step. */
function earn(world: World, order: Order): void {
  const { owner, number, earned } = order;
  const account = findAccount(world, owner);
  if (!owner || !account || !isMember(account)) return;
  const earnings = earningsOf(order);
  if (earnings.settled > 0) countForTier(account, order, earned.settled);
  for (const state of ['pending', 'settled'] as const) {
    const amount = earnings[state] - earned[state];
    post(world, { owner, purse: 'points', kind: 'earned', state, amount, order: number });
  }
  order.earned = earnings;
}

function follow(world: World, order: Order): void {
  earn(world, order);
  postCashback(world, order);
}

export const loyaltyFollower: Follower = {
  placed(world, order) {
    order.tierBonus = bonusOf(findAccount(world, order.owner));
    follow(world, order);
    sellMembership(world, order);
  },
  moved: follow,
  returned: follow,
};
