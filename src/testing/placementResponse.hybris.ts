import type { Order } from '../../sandbox/orders/Order';

/** The response to placing this order. */
export const placementResponse = (_order: Order, json: object): object => json;
