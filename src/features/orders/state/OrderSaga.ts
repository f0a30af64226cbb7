import { takeLatest } from 'redux-saga/effects';
import { UNKNOWN_ORDER } from '@/api/ApiConstants';
import { messageOf, request } from '@/store/request';
import type { OrderSource } from '../models/OrderSource';
import { ordersChanged } from '../ordersChanged';
import { ReturnService } from '../returns/ReturnService';
import { newOrders } from '../services/newOrders';
import { OrderService } from '../services/OrderService';
import { OrderActions } from './OrderActions';

async function loadOrder(orderId: string, source?: OrderSource) {
  try {
    return await OrderService.getOrderDetails(orderId, source);
  } catch (error) {
    const newOrder = messageOf(error) === UNKNOWN_ORDER && newOrders.find(orderId);
    if (!newOrder) throw error;
    ordersChanged.sendLater(orderId);
    return newOrder;
  }
}

const getOrderDetails = request(OrderActions.getOrderDetails, {
  call: async ({ orderId, source }) => newOrders.addConfirmation(orderId, await loadOrder(orderId, source)),
});

const getReturns = request(OrderActions.getOrderReturnDetails, {
  call: async ({ orderId }) => ({ orderId, json: await ReturnService.getReturns(orderId) }),
});

export function* watchOrder(): Generator {
  yield takeLatest(OrderActions.getOrderDetails, getOrderDetails);
  yield takeLatest(OrderActions.getOrderReturnDetails, getReturns);
}
