import { takeEvery } from 'redux-saga/effects';
import { request } from '@/store/request';
import type { FfsLine } from '../models/FfsLine';
import { FfsService } from '../services/FfsService';
import { FfsActions } from './FfsActions';

const canBeSent = ({ availability, availableQty }: FfsLine): boolean => availability && availableQty >= 1;

const fetchForCart = request(FfsActions.fetchCartFfsData, {
  async call(payload): Promise<FfsLine[]> {
    const { success, lines } = (await FfsService.getFfsProducts(payload)) ?? {};
    if (!success || !lines) throw new Error('Nobody knows what a store nearby can send');
    return lines;
  },
  success: (lines) => FfsActions.fetchCartDataSuccess(lines.filter(canBeSent)),
  failure: () => FfsActions.fetchCartDataSuccess([]),
});

export function* watchFfs(): Generator {
  yield takeEvery(FfsActions.fetchCartFfsData, fetchForCart);
}
