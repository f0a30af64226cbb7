import { beforeEach, expect, test } from 'vitest';
import type { ZodType } from 'zod';
import type { CountryCode } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import type { TextKey } from '@/i18n/TextKey';
import { isHybris } from '@/root';
import { fieldRules } from './fieldRules';

/** The first thing that is wrong; nothing when all is right. */
const faultOf = (rule: ZodType, value: unknown) => rule.safeParse(value).error?.issues[0].message;
const textOf = (key: TextKey | undefined) => key && I18nService.t(key);

beforeEach(() => I18nService.init());

test.each<[CountryCode, string, TextKey | undefined]>([
  ['ae', '501234567', undefined],
  ['ae', '50123456', 'myAccount:validate9DigitNumber'],
  ['sa', '123456789', 'myAccount:validateNumericValue'],
  ['eg', '1001234567', undefined],
  ['eg', '100123456', 'myAccount:validate10DigitNumber'],
  ['kw', '51112233', undefined],
  ['kw', '5111223', 'myAccount:validate8DigitNumber'],
  ['kw', '05111223', 'myAccount:validateNumberWithoutZero'],
  ['om', '24123456', 'myAccount:validateNumericValue'],
  ['qa', '', 'myAccount:validateNumber'],
])('in %s the number %j has the error: %s', async (country, number, fault) => {
  await LocaleService.setLocale({ country });
  expect(faultOf(fieldRules.mobileNumber(), number)).toBe(textOf(fault));
});

test.each<[password: string, hybris: TextKey | undefined, broadleaf: TextKey | undefined]>([
  ['', 'myAccount:requiredPasswordMessage', 'myAccount:requiredPasswordMessage'],
  ['Ab1!x', 'myAccount:minLengthPasswordMessage', 'myAccount:minLengthPasswordMessage'],
  ['harbour1!', undefined, 'myAccount:passwordIncludeUppercase'],
  ['Harbour12', undefined, 'myAccount:passwordIncludeSpecialChr'],
  ['Harbour1!', undefined, undefined],
])('the new password %j is checked by the rules of its back end', (password, hybris, broadleaf) => {
  expect(faultOf(fieldRules.newPassword(), password)).toBe(textOf(isHybris ? hybris : broadleaf));
});

test.each([
  ['نورة بنت عبد الله', undefined],
  ['Anne-Marie O’Neil', undefined],
  ['R2-D2', 'myAccount:validateFullName'],
] as const)('the name %j has the error: %s', (name, fault) => {
  expect(faultOf(fieldRules.fullName(), name)).toBe(textOf(fault));
});

test('an e-mail address may have a "+"', () => {
  expect(faultOf(fieldRules.email(), 'mona+shop@example.com')).toBeUndefined();
  expect(faultOf(fieldRules.email(), 'mona@')).toBe(I18nService.t('myAccount:validEmailMessage'));
});
