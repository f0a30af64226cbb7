import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import type { AuthReports } from './authReportTypes';

const { getisTrackingV2 } = ConfigHelper;

const NOBODY = { customerTier: '', ovanti_id: '', customer_pk: '', login_status: 'guest' };
const entryPoint = (isBeforeCheckout: boolean) => (isBeforeCheckout ? 'begin_checkout' : 'myaccount');

/** What analytics hears of sign-in and sign-up. */
export const authReports: AuthReports = {
  signInViewed(isBeforeCheckout) {
    const entryfrom_signin = entryPoint(isBeforeCheckout);
    AnalyticsUtils.setStartPoint(entryfrom_signin);
    if (getisTrackingV2()) AnalyticsServiceHelper.trackLoginInitiated({ entryfrom_signin });
    else AnalyticsServiceHelper.trackSignInViewed({ ...NOBODY, entryfrom_signin, buttonclick_signin: '' });
  },
  signUpViewed(isBeforeCheckout) {
    if (getisTrackingV2()) {
      AnalyticsServiceHelper.trackSignUpInitiated({
        start_point: AnalyticsUtils.getStartPoint() || 'hamburger',
      });
    } else {
      const entrypoint_signup = entryPoint(isBeforeCheckout);
      AnalyticsServiceHelper.trackSignUpViewed({ ...NOBODY, entrypoint_signup, buttonclick_signup: '' });
    }
  },
  signUpLinkPressed() {
    if (getisTrackingV2()) AnalyticsServiceHelper.trackClick({ click_text: 'sign up' });
  },
  signInPressed() {},
  entered({ entry, type, profile, loginResponse, loyalty }) {
    const facts = { type, profile, loginResponse, loyalty };
    const who = {
      customerTier: loyalty?.tierStatus ?? '',
      ovanti_id: loyalty?.cardNumber ?? '',
      login_status: 'logged_in',
    };
    const method = loginResponse?.signInType ?? 'email';
    if (entry === 'signUp') {
      AnalyticsServiceHelper.trackSignUp({ type, profile, loginResponse });
      if (loyalty) AnalyticsServiceHelper.trackSignUpSuccess(facts);
      const customer_pk = loginResponse?.customer_id ?? '';
      AnalyticsServiceHelper.trackSignUpSuccessNew({ ...who, customer_pk, signup_method: method });
      return;
    }
    if (getisTrackingV2()) AnalyticsServiceHelper.trackLoginSuccess(facts);
    else {
      const customer_pk = profile.id;
      AnalyticsServiceHelper.trackSignInSuccessNew({ ...who, customer_pk, signin_method: method });
    }
    AnalyticsServiceHelper.trackCdpSignIn({ type, profile, loginResponse, isFromSignIn: true });
  },
  signInFailed() {},
  signUpFailed() {},
};
