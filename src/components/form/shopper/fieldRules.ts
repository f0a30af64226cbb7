import { z } from 'zod';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';
import { FormUtils } from '../FormUtils';

const { t } = I18nService;

/** A field shows the first failed rule, so the most helpful ones come first. */
const filled = (missing: TextKey) => z.string().min(1, t(missing));

const email = (missing: TextKey = 'myAccount:requiredEmailMessage') =>
  filled(missing).regex(z.regexes.email, t('myAccount:validEmailMessage'));

function newPassword() {
  const password = filled('myAccount:requiredPasswordMessage');
  if (isHybris) return password.min(6, t('myAccount:minLengthPasswordMessage'));
  return password
    .regex(FormUtils.passwordSymbolRegex, t('myAccount:passwordIncludeSpecialChr'))
    .regex(FormUtils.passwordNumberRegex, t('myAccount:passwordIncludeNumber'))
    .regex(FormUtils.passwordLowercaseRegex, t('myAccount:passwordIncludeLowercase'))
    .regex(FormUtils.passwordUppercaseRegex, t('myAccount:passwordIncludeUppercase'))
    .min(8, t('myAccount:minLengthPasswordMessage'));
}

/** A mobile number of the shopper's country, without the dialling code. */
function mobileNumber(missing: TextKey = 'myAccount:validateNumber') {
  const { isCountryUAEKSA, isCountryEG, phoneNumberLength } = LocaleService.current();
  const pattern = PhoneNumberUtils.getPhoneNumberRegex();
  const number = filled(missing);
  if (isCountryUAEKSA) {
    return number
      .min(phoneNumberLength, t('myAccount:validate9DigitNumber'))
      .regex(pattern, t('myAccount:validateNumericValue'));
  }
  const tooShort = isCountryEG ? 'myAccount:validate10DigitNumber' : 'myAccount:validate8DigitNumber';
  return number
    .regex(FormUtils.numberRegex, t('myAccount:validateNumberWithoutZero'))
    .min(phoneNumberLength, t(tooShort))
    .regex(pattern, t('myAccount:validateNumericValue'));
}

/** Rules that several forms share. */
export const fieldRules = {
  filled,
  email,
  newPassword,
  mobileNumber,
  fullName: (missing: TextKey = 'myAccount:namePlaceholder') =>
    filled(missing).regex(FormUtils.fullnameRegex, t('myAccount:validateFullName')),
  /** A month requires a day; a day without a month is ignored. */
  dateOfBirth: ({ dateOfBirthMonth = '' }: { dateOfBirthMonth?: string }) => ({
    dateOfBirthDay: dateOfBirthMonth ? filled('myAccount:selectDayOfBirth') : z.string(),
  }),
  consent: () => z.literal(true, t('myAccount:qrtConsentPolicyReq')),
};
