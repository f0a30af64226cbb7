import { all, put, takeEvery } from 'redux-saga/effects';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserActions } from '@/features/session/state/UserActions';
import { request } from '@/store/request';
import { shopperNow } from '@/store/visit';
import { sharedRead } from '@/utils/sharedRead';
import { LoyaltyGateway } from '../services/LoyaltyGateway';
import type { Member } from '../services/LoyaltyGatewayTypes';
import { LoyaltyActions, LoyaltyActionTypes } from './LoyaltyActions';

const { LOYALTY, LINK_LOYALTY } = LoyaltyActionTypes;

const member = sharedRead(() => LoyaltyGateway.member(), shopperNow);

let reported: Member | undefined;

const fetchMember = request<undefined, Member>({
  name: 'Membership',
  call: member.read,
  success: LoyaltyActions.getLoyaltySuccess,
  failure: LoyaltyActions.getLoyaltyFailure,
  answer: (data) => ({ data }),
  // biome-ignore lint/correctness/useYield: it has nothing to wait for.
  *afterwards(found) {
    if (found === reported) return;
    reported = found;
    const { cardNumber } = found;
    if (cardNumber) AnalyticsServiceHelper.trackLoyaltyID({ value: String(cardNumber) });
  },
});

const dropLink = request({
  name: 'Letting go of a membership',
  call: () => LoyaltyGateway.unlink(),
  success: LoyaltyActions.clearLoyaltyToLinkSuccess,
});

/** The onboarding counts as seen even when the report fails. */
const reportTierOnboarding = request({
  name: 'The tier onboarding',
  call: () => LoyaltyGateway.reportTierOnboarding().catch(() => undefined),
  *after() {
    yield put(UserActions.updateTierOnboard());
  },
});

export function* watchLoyalty(): Generator {
  yield all([
    takeEvery([LOYALTY.REFRESH, LOYALTY.RESET, LINK_LOYALTY.CLEAR_SUCCESS], member.changed),
    takeEvery(LOYALTY.FETCH, fetchMember as never),
    takeEvery(LINK_LOYALTY.CLEAR, dropLink as never),
    takeEvery(LOYALTY.UPDATE_OVANTI_ONBOARD_STATUS, reportTierOnboarding as never),
  ]);
}
