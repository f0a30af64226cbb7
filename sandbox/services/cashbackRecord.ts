import { cashbackOf } from '../loyalty/cashback';
import type { Order } from '../orders/Order';
import { findAccount } from '../people/accounts';
import type { World } from '../world';

function membershipOf(world: World, { owner }: Order): string {
  const state = findAccount(world, owner)?.loyalty.state ?? 'UNLINKED';
  if (state === 'LINKED' || state === 'JUST_LINKED') return 'LINKED';
  if (state === 'ACCOUNT_CREATION_IN_PROGRESS') return 'CREATION_PROGRESS';
  return /BLOCKED|LOCKED|INACTIVE/.test(state) ? 'BLOCKED' : 'UNLINKED';
}

/** State of an order's cashback; nothing where there is none. */
export function cashbackRecord(world: World, order: Order) {
  const { all, pending, settled } = cashbackOf(order);
  if (all === 0) return undefined;
  const state = pending > 0 ? 'PENDING' : settled > 0 ? 'SUCCESS' : 'FAILURE';
  return {
    cashbackAmount: pending || settled || all,
    statusCode: `LOYALTY_${membershipOf(world, order)}_CASHBACK_${state}`,
  };
}
