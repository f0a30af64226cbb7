import { takeLatest } from 'redux-saga/effects';
import { request } from '@/store/request';
import { singleFlight } from '@/utils/singleFlight';
import { ordersChanged } from '../ordersChanged';
import { ReturnService } from '../returns/ReturnService';
import { newOrders } from '../services/newOrders';
import { OrderService } from '../services/OrderService';
import { OrderActions } from './OrderActions';
import { OrderSelector } from './OrderSelector';

/** Milliseconds until a new order is looked for again. */
const NEXT_LOOK_MS = 3000;

/** The order's page, if that is still open, then loads again. One look at a time, however many pages show the order. */
const lookAgain = singleFlight(
  (orderId: string) => ordersChanged.sendAfter(NEXT_LOOK_MS, orderId),
  (orderId) => orderId,
);

const getOrderDetails = request(OrderActions.getOrderDetails, {
  async call({ orderId, source }, state) {
    const knownOrder = OrderSelector.openedOrderJson(state);
    const order = await OrderService.getOrderDetails(orderId, source).catch((error) => {
      const newOrder = newOrders.find(orderId);
      if (!newOrder) throw error;
      lookAgain(orderId);
      return knownOrder ?? newOrder;
    });
    const hasLines = order.entries || order.orderItems || order.cartItems;
    return newOrders.addConfirmation(orderId, hasLines ? order : { ...knownOrder, ...order });
  },
});

const getReturns = request(OrderActions.getOrderReturnDetails, {
  call: async ({ orderId }) => ({ orderId, json: await ReturnService.getReturns(orderId) }),
});

export function* watchOrder(): Generator {
  yield takeLatest(OrderActions.getOrderDetails, getOrderDetails);
  yield takeLatest(OrderActions.getOrderReturnDetails, getReturns);
}
