import { ObjectMapper } from '@/models/ObjectMapper';
import type { ReferralDiscount } from '../models/ReferralDiscount';

const FETCH = 'Referral/FETCH_REFERRAL_DISCOUNT';

export const ReferralActionTypes = {
  FETCH_REFERRAL_DISCOUNT: FETCH,
  FETCH_REFERRAL_DISCOUNT_SUCCESS: `${FETCH}_SUCCESS`,
  FETCH_REFERRAL_DISCOUNT_FAILURE: `${FETCH}_FAILURE`,
} as const;

export const ReferralActions = {
  fetchReferralDiscount: () => ({ type: FETCH }),
  fetchReferralDiscountSuccess: (discount: ReferralDiscount) => ({
    type: ReferralActionTypes.FETCH_REFERRAL_DISCOUNT_SUCCESS,
    payload: ObjectMapper.serialize(discount),
  }),
  fetchReferralDiscountFailure: (error: string) => ({
    type: ReferralActionTypes.FETCH_REFERRAL_DISCOUNT_FAILURE,
    error,
  }),
};
