import { code, factsOf, flagFact } from '../facts/factTable';

/** The back end's number for the shopper, which the two roots keep in different places. */
interface ShopperRecord {
  id?: string;
  overview?: { customerId?: string } | null;
}
const profile = ({ id, overview }: ShopperRecord) => ({ customerId: code(overview?.customerId || id || '') });

/**
 * Facts of a sign-in. Its answer also holds tokens, and the profile holds name, numbers and birthday: none of these
 * may be sent.
 */
const signedIn = {
  type: code,
  profile,
  loginResponse: factsOf({ customer_id: code }),
  loyalty: factsOf({ cardNumber: code, tierStatus: code }),
  isFromSignIn: flagFact,
};
const device = { deviceID: code };
const consent = { dataProcessingConsent: flagFact, marketingConsent: flagFact };

/** Events about the shopper, with the facts that may be sent. */
export const shopperKinds = {
  SignIn: signedIn,
  SignUp: signedIn,
  LoginSuccess: signedIn,
  SignUpSuccess: signedIn,
  CDP_SignIn: signedIn,
  SignOut: {},
  UpdateUserInfo: { profile, isFromSignIn: flagFact },
  TrackUserID: { value: code },
  /** The membership card's number. */
  TrackLoyaltyID: { value: code },
  TrackUserCountry: { country: code },
  TrackUserLanguage: { language: code },
  TrackCountryLanguage: { country: code, language: code },
  NotificationStatus: { profile, push_notification_subscription: flagFact },
  enableDisablePN: { status: code },
  AdvertisingId: { apple_advertising_id: code, google_advertising_id: code },
  CDP_Consent: { profile, ...consent },
  Guest_CDP_Consent: consent,

  AppLaunched: {},
  appInstall: {},
  visitDuration: { duration: code, profile },
  TrackAppStore: { installer: code },
  SilentAuthFailure: device,
  HybrisUnSupported: device,
  BLCSupported: device,
};
