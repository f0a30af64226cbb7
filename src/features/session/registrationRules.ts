import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';

/** Whether a number must be proved before the account is made. From the basket both switches must say so. */
export const isVerificationMandatory = (isFromBasket: boolean): boolean =>
  ConfigHelper.shouldEnableSignUpPhoneMandatoryVerificationFlow() &&
  (!isFromBasket || ConfigHelper.shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow());

/** Whether a new account comes with a membership of the loyalty programme. */
export const joinsAtSignUp = (isFromBasket: boolean): boolean =>
  !isHybris ||
  (isVerificationMandatory(isFromBasket) && ConfigHelper.shouldEnableGuestOtpVerificationOvantiFlow());

/** Whether this shop proves its shoppers' mobile numbers at all. */
export const shouldEnableVerifyOTP = (): boolean =>
  ConfigHelper.isMobileVerificationEnabled() &&
  !ConfigHelper.isMobileNumberVerificationNotRequired() &&
  LocaleService.current().isRegionGCC;

/** First and last name; what follows them is not sent. */
export function splitName(fullName: string): { firstName: string; lastName: string } {
  const [firstName, lastName = ''] = fullName.trim().split(/\s+/);
  return { firstName, lastName };
}
