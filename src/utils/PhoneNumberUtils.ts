import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS, type CountryCode } from '@/config/countries';
import { isHybris } from '@/root';
import { westernDigits } from './digits';
import { MOBILE_PATTERNS } from './phonePatterns';

const RECOGNISED = Object.keys(MOBILE_PATTERNS) as CountryCode[];

const removePlus = (text: string): string => text.replace(/^\+/, '');
const prefixOf = (country: CountryCode): string => `+${COUNTRY_FACTS[country].isdCode}`;

/** "00971 50-123 4567" as "+971501234567". Masked numbers stay as they are. */
function compactNumber(text: string): string {
  const number = westernDigits(text);
  return /^[+\d\s().-]*$/.test(number) ? number.replace(/[^+\d]/g, '').replace(/^00/, '+') : text;
}

/** Kuwaiti, Omani and Indian mobile numbers may begin with the digits of their own dialling code. */
function isWholeNationalNumber(number: string, code: string): boolean {
  const country = RECOGNISED.find((name) => COUNTRY_FACTS[name].isdCode === code);
  return country !== undefined && MOBILE_PATTERNS[country].test(number);
}

function hasIsdCode(number: string, isdCode: string): boolean {
  const code = removePlus(isdCode);
  const digits = removePlus(number);
  return code !== '' && digits.startsWith(code) && !isWholeNationalNumber(digits, code);
}

function removeIsdCodeFrom(text: string, isdCode = ConfigHelper.isdCode()): string {
  const number = compactNumber(text);
  if (hasIsdCode(number, isdCode)) return removePlus(number).slice(removePlus(isdCode).length);
  return number.replace(/^0/, '');
}

const getPhoneNumberRegex = (): RegExp => MOBILE_PATTERNS[ConfigHelper.getCountryCode()];
const isMobileNumberOfCurrentTerritory = (number: string): boolean => getPhoneNumberRegex().test(number);

function addIsdCodeTo(text: string, isdCode = ConfigHelper.isdCode()): string {
  const number = compactNumber(text);
  if (!number || hasIsdCode(number, isdCode) || foreignIsdCodeOf(number)) return number;
  const isCodeHere = removePlus(isdCode) === removePlus(ConfigHelper.isdCode());
  if (!isHybris && isCodeHere && !isMobileNumberOfCurrentTerritory(number)) return number;
  return (isHybris ? isdCode : removePlus(isdCode)) + number.replace(/^0/, '');
}

/** The number as the fields for this country's numbers hold it; empty for any other number. */
function numberHere(number: string): string {
  const nationalNumber = removeIsdCodeFrom(number);
  return isMobileNumberOfCurrentTerritory(nationalNumber) ? nationalNumber : '';
}

/** The dialling code that a mobile number from abroad begins with; empty for one of this country. */
function foreignIsdCodeOf(text: string): string {
  const number = compactNumber(text);
  if (numberHere(number)) return '';
  const codes = RECOGNISED.map((name) => [prefixOf(name), MOBILE_PATTERNS[name]] as const);
  const match = codes.find(
    ([code, pattern]) => hasIsdCode(number, code) && pattern.test(removeIsdCodeFrom(number, code)),
  );
  return match?.[0] ?? '';
}

/** The number as digits that begin with its dialling code, however it was typed or stored. */
function digitsWithIsdCode(number: string): string {
  const typed = compactNumber(number).replace(/[^+\d]/g, '');
  const digits = removePlus(typed);
  if (!digits || digits !== typed || foreignIsdCodeOf(digits)) return digits;
  const isdCode = removePlus(prefixOf(ConfigHelper.getCountryCode()));
  return isdCode + removeIsdCodeFrom(digits, isdCode);
}

export const PhoneNumberUtils = {
  removeIsdCodeFrom,
  addIsdCodeTo,
  getPhoneNumberRegex,
  isMobileNumberOfCurrentTerritory,
  /** The dialling code in the number, else that of the first country with similar numbers. */
  getIsdFromPhoneNumber(number: string): string {
    const country = RECOGNISED.find((name) =>
      MOBILE_PATTERNS[name].test(removeIsdCodeFrom(number, prefixOf(name))),
    );
    return country ? prefixOf(country) : '';
  },
  foreignIsdCodeOf,
  numberHere,
  digitsWithIsdCode,
};
