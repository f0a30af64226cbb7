import { put } from 'redux-saga/effects';
import { request } from '@/store/request';
import { UserRepository } from '../services/UserRepository';
import type { Fields } from '../services/userCalls';
import { type PayloadOf, UserActions } from './UserActions';
import { shopper, withToken } from './userFields';

export const fetchReferral = request<PayloadOf<typeof UserActions.fetchUserReferral>, Fields>({
  name: 'Referrals',
  call: async ({ pageId }) =>
    UserRepository.getUserReferrals({ pathParams: await shopper(), params: await withToken({ pageId }) }),
  success: UserActions.fetchUserReferralSuccess,
  failure: UserActions.fetchUserReferralFailure,
});

const onboarding = async () => ({ pathParams: await shopper(), params: await withToken() });

/** Seen is seen, also when the back end does not hear of it. */
export function* updateTierOnboarding({ type }: { type: string }) {
  yield* reportTierOnboarding({ type });
  yield put(UserActions.updateTierOnboard());
}

const reportTierOnboarding = request({
  name: 'Tier onboarding',
  call: async () => UserRepository.updateTierOnboarding(await onboarding()),
});

export const updateCbccOnboarding = request({
  name: 'Card onboarding',
  call: async () => UserRepository.updateCbccUserOnboardStatus(await onboarding()),
});

export const updateCbccApproval = request({
  name: 'Card approval onboarding',
  call: async () => UserRepository.updateCbccApprovalOnboardStatus(await onboarding()),
});
