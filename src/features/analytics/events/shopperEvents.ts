import { IGA4EventCustomEvents as GA4 } from '@/utils/AppConstants';
import { DeviceUtils } from '@/utils/DeviceUtils';
import type { EventKind } from '../EventType';
import { bareEvent, eventOf, eventWith, ga4Event } from './event';

interface SignInFacts {
  type?: unknown;
  profile?: unknown;
  loginResponse?: object | null;
  loyalty?: unknown;
  isFromSignIn?: boolean;
}

/** The back end's answer to a sign-in holds tokens: an event keeps only whom it is for. */
function whoSignedIn(loginResponse: SignInFacts['loginResponse']) {
  if (!loginResponse) return undefined;
  const { customer_id, email, username } = loginResponse as Record<string, unknown>;
  return { customer_id, email: email ?? username };
}

const signIn =
  (kind: EventKind) =>
  ({ loginResponse, ...facts }: SignInFacts) =>
    eventOf(kind)({ ...facts, loginResponse: whoSignedIn(loginResponse) });

const deviceEvent =
  (kind: EventKind) =>
  ({ deviceID }: { deviceID?: string } = {}) =>
    eventOf(kind)({ deviceID: deviceID || 'not available' });

/** Who the shopper is, where, and with which app. */
export const shopperEvents = {
  trackSignIn: signIn('SignIn'),
  trackSignUp: signIn('SignUp'),
  trackLoginSuccess: signIn('LoginSuccess'),
  trackSignUpSuccess: signIn('SignUpSuccess'),
  trackCdpSignIn: signIn('CDP_SignIn'),
  trackSignOut: bareEvent('SignOut'),

  trackLoginInitiated: (facts: object) => ga4Event(GA4.Login_Initiated, facts),
  trackSignInViewed: (facts: object = {}) => ga4Event(GA4.Track_SignIn_Viewed, facts),
  trackSignInSuccessNew: (facts: object = {}) => ga4Event(GA4.Track_SignIn_Success, facts),
  trackSignUpInitiated: (startPoint: object = {}) => ga4Event(GA4.Sign_Up_Initiated, startPoint),
  trackSignUpViewed: (facts: object = {}) => ga4Event(GA4.Track_SignUp_Viewed, facts),
  trackSignUpSuccessNew: (facts: object = {}) => ga4Event(GA4.Track_SignUp_Success, facts),
  trackClick: (facts: { click_text: string }) => ga4Event(GA4.Signup_click, facts),

  trackUserProfileInfo: eventWith('UpdateUserInfo', 'profile', 'isFromSignIn'),
  trackUserID: eventWith('TrackUserID', 'value'),
  trackLoyaltyID: eventWith('TrackLoyaltyID', 'value'),
  trackUserCountry: (country: string) => eventOf('TrackUserCountry')({ country }),
  trackUserLanguage: (language: string) => eventOf('TrackUserLanguage')({ language }),
  trackCDPEvent: eventOf('NotificationStatus'),
  trackCDPConsentEvent: eventOf('CDP_Consent'),
  trackGuestCDPConsentEvent: eventOf('Guest_CDP_Consent'),
  /** Nobody takes these. */
  trackOvantiStatusEvent: (_status: object) => undefined,

  trackAppLaunch: bareEvent('AppLaunched'),
  trackAppInstall: bareEvent('appInstall'),
  trackAppVisitDuration: (duration: string, profile?: object | null) =>
    eventOf('visitDuration')({ duration, profile }),
  trackAppStore: (facts: object = {}) => eventOf('TrackAppStore')(facts),
  trackCodePushId: () =>
    eventOf('SetCustomDimension')({ key: 'codePushId', value: DeviceUtils.codeBundleId }),
  trackBackendUnSupported: deviceEvent('HybrisUnSupported'),
  trackBackendSupported: deviceEvent('BLCSupported'),
};
