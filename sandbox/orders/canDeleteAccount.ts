import type { Account } from '../people/accounts';
import type { World } from '../world';
import { ordersOf } from './orders';
import { isArrived, isGone } from './worth';

/** An account can be deleted once every parcel has arrived or was cancelled. */
export const canDeleteAccount = (world: World, { account, email }: Account): boolean =>
  !account.isBeingDeleted &&
  ordersOf(world, email).every(({ parcels }) => parcels.every((one) => isArrived(one) || isGone(one)));
