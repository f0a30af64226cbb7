import { takeEvery } from 'redux-saga/effects';
import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { request } from '@/store/request';
import { OccCustomerRepository } from '../services/OccCustomerRepository';
import { ReferralActions, ReferralActionTypes } from './ReferralActions';

const fetchDiscount = request({
  name: 'Offer for friends',
  isPublic: true,
  call: () =>
    OccCustomerRepository.getReferralDiscount({
      pathParams: CommonService.getBasePathParams(),
      params: { appId: ConfigHelper.getAppId() },
    }),
  success: ReferralActions.fetchReferralDiscountSuccess,
  failure: ReferralActions.fetchReferralDiscountFailure,
});

export function* watchGetReferralData(): Generator {
  yield takeEvery(ReferralActionTypes.FETCH_REFERRAL_DISCOUNT, fetchDiscount);
}
