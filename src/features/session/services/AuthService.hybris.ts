import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { splitName } from '@/utils/splitName';
import { OtpOriginSource, PageNameToRequest } from '../AuthConstants';
import { orderCodes } from '../orderCodes';
import { isVerificationMandatory, joinsAtSignUp } from '../registrationRules';
import { socialIdentity } from '../socialIdentity';
import type { CodeRequest, Registration, AuthService as Service } from './AuthServiceTypes';
import { restoreSession } from './restoreSession';
import { SessionService as service } from './SessionService';
import { storeSession } from './storeSession';

function registrationFields(registration: Registration) {
  const { mobileNumber, dateOfBirthDay, dateOfBirthMonth, orderCode, isFromBasket = false } = registration;
  const { isRegionGCC } = LocaleService.current();
  const isMandatory = isVerificationMandatory(isFromBasket);
  return {
    login: registration.email.toLowerCase(),
    ...splitName(registration.fullName),
    password: registration.password,
    subscribeNewsLetter: registration.receiveNewsletter,
    dataProcessingConsent: registration.dataProcessingConsent,
    ...(orderCode && { orderCode }),
    ...(isFromBasket && { pageId: PageNameToRequest.CHECKOUT }),
    ...(joinsAtSignUp(isFromBasket) && {
      ovantiAccountAction: registration.linksFoundAccount ? 'claim' : 'create',
    }),
    enableSignupFlag: isMandatory,
    ...(isRegionGCC && mobileNumber && { mobileNumber: PhoneNumberUtils.addIsdCodeTo(mobileNumber) }),
    ...(isRegionGCC && dateOfBirthDay && dateOfBirthMonth && { dateOfBirthDay, dateOfBirthMonth }),
  };
}

const pageIdOf = ({ purpose }: CodeRequest) =>
  ConfigHelper.shouldEnableProfileLoyaltyChanges() ? purpose : OtpOriginSource.OTHER;

const isNewFlow = ConfigHelper.shouldEnableMobileNumberInUseNewFlow;

/** The shopper's identity at the Hybris back end. */
export const AuthService: Service = {
  ...storeSession,
  restore: () => restoreSession(service.refreshTokens),
  password: (username, password) => service.loginWithCredentials(username.toLowerCase(), password),
  async facebook() {
    const { token, email } = await socialIdentity.facebook();
    return service.loginWithFacebook(token, email);
  },
  async apple() {
    const { token, authorizationCode, email, fullName, firstName } = await socialIdentity.apple();
    return service.loginWithApple(token, authorizationCode, email, fullName, firstName);
  },
  register: (registration) => service.registerUser(registrationFields(registration), isNewFlow()),
  sendCode(request) {
    const { mobileNumber, purpose, isAffirmed, order, giftCard } = request;
    if (order) return orderCodes.resendOtp(PhoneNumberUtils.addIsdCodeTo(mobileNumber), order);
    if (giftCard) return service.getGiftCardMobileNumberOtp(mobileNumber, giftCard.isSignedIn);
    if (purpose === OtpOriginSource.SIGN_UP_GUEST) return service.getMobileNumberOtpGuest(mobileNumber);
    return service.getMobileNumberOtp(mobileNumber, pageIdOf(request), isNewFlow(), isAffirmed);
  },
  checkCode(request, code) {
    const { mobileNumber, purpose, isForDevice, order, giftCard } = request;
    const number = PhoneNumberUtils.addIsdCodeTo(mobileNumber);
    if (order) return orderCodes.verifyOtp(number, order, code);
    if (giftCard) return service.verifyGiftCardMobileNumberOtp(mobileNumber, code, giftCard.isSignedIn);
    if (isForDevice) return service.verifyMobileDeviceOtp(mobileNumber, code);
    if (purpose === OtpOriginSource.SIGN_UP_GUEST) return service.verifyGuestMobileNumberOtp(number, code);
    return service.verifyMobileNumberOtp(number, code, pageIdOf(request), isNewFlow());
  },
  async forgotPassword(email) {
    await service.forgotPassword(email);
  },
};
