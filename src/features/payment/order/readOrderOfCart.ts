import { type OrderState, readStatus } from '@/features/orders/models/orderState';
import { newOrders } from '@/features/orders/services/newOrders';
import { OrderService } from '@/features/orders/services/OrderService';
import { readOrder } from '@/features/orders/services/readOrder';
import { UNKNOWN_ORDER } from '@/features/orders/services/unknownOrder';
import { messageOf } from '@/store/request';
import type { CartState, SentCart } from './endOfPayment';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';

type Json = Record<string, unknown>;

/** An order's number. Each back end has its own name for it. */
export const readOrderCode = ({ code, orderNumber }: Json = {}) =>
  (code ?? orderNumber) as string | undefined;

/** An unpaid order may be "being refunded", too: part of it was paid from the wallet or with a gift card. */
const OVER: readonly OrderState[] = ['cancelled', 'failed', 'returned', 'returning'];

/** Shops may list an order before it is paid, and after its payment has failed. Without a status, its parcels tell. */
export function readOrderState(order: Json): CartState {
  const { progressStatus, isPaymentPending, consignments } = readOrder(order);
  const statuses = progressStatus ? [progressStatus] : consignments.map((parcel) => parcel.progressStatus);
  const states = statuses.map((status) => {
    const { state, name } = readStatus(status);
    // Shops may take a moment to cancel what wasn't paid.
    return name === 'myAccount:CI' ? 'cancelled' : state;
  });
  if (states.length > 0 && states.every((state) => OVER.includes(state))) return 'open';
  if (isPaymentPending) return 'awaitsPayment';
  return states.every((state) => ['placed', 'processing', ...OVER].includes(state)) ? 'listed' : 'underway';
}

/** The newest order may be it, too: lists needn't name carts, but an order keeps its cart's id. */
async function findOrder({ cartId, guid, orderCode }: PlaceOrderRequest): Promise<Json | undefined> {
  if (orderCode) return OrderService.getOrderDetails(orderCode);
  const isOfCart = (order: Json) =>
    [order.cartCode, order.cartId, order.guid].some((id) => id && [cartId, guid].includes(String(id)));
  const orders = await OrderService.getOrderHistory(0, '1');
  const listedOrder = orders.find(isOfCart) ?? orders[0];
  if (!listedOrder) return undefined;
  const order = await OrderService.getOrderDetails(readOrderCode(listedOrder)!);
  return isOfCart({ ...listedOrder, ...order }) ? order : undefined;
}

/** Looks up what a cart has become, once it is gone or can't tell. Guests have no list to find the order in. */
export async function readOrderOfCart(
  request: PlaceOrderRequest,
  { isGuestOrder, isCartOpen }: { isGuestOrder?: boolean; isCartOpen?: boolean } = {},
): Promise<SentCart> {
  if (isGuestOrder) return { state: 'used' };
  try {
    const order = await findOrder(request);
    if (order) return { state: readOrderState(order), order };
  } catch (error) {
    // A payment that failed may leave an open cart with the number of a deleted order. A new one may only be late.
    const isDeleted = messageOf(error) === UNKNOWN_ORDER && !newOrders.find(`${request.orderCode}`);
    if (isCartOpen && isDeleted) return { state: 'open' };
  }
  return { state: 'used', isOrderLate: true };
}
