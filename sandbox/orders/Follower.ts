import type { World } from '../world';
import type { Order, Parcel, ParcelStep, Return, ReturnStep } from './Order';

/** Reactions to a step of an order. Each folder has a follower for its own data. */
export interface Follower {
  /** Throws a `Refusal` to prevent a step, before anything has changed. */
  check?: Partial<Record<ParcelStep, (world: World, order: Order) => void>>;
  /** The order is new; the steps of its parcels come later. */
  placed?: (world: World, order: Order) => void;
  /** Called after a step has been noted. */
  moved?: (world: World, order: Order, parcel: Parcel, name: ParcelStep) => void;
  returned?: (world: World, order: Order, back: Return, name: ReturnStep) => void;
}
