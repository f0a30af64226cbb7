import { takeEvery, takeLatest } from 'redux-saga/effects';
import { UNKNOWN_ORDER } from '@/api/ApiConstants';
import { isMissing } from '@/api/isMissing';
import { request } from '@/store/request';
import { changeQueue } from '@/utils/changeQueue';
import { RatingService } from '../ratings/RatingService';
import { watchReturns } from '../returns/watchReturns';
import { OrderRepository } from '../services/OrderRepository';
import { type GetOrderDetails, OrderActions, type SubmitRating } from './OrderActions';
import { OrderActionTypes as Types } from './OrderActionTypes';

const getOrderDetails = request({
  name: 'Order details',
  call: ({ orderId, source }: GetOrderDetails) =>
    OrderRepository.getOrderDetails(orderId, source).catch((error) => {
      throw isMissing(error) ? new Error(UNKNOWN_ORDER) : error;
    }),
  success: OrderActions.getOrderDetailsSuccess,
  failure: OrderActions.getOrderDetailsFailure,
});

const getRatingCategories = request({
  name: 'Reasons of ratings',
  isPublic: true,
  call: ({ type }: { type?: string }) => RatingService.categories(type),
  success: OrderActions.getRatingCategoriesSuccess,
});

/** The back end keeps the rating that arrives last, which has to be the newest. */
const inTurn = changeQueue();
const submitRating = request({
  name: 'Rating a delivery',
  call: ({ details }: SubmitRating) => inTurn(() => RatingService.send(details)),
});

export function* watchOrder(): Generator {
  yield takeLatest(Types.ORDER_DETAILS.FETCH, getOrderDetails);
  yield* watchReturns();
  yield takeLatest(Types.RATING_CATEGORIES.FETCH, getRatingCategories);
  yield takeEvery(Types.NPS_RATING_SUBMIT.FETCH, submitRating);
}
