import { takeLatest } from 'redux-saga/effects';
import { request } from '@/store/request';
import { ordersChanged } from '../ordersChanged';
import { ReturnService } from '../returns/ReturnService';
import { newOrders } from '../services/newOrders';
import { OrderService } from '../services/OrderService';
import { OrderActions } from './OrderActions';
import { OrderSelector } from './OrderSelector';

/** Milliseconds until a new order is looked for again. */
const NEXT_LOOK_MS = 3000;

const getOrderDetails = request(OrderActions.getOrderDetails, {
  async call({ orderId, source }, state) {
    const order = await OrderService.getOrderDetails(orderId, source).catch((error) => {
      const newOrder = newOrders.find(orderId);
      if (!newOrder) throw error;
      ordersChanged.sendLater(orderId, NEXT_LOOK_MS);
      return OrderSelector.openedOrderJson(state) ?? newOrder;
    });
    return newOrders.addConfirmation(orderId, order);
  },
});

const getReturns = request(OrderActions.getOrderReturnDetails, {
  call: async ({ orderId }) => ({ orderId, json: await ReturnService.getReturns(orderId) }),
});

export function* watchOrder(): Generator {
  yield takeLatest(OrderActions.getOrderDetails, getOrderDetails);
  yield takeLatest(OrderActions.getOrderReturnDetails, getReturns);
}
