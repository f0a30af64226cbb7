import { request } from '@/store/request';
import { UserRepository } from '../services/UserRepository';
import type { Fields } from '../services/userCalls';
import { type PayloadOf, UserActions } from './UserActions';
import { shopper, withToken } from './userFields';

const friendsOf = (record: Fields | null): unknown[] =>
  (record?.referralTransactions as { referralTransactionsDetail?: [] })?.referralTransactionsDetail ?? [];

/** A further page of the list joins those that are there. */
const behind = (earlier: Fields | null, record: Fields): Fields => ({
  ...record,
  referralTransactions: { referralTransactionsDetail: [...friendsOf(earlier), ...friendsOf(record)] },
});

export const fetchReferral = request<PayloadOf<typeof UserActions.fetchUserReferral>, Fields>({
  name: 'Referrals',
  async call({ pageId }, { user }) {
    const params = await withToken({ pageId });
    const record = await UserRepository.getUserReferrals({ pathParams: await shopper(), params });
    return pageId === '0' ? record : behind(user.referral, record);
  },
  success: UserActions.fetchUserReferralSuccess,
  failure: UserActions.fetchUserReferralFailure,
});

export const updateCbccApproval = request({
  name: 'Card approval onboarding',
  call: async () =>
    UserRepository.updateCbccApprovalOnboardStatus({
      pathParams: await shopper(),
      params: await withToken(),
    }),
});
