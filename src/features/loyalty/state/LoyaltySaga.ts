import { put, takeEvery } from 'redux-saga/effects';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { attempt } from '@/features/session/state/attempt';
import { UserActions } from '@/features/session/state/UserActions';
import { request } from '@/store/request';
import { shopperNow } from '@/store/shopperNow';
import { sharedRead } from '@/utils/sharedRead';
import { joinMemory } from '../services/joinMemory';
import { LoyaltyService } from '../services/LoyaltyService';
import type { Member } from '../services/LoyaltyServiceTypes';
import { LoyaltyActions } from './LoyaltyActions';

const sharedMember = sharedRead(() => LoyaltyService.loadMember(), shopperNow);

let reportedMember: Member | undefined;

const fetchMember = request(LoyaltyActions.getLoyalty, {
  call: sharedMember.read,
  resultData: (data) => ({ data }),
  // biome-ignore lint/correctness/useYield: it has nothing to wait for.
  *afterCallback(loadedMember) {
    if (loadedMember === reportedMember) return;
    reportedMember = loadedMember;
    const { cardNumber } = loadedMember;
    if (cardNumber) AnalyticsServiceHelper.trackLoyaltyID({ value: String(cardNumber) });
  },
});

/** The greeting closes at once, even if the report fails. */
const reportTierOnboarding = request(LoyaltyActions.updateOvantiOnboardStatus, {
  *call() {
    yield put(UserActions.updateFlags({ isTierOnboardingDone: true }));
    yield LoyaltyService.reportTierOnboarding();
  },
});

export function* watchLoyalty(): Generator {
  const { getLoyalty, loyaltyChanged, resetLoyalty } = LoyaltyActions;
  yield takeEvery([loyaltyChanged, resetLoyalty], sharedMember.changed);
  // Another number has another membership, which the shopper hasn't refused.
  yield takeEvery(resetLoyalty, () => attempt('Forgetting a refused membership', joinMemory.forget));
  yield takeEvery(getLoyalty, fetchMember);
  yield takeEvery(LoyaltyActions.updateOvantiOnboardStatus, reportTierOnboarding);
}
