import { type World, worldState } from '../world';
import type { Order } from './Order';

const ordersIn = worldState('orders', () => new Map<string, Order>());

const FIRST = 80_000_001;

/** Newest first. */
export const allOrders = (world: World): Order[] =>
  [...ordersIn(world).values()].sort((one, other) => other.placedAt - one.placedAt);

export const findOrder = (world: World, number = ''): Order | undefined => ordersIn(world).get(number);

/** Everything that was ordered with an e-mail address, at whichever back end. */
export const ordersOf = (world: World, email: string): Order[] =>
  allOrders(world).filter((order) => order.email === email);

export const nextNumber = (world: World): string => String(FIRST + ordersIn(world).size);

export const keepOrder = (world: World, order: Order): void => {
  ordersIn(world).set(order.number, order);
};
