import type { Follower } from '../orders/Follower';
import type { Order } from '../orders/Order';
import { goodsWorth, keptWorth } from '../orders/worth';
import { findAccount } from '../people/accounts';
import type { World } from '../world';
import { post } from './ledger';
import { pointsFor } from './points';

/** Points are pending while the goods are on their way, and settled for those that have arrived. */
export function earningsOf(order: Order): Order['earned'] {
  const settled = pointsFor(keptWorth(order), order.country);
  return { settled, pending: pointsFor(goodsWorth(order), order.country) - settled };
}

/** Posts what has changed since the last step. */
function earn(world: World, order: Order): void {
  const { owner, number, earned } = order;
  if (!owner || findAccount(world, owner)?.loyalty.state !== 'LINKED') return;
  const now = earningsOf(order);
  for (const state of ['pending', 'settled'] as const) {
    const amount = now[state] - earned[state];
    post(world, { owner, purse: 'points', kind: 'earned', state, amount, order: number });
  }
  order.earned = now;
}

export const loyaltyFollower: Follower = { placed: earn, moved: earn, returned: earn };
