import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { EMAIL_MISSING } from '@/features/session/socialIdentity';
import { messageOf } from '@/store/request';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { failures } from '../forms/failures';
import type { AuthReports } from './authReportTypes';
import { reportStep } from './reportStep';

const { setCustomDimension } = AnalyticsServiceHelper;
const performanceTraceOf = (isFromBasket: boolean) =>
  isFromBasket ? PerfBreakPoints.BASKET_LOGIN : PerfBreakPoints.ACCOUNT_LOGIN;

/** Reports a Facebook account without an address as such, other failures by their message. */
function reportAuthFailure(entry: 'signIn' | 'signUp', error: unknown, isFromBasket: boolean): void {
  const message = messageOf(error);
  if (message === EMAIL_MISSING) {
    reportStep(entry, isFromBasket, { type: 'facebook', action: 'error', label: message });
  } else {
    const eventLabel =
      entry === 'signUp' && failures.isEmailInUse(error) ? 'email.address.already.exist' : message;
    report(entry === 'signIn' ? 'sign_in' : 'sign_up', 'error', eventLabel);
  }
}

/** Analytics events of sign-in and sign-up. */
export const authReports: AuthReports = {
  reportSignInPress(isFromBasket) {
    if (isFromBasket) report('sign_in_from_basket', 'clicked', 'sign_in_from_basket');
    startPerformanceTracking(performanceTraceOf(isFromBasket));
    reportStep('signIn', isFromBasket, { type: 'email', action: 'button_click', label: 'email' });
  },
  reportEntry({ entry, type, isFromBasket, profile }) {
    const { overview, loyaltyCardNumber } = profile;
    if (entry === 'signUp') {
      AnalyticsServiceHelper.trackSignUp({ type, profile });
      return;
    }
    if (overview?.isTierBenefitEnabled) {
      setCustomDimension({ key: 'ovanti_tier', value: overview.loyalty?.tierStatus ?? '' });
    }
    AnalyticsServiceHelper.trackSignIn({ type, profile });
    AnalyticsServiceHelper.trackLoyaltyID({ value: loyaltyCardNumber });
    const phoneStatus = overview?.isUserProfilePhoneVerified ? 'verified' : 'not_verified';
    setCustomDimension({ key: 'phone_status', value: phoneStatus });
    endPerformanceTracking(performanceTraceOf(isFromBasket));
    reportStep('signIn', isFromBasket, { type, action: 'success', label: 'na' });
  },
  reportSignInFailure: (error, isFromBasket) => reportAuthFailure('signIn', error, isFromBasket),
  reportSignUpFailure: (error, isFromBasket) => reportAuthFailure('signUp', error, isFromBasket),
};
