import { takeEvery } from 'redux-saga/effects';
import { OrderActionTypes as Types } from './OrderActionTypes';
import { placeOrder } from './placeOrderWorker';

export function* watchOrder(): Generator {
  yield takeEvery(Types.PLACE_ORDER.FETCH, placeOrder as never);
}
