import { takeEvery } from 'redux-saga/effects';
import { request } from '@/store/request';
import { HybrisCustomerRepository } from '../services/HybrisCustomerRepository';
import { ReferralActions, ReferralActionTypes } from './ReferralActions';

const fetchDiscount = request({
  name: 'Offer for friends',
  isPublic: true,
  call: HybrisCustomerRepository.getReferralDiscount,
  success: ReferralActions.fetchReferralDiscountSuccess,
  failure: ReferralActions.fetchReferralDiscountFailure,
});

export function* watchGetReferralData(): Generator {
  yield takeEvery(ReferralActionTypes.FETCH_REFERRAL_DISCOUNT, fetchDiscount);
}
