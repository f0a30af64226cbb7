import { takeLatest } from 'redux-saga/effects';
import { UNKNOWN_ORDER } from '@/api/ApiConstants';
import { isMissing } from '@/api/isMissing';
import { request } from '@/store/request';
import { ReturnService } from '../returns/ReturnService';
import { OrderService } from '../services/OrderService';
import { OrderActions } from './OrderActions';

const getOrderDetails = request(OrderActions.getOrderDetails, {
  call: ({ orderId, source }) =>
    OrderService.getOrderDetails(orderId, source).catch((error) => {
      throw isMissing(error) ? new Error(UNKNOWN_ORDER) : error;
    }),
});

const getReturns = request(OrderActions.getOrderReturnDetails, {
  call: async ({ orderId }) => ({ orderId, json: await ReturnService.getReturns(orderId) }),
});

export function* watchOrder(): Generator {
  yield takeLatest(OrderActions.getOrderDetails, getOrderDetails);
  yield takeLatest(OrderActions.getOrderReturnDetails, getReturns);
}
