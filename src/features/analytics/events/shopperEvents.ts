import { PlatformUtils } from '@/platform/PlatformUtils';
import { codeBundleId } from '@/utils/codeBundleId';
import type { GivenFor } from '../EventType';
import { bareEvent, event, ga4Event } from './event';

const ga4 =
  (name: string) =>
  (parameters: Parameters<typeof ga4Event>[1] = {}) =>
    ga4Event(name, parameters);

const deviceEvent =
  (kind: 'HybrisUnSupported' | 'BLCSupported') =>
  ({ deviceID }: { deviceID?: string }) =>
    event(kind)({ deviceID: deviceID || 'not available' });

export const shopperEvents = {
  trackSignIn: event('SignIn'),
  trackSignUp: event('SignUp'),
  trackLoginSuccess: event('LoginSuccess'),
  trackSignUpSuccess: event('SignUpSuccess'),
  trackCdpSignIn: event('CDP_SignIn'),
  trackSignOut: bareEvent('SignOut'),

  trackLoginInitiated: ga4('login_initiated'),
  trackSignInViewed: ga4('signIn viewed'),
  trackSignInSuccessNew: ga4('signIn success'),
  trackSignUpInitiated: ga4('sign_up_initiated'),
  trackSignUpViewed: ga4('signUp viewed'),
  trackSignUpSuccessNew: ga4('signUp success'),
  trackClick: ga4('click'),

  trackUserProfileInfo: event('UpdateUserInfo'),
  trackUserID: event('TrackUserID'),
  trackLoyaltyID: event('TrackLoyaltyID'),
  /** For the service that knows guests only by its own number. */
  trackCountryLanguage: event('TrackCountryLanguage'),
  trackUserCountry: (country: string) => event('TrackUserCountry')({ country }),
  trackUserLanguage: (language: string) => event('TrackUserLanguage')({ language }),
  trackCDPEvent: event('NotificationStatus'),
  trackEnableDisablePN: (isOn: boolean) =>
    event('enableDisablePN')({ status: isOn ? 'enabled' : 'disabled' }),
  trackAdvertisingId: (id: string) =>
    event('AdvertisingId')(
      PlatformUtils.isIOS() ? { apple_advertising_id: id } : { google_advertising_id: id },
    ),
  trackCDPConsentEvent: event('CDP_Consent'),

  trackAppLaunch: bareEvent('AppLaunched'),
  trackAppInstall: bareEvent('appInstall'),
  trackAppVisitDuration: (duration: string, profile?: GivenFor<'visitDuration'>['profile']) =>
    event('visitDuration')({ duration, profile }),
  trackAppStore: event('TrackAppStore'),
  trackCodePushId: () => event('SetCustomDimension')({ key: 'codePushId', value: codeBundleId }),
  trackBackendUnSupported: deviceEvent('HybrisUnSupported'),
  trackBackendSupported: deviceEvent('BLCSupported'),
};
