import { ConfigHelper } from '@/config/ConfigHelper';

/** Whether a number must be proved before the account is made. From the basket both switches must say so. */
export const isVerificationMandatory = (isFromBasket: boolean): boolean =>
  ConfigHelper.shouldEnableSignUpPhoneMandatoryVerificationFlow() &&
  (!isFromBasket || ConfigHelper.shouldEnableCheckoutSignUpPhoneMandatoryVerificationFlow());

/** First and last name; what follows them is not sent. */
export function splitName(fullName: string): { firstName: string; lastName: string } {
  const [firstName, lastName = ''] = fullName.trim().split(/\s+/);
  return { firstName, lastName };
}
