import { takeEvery, takeLatest } from 'redux-saga/effects';
import { request } from '@/store/request';
import { watchReturns } from '../returns/watchReturns';
import { OrderRepository } from '../services/OrderRepository';
import { type GetOrderDetails, OrderActions } from './OrderActions';
import { OrderActionTypes as Types } from './OrderActionTypes';
import { placeOrder } from './placeOrderWorker';

const getOrderDetails = request({
  name: 'Order details',
  call: ({ orderId }: GetOrderDetails) => OrderRepository.getOrderDetails(orderId),
  success: OrderActions.getOrderDetailsSuccess,
  failure: OrderActions.getOrderDetailsFailure,
});

export function* watchOrder(): Generator {
  yield takeEvery(Types.PLACE_ORDER.FETCH, placeOrder as never);
  yield takeLatest(Types.ORDER_DETAILS.FETCH, getOrderDetails);
  yield* watchReturns();
}
