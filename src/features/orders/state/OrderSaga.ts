import { takeEvery, takeLatest } from 'redux-saga/effects';
import { UNKNOWN_ORDER } from '@/api/ApiConstants';
import { isMissing } from '@/api/isMissing';
import { request } from '@/store/request';
import { changeQueue } from '@/utils/changeQueue';
import { RatingService } from '../ratings/RatingService';
import { watchReturns } from '../returns/watchReturns';
import { OrderService } from '../services/OrderService';
import { OrderActions } from './OrderActions';

const getOrderDetails = request(OrderActions.getOrderDetails, {
  call: ({ orderId, source }) =>
    OrderService.getOrderDetails(orderId, source).catch((error) => {
      throw isMissing(error) ? new Error(UNKNOWN_ORDER) : error;
    }),
});

/** The back end keeps the rating that arrives last, which has to be the newest. */
const inTurn = changeQueue();
const submitRating = request(OrderActions.submitNPSDetails, {
  call: ({ details }) => inTurn(() => RatingService.send(details)),
});

export function* watchOrder(): Generator {
  yield takeLatest(OrderActions.getOrderDetails, getOrderDetails);
  yield* watchReturns();
  yield takeEvery(OrderActions.submitNPSDetails, submitRating);
}
