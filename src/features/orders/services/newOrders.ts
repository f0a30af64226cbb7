import { acceptedChanges, LAG_OF_ORDERS_MS } from '@/store/acceptedChanges';
import type { Order } from '../models/Order';
import { costOf } from '../models/paymentsOf';
import { readOrder } from './readOrder';

type Json = Record<string, unknown>;

const changes = acceptedChanges('orders', LAG_OF_ORDERS_MS);
const confirmations = acceptedChanges('confirmed orders', LAG_OF_ORDERS_MS);

const listNewestFirst = (): Json[] => changes.applyTo<Json & { id: string }>([]).reverse();

/** Orders placed on this phone, for as long as the back end may not know them yet. */
export const newOrders = {
  note(json: Json): void {
    const order = readOrder(json);
    const { code } = order;
    // Once the back end tells the order, it may leave out what paid for it.
    if (code) changes.note({ id: code, type: 'added', fields: { ...json, listedCost: costOf(order) } });
  },
  /** The order in the back end's form. */
  find: (orderId: string): Json | undefined =>
    listNewestFirst().find((json) => readOrder(json).code === orderId),
  addTo(orders: readonly Order[]): Order[] {
    const missingOrders = listNewestFirst()
      .map(readOrder)
      .filter(({ code }) => !orders.some((order) => order.code === code));
    return [...missingOrders, ...orders];
  },
  /** The shopper has entered the code that confirms an order to be paid at the door. */
  noteConfirmed: (orderId: string): void =>
    confirmations.note({ id: orderId, type: 'changed', fields: { isOtpRequiredForOrder: false } }),
  /** Adds to an order whether it waits for its code, if it doesn't say so, and that it was confirmed meanwhile. */
  addConfirmation(orderId: string, json: Json): Json {
    const { isOtpRequiredForOrder = false } = newOrders.find(orderId) ?? {};
    const [{ id: _, ...confirmation }] = confirmations.applyTo([{ id: orderId }]);
    return { isOtpRequiredForOrder, ...json, ...confirmation };
  },
};
