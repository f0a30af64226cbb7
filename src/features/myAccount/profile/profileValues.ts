import { z } from 'zod';
import { fieldRules } from '@/components/form/shopper/fieldRules';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Profile } from '@/features/account/models/Profile';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { PhoneNumberUtils } from '@/utils/PhoneNumberUtils';

const { t } = I18nService;

export type ProfileValues = Record<
  'firstName' | 'lastName' | 'email' | 'gender' | 'dateOfBirthDay' | 'dateOfBirthMonth' | 'mobileNumber',
  string
>;

/** The stored number without its dialling code, from any country. */
export function numberParts(storedNumber = ''): { isdCode: string; number: string } {
  const { isdCode } = LocaleService.current();
  const number = PhoneNumberUtils.numberHere(storedNumber);
  if (number || !storedNumber) return { isdCode, number };
  const foreignCode = PhoneNumberUtils.getIsdFromPhoneNumber(storedNumber);
  return { isdCode: foreignCode, number: PhoneNumberUtils.removeIsdCodeFrom(storedNumber, foreignCode) };
}

/** Day or month as the fields offer it: "05". Services may write it as a number. */
const withTwoDigits = (number = ''): string => number.replace(/^\d$/, '0$&');

export const valuesOf = (profile: Profile | null): ProfileValues => ({
  firstName: profile?.firstName ?? '',
  lastName: profile?.lastName ?? '',
  email: profile?.email ?? '',
  gender: profile?.gender ?? '',
  dateOfBirthDay: withTwoDigits(profile?.dateOfBirthDay),
  dateOfBirthMonth: withTwoDigits(profile?.dateOfBirthMonth),
  mobileNumber: numberParts(profile?.mobileNumber).number,
});

const mayChangeNumber = (): boolean =>
  LocaleService.current().isRegionGCC && !ConfigHelper.isPhoneFieldDisabledInProfile();

/** Only Broadleaf tells whether the stored number is confirmed. Foreign numbers can't be. */
const isUnconfirmed = (profile: Profile | null): boolean =>
  !isHybris &&
  profile !== null &&
  !profile.isNumberConfirmed &&
  PhoneNumberUtils.numberHere(profile.mobileNumber) !== '';

/** The number that has to be confirmed: a new one, or the stored one if it isn't yet. */
export function numberToConfirm(
  { mobileNumber }: ProfileValues,
  profile: Profile | null,
): string | undefined {
  const typedNumber = mobileNumber.replace(/^0/, '');
  const isChanged = typedNumber !== numberParts(profile?.mobileNumber).number;
  return mayChangeNumber() && (isChanged || isUnconfirmed(profile)) ? typedNumber : undefined;
}

/** Latin and Arabic letters, without the digits of either script. */
const NAME = /^[A-Za-z ,\u0600-\u065F\u066A-\u06EF\u06FA-\u06FF]+$/;
const name = (missing: TextKey, storedName = '') =>
  z
    .string()
    .trim()
    .min(1, t(missing))
    .refine((typed) => typed === storedName.trim() || NAME.test(typed), t('myAccount:alphabetsOnly'));

/** Day and month belong together. Unchanged names and numbers aren't validated. */
export const profileSchema = (profile: Profile | null) => (values: ProfileValues) =>
  z.object({
    firstName: name('common:errorFirstName', profile?.firstName),
    lastName: name('common:errorLastName', profile?.lastName),
    gender: fieldRules.filled('myAccount:errorGender'),
    ...fieldRules.dateOfBirth(values),
    dateOfBirthMonth: values.dateOfBirthDay ? fieldRules.filled('myAccount:selectMonthOfBirth') : z.string(),
    mobileNumber:
      mayChangeNumber() && (!values.mobileNumber || numberToConfirm(values, profile) !== undefined)
        ? fieldRules.mobileNumber()
        : z.string(),
  });
