import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { LoyaltyActions } from '@/features/loyalty/state/LoyaltyActions';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import { rememberShopperNow } from '@/store/shopperNow';
import type { AuthReports, EntryFacts } from './authReportTypes';

const { isTrackingV2 } = ConfigHelper;

const GUEST_FACTS = { customerTier: '', ovanti_id: '', customer_pk: '', login_status: 'guest' };
const entryPoint = (isBeforeCheckout: boolean) => (isBeforeCheckout ? 'begin_checkout' : 'myaccount');

/** Sends the events that include the shopper's membership, which is loaded first. */
async function reportMember({ entry, type, profile, loginResponse }: EntryFacts): Promise<void> {
  const hasShopperChanged = rememberShopperNow();
  const { data } = await dispatchAndWait<Record<string, unknown>>((callback) =>
    LoyaltyActions.getLoyalty({ callback }),
  );
  const loyalty = data as { tierStatus?: string; cardNumber?: string } | undefined;
  if (hasShopperChanged()) return;
  const facts = { type, profile, loginResponse, loyalty };
  const memberFacts = {
    customerTier: loyalty?.tierStatus ?? '',
    ovanti_id: loyalty?.cardNumber ?? '',
    login_status: 'logged_in',
  };
  const method = loginResponse?.signInType ?? 'email';
  if (entry === 'signUp') {
    if (loyalty) AnalyticsServiceHelper.trackSignUpSuccess(facts);
    const customer_pk = loginResponse?.customer_id ?? '';
    AnalyticsServiceHelper.trackSignUpSuccessNew({ ...memberFacts, customer_pk, signup_method: method });
    return;
  }
  AnalyticsServiceHelper.trackCdpSignIn({ type, profile, loginResponse, isFromSignIn: true });
  if (isTrackingV2()) AnalyticsServiceHelper.trackLoginSuccess(facts);
  else
    AnalyticsServiceHelper.trackSignInSuccessNew({
      ...memberFacts,
      customer_pk: profile.id,
      signin_method: method,
    });
}

/** Analytics events of sign-in and sign-up. */
export const authReports: AuthReports = {
  reportSignInView(isBeforeCheckout) {
    const start_point = isBeforeCheckout ? 'begin_checkout' : 'hamburger';
    AnalyticsUtils.setStartPoint(start_point);
    if (isTrackingV2()) {
      reportPageView('Sign In');
      AnalyticsServiceHelper.trackLoginInitiated({ start_point });
    } else {
      const entryfrom_signin = entryPoint(isBeforeCheckout);
      AnalyticsServiceHelper.trackSignInViewed({ ...GUEST_FACTS, entryfrom_signin, buttonclick_signin: '' });
    }
  },
  reportSignUpView(isBeforeCheckout) {
    if (isTrackingV2()) {
      AnalyticsServiceHelper.trackSignUpInitiated({
        start_point: AnalyticsUtils.getStartPoint() || 'hamburger',
      });
    } else {
      const entrypoint_signup = entryPoint(isBeforeCheckout);
      AnalyticsServiceHelper.trackSignUpViewed({ ...GUEST_FACTS, entrypoint_signup, buttonclick_signup: '' });
    }
  },
  reportSignUpLinkPress() {
    if (isTrackingV2()) AnalyticsServiceHelper.trackClick({ click_text: 'sign up' });
  },
  reportEntry(facts) {
    const { entry, type, profile, loginResponse } = facts;
    if (entry === 'signUp') AnalyticsServiceHelper.trackSignUp({ type, profile, loginResponse });
    reportMember(facts);
  },
};
