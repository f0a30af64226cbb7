/*
 * Signs shoppers in at Hybris, where each way in is a function that fetches a token and adds the
 * name it belongs to. `signInWith` runs that function, with the provider's name for Facebook and
 * Apple. Registration builds its fields first, so that the request and a sign-in that may follow
 * it use the same lower-case login.
 */
import { errorAfterChange } from '@/api/errorAfterChange';
import { isMissing } from '@/api/isMissing';
import { TraceIDUtils } from '@/api/TraceIDUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import type { TokenRecord } from '@/storage/tokenStorage';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { splitName } from '@/utils/splitName';
import { isVerificationMandatory, joinsAtSignUp } from '../registrationRules';
import { socialIdentity } from '../socialIdentity';
import type { Registration, AuthService as Service } from './AuthServiceTypes';
import { restoreSession } from './restoreSession';
import { SessionService, signInWith } from './SessionService.hybris';
import { shopperSession } from './shopperSession';
import { signInIfAccepted } from './signInIfAccepted';
import { UserRepository } from './UserRepository';

function registrationFields(registration: Registration) {
  const { mobileNumber, dateOfBirthDay, dateOfBirthMonth, orderCode, isFromBasket = false } = registration;
  const { linksFoundAccount } = registration;
  const { isRegionGCC } = LocaleService.current();
  // A condition that fails spreads nothing, so its key is absent from the request rather than
  // empty. Example: from the basket, with the general verification switch on and the checkout one
  // off, `pageId` is sent, `enableSignupFlag` is false, and `ovantiAccountAction` is left out even
  // if a membership was found.
  return {
    login: registration.email.toLowerCase(),
    ...splitName(registration.fullName),
    password: registration.password,
    subscribeNewsLetter: registration.receiveNewsletter,
    dataProcessingConsent: registration.dataProcessingConsent,
    ...(orderCode && { orderCode }),
    ...(isFromBasket && { pageId: 'CHECKOUT' }),
    ...(joinsAtSignUp(isFromBasket) &&
      linksFoundAccount !== undefined && { ovantiAccountAction: linksFoundAccount ? 'claim' : 'create' }),
    enableSignupFlag: isVerificationMandatory(isFromBasket),
    ...(isRegionGCC && mobileNumber && { mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber) }),
    ...(isRegionGCC && dateOfBirthDay && dateOfBirthMonth && { dateOfBirthDay, dateOfBirthMonth }),
  };
}

/**
 * Lower-cases the name as registration does, so that capitals typed at sign-in make no difference.
 */
async function requestTokenByPassword(enteredName: string, password: string): Promise<TokenRecord> {
  const username = enteredName.toLowerCase();
  const response = await UserRepository.login(
    { username, password, client_id: ConfigHelper.getClientId(), grant_type: 'password' },
    LocaleService.current().countryCode,
  );
  // The back end's own name wins; the entered one fills in when the answer has none or an empty
  // one.
  return { ...response, username: String(response.username || username) };
}

/** The shopper's identity at the Hybris back end. */
export const AuthService: Service & { resetPassword(key: string, password: string): Promise<void> } = {
  ...shopperSession,
  restore: () => restoreSession(SessionService.restoreTokens),
  signInWithPassword: (username, password) => signInWith(() => requestTokenByPassword(username, password)),
  signInWithFacebook: () =>
    signInWith(async () => {
      // Comes before the guest's token is dropped: if the shopper's Facebook step fails, the guest
      // keeps it.
      const { token: facebookToken, email: username } = await socialIdentity.facebook();
      // This call is never repeated with a new token, and the guest's may have expired.
      await SessionService.forgetGuestToken();
      const response = await UserRepository.loginWithFacebook({
        data: {
          appId: ConfigHelper.getAppId(),
          client_id: ConfigHelper.getClientId(),
          facebook_token: facebookToken,
        },
      });
      // `username` stands after the spread, so the address from Facebook replaces any name in the
      // answer.
      return { ...response, username, facebookToken, password: ' ' };
    }, 'facebook'),
  signInWithApple: () =>
    signInWith(async () => {
      const { token, authorizationCode, email, fullName, firstName } = await socialIdentity.apple();
      // Without a token an empty string is sent, so the field is present in either case.
      const accessToken = (await SessionService.getAccessToken()) ?? '';
      const traceId = await TraceIDUtils.getTraceId();
      const response = await UserRepository.loginWithApple({
        payload: { authorizationCode, identityToken: token, accessToken, traceId },
        params: { client_id: ConfigHelper.getClientId(), fullName, firstName },
      });
      return { ...response, username: email, appleToken: token };
    }, 'apple'),
  register(registration) {
    const data = registrationFields(registration);
    const params = {
      clientId: ConfigHelper.getClientId(),
      allowExistingMobileNumber: ConfigHelper.shouldEnableMobileNumberInUseNewFlow(),
    };
    // Defined here but run by `signInIfAccepted` alone, after a failed registration. Its token
    // then takes the place of the registration's answer.
    const signIn = () => requestTokenByPassword(data.login, data.password);
    return signInWith(async () => ({
      ...(await UserRepository.registerUser({ params, data }).catch((error) =>
        signInIfAccepted(error, signIn),
      )),
      username: data.login,
    }));
  },
  // Resolves alike for known and unknown addresses; other failures, such as a lost connection,
  // still reach the caller.
  async forgotPassword(email) {
    const data = { appId: ConfigHelper.getAppId(), userId: email.toLowerCase() };
    await UserRepository.forgotPassword({ data }).catch((error) => {
      // Nobody may learn whether an address has an account.
      if (!isMissing(error)) throw error;
    });
  },
  /** Sets a new password, with the key from an e-mail. */
  async resetPassword(key, password) {
    // Trims the key, since copying it from an e-mail easily adds spaces; the password is sent
    // exactly as entered, as spaces may belong to it.
    await UserRepository.resetPassword({ data: { token: key.trim(), password } }).catch((error) => {
      // The key works once: a second try would be refused.
      throw errorAfterChange(error);
    });
  },
};
