import { takeEvery, takeLatest } from 'redux-saga/effects';
import { UNKNOWN_ORDER } from '@/api/ApiConstants';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { pause } from '@/platform/pause';
import { messageOf, request } from '@/store/request';
import type { OrderSource } from '../models/OrderSource';
import { ordersChanged } from '../ordersChanged';
import { ReturnService } from '../returns/ReturnService';
import { newOrders } from '../services/newOrders';
import { OrderService } from '../services/OrderService';
import { OrderActions } from './OrderActions';

/** Milliseconds until a new order is looked for again. */
const NEXT_LOOK_MS = 3000;

async function loadOrder(orderId: string, source?: OrderSource) {
  try {
    return await OrderService.getOrderDetails(orderId, source);
  } catch (error) {
    const newOrder = messageOf(error) === UNKNOWN_ORDER && newOrders.find(orderId);
    if (!newOrder) throw error;
    // Its page, if that is still open, then loads again.
    pause(NEXT_LOOK_MS).then(() => ordersChanged.send(orderId));
    return newOrder;
  }
}

const getOrderDetails = request(OrderActions.getOrderDetails, {
  call: async ({ orderId, source }) => newOrders.addConfirmation(orderId, await loadOrder(orderId, source)),
});

const getReturns = request(OrderActions.getOrderReturnDetails, {
  call: async ({ orderId }) => ({ orderId, json: await ReturnService.getReturns(orderId) }),
});

/** Guests have no purchases to look at. */
function noteNewOrder({ payload: order }: ReturnType<typeof OrderActions.orderPlaced>): void {
  if (order && isSignedIn()) newOrders.note(order);
}

export function* watchOrder(): Generator {
  yield takeEvery(OrderActions.orderPlaced, noteNewOrder);
  yield takeLatest(OrderActions.getOrderDetails, getOrderDetails);
  yield takeLatest(OrderActions.getOrderReturnDetails, getReturns);
}
