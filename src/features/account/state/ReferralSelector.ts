import { createSelector } from '@reduxjs/toolkit';
import { ObjectMapper } from '@/models/ObjectMapper';
import { ReferralDiscount } from '../models/ReferralDiscount';
import type { ReferralState } from './referralReducer';

interface State {
  referral: ReferralState;
}

export const ReferralSelector = {
  getReferralDiscount: createSelector(
    ({ referral }: State) => referral.referralDiscount,
    (json) => (json ? ObjectMapper.deserialize(ReferralDiscount, json) : null),
  ),
  getReferralDiscountLoading: ({ referral }: State) => referral.loaders.referralDiscount,
  getReferralDiscountError: ({ referral }: State) => referral.error.referralDiscount,
};
