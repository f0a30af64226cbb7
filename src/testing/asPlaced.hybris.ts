import type { Order } from '../../sandbox/orders/Order';

/** An order as the answer to placing it tells it. */
export const asPlaced = (_order: Order, json: object): object => json;
