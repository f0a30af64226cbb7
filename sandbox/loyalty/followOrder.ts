import type { Follower } from '../orders/Follower';
import type { Order } from '../orders/Order';
import { goodsWorth, keptWorth } from '../orders/worth';
import { findAccount } from '../people/accounts';
import type { World } from '../world';
import { type Entry, entriesOf, post } from './ledger';
import { pointsFor } from './points';

/** Brings what an order has earned to where it stands now: pending on its way, settled once it has arrived. */
function earn(world: World, order: Order): void {
  const { owner, number, country } = order;
  if (!owner || findAccount(world, owner)?.loyalty.state !== 'LINKED') return;
  const move = (state: Entry['state'], due: number) => {
    const so = entriesOf(world, owner)
      .filter((entry) => entry.order === number && entry.kind === 'earned' && entry.state === state)
      .reduce((sum, { amount }) => sum + amount, 0);
    post(world, { owner, purse: 'points', kind: 'earned', state, amount: due - so, order: number });
  };
  const arrived = pointsFor(keptWorth(order), country);
  move('pending', pointsFor(goodsWorth(order), country) - arrived);
  move('settled', arrived);
}

export const loyaltyFollower: Follower = { placed: earn, moved: earn, returned: earn };
