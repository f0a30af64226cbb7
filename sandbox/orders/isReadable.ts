import { type World, worldState } from '../world';
import type { Order } from './Order';

const askedIn = worldState('new orders that were asked for', () => new Set<string>());

/** Later reads find a new order, even if nobody has asked for it meanwhile. */
const LONGEST_DELAY_MS = 10_000;

/** A new order can't be read at once: its own address and the list each answer first as if there were none. */
export const isReadable =
  (world: World, call: 'order' | 'list') =>
  ({ number, placedAt }: Order): boolean => {
    const question = `${call} ${number}`;
    const wasAsked = askedIn(world).has(question);
    askedIn(world).add(question);
    return wasAsked || Date.now() - placedAt > LONGEST_DELAY_MS;
  };
