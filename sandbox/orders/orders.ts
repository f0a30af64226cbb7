import { type World, worldState } from '../world';
import type { Order } from './Order';
import { pastOrders } from './pastOrders';

const ordersIn = worldState('orders', () => ({
  byNumber: new Map(pastOrders().map((order) => [order.number, order])),
  placed: 0,
}));

const FIRST = 80_000_001;

/** Newest first. */
export const allOrders = (world: World): Order[] =>
  [...ordersIn(world).byNumber.values()].sort((one, other) => other.placedAt - one.placedAt);

export const findOrder = (world: World, number = ''): Order | undefined =>
  ordersIn(world).byNumber.get(number);

/** All orders of an e-mail address, from both back ends. */
export const ordersOf = (world: World, email: string): Order[] =>
  allOrders(world).filter((order) => order.email === email);

/** Gives a new account the orders that were placed with its e-mail address as a guest. */
export function takeOverOrders(world: World, email: string): void {
  for (const order of ordersOf(world, email)) order.owner ??= email;
}

export const nextNumber = (world: World): string => String(FIRST + ordersIn(world).placed);

export const keepOrder = (world: World, order: Order): void => {
  ordersIn(world).byNumber.set(order.number, order);
  ordersIn(world).placed += 1;
};

/** Orders placed since this world began, the newest first. */
export const placedHere = (world: World): Order[] =>
  Array.from({ length: ordersIn(world).placed }, (_, at) => findOrder(world, String(FIRST + at))!).reverse();
