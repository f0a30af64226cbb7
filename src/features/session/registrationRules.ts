import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';

/**
 * Tells whether a number must be confirmed before the account is created. From the basket both switches have to be
 * on.
 */
export const isVerificationMandatory = (isFromBasket: boolean): boolean =>
  ConfigHelper.shouldEnableSignUpPhoneMandatoryVerificationFlow() &&
  (!isFromBasket || ConfigHelper.shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow());

/** Tells whether a new account includes a membership of the loyalty programme. */
export const joinsAtSignUp = (isFromBasket: boolean): boolean =>
  !isHybris ||
  (isVerificationMandatory(isFromBasket) && ConfigHelper.shouldEnableGuestOtpVerificationOvantiFlow());

/** Tells whether this shop confirms mobile numbers. */
export const hasNumberVerification = (): boolean =>
  ConfigHelper.isMobileVerificationEnabled() &&
  !ConfigHelper.isMobileNumberVerificationNotRequired() &&
  LocaleService.current().isRegionGCC;
