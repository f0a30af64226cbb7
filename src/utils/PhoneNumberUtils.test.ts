/*
 * Checks how phone numbers gain, lose and reveal their dialling code. The functions read the
 * current country at each call, so a test sets the locale first and only then calls them. Many
 * rows are national numbers that begin with the digits of a dialling code, where a plain prefix
 * check would cut or label them wrongly.
 */
import { beforeEach, expect, it } from 'vitest';
import type { CountryCode } from '@/config/countries';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import { PhoneNumberUtils as Phone } from './PhoneNumberUtils';

// The result of setLocale is returned so that Vitest waits for it before the test starts.
beforeEach(() => LocaleService.setLocale({ country: 'ae' }));

// "96512345" fits the Kuwaiti mobile pattern as it stands, so its 965 is not taken for a code.
// "96596512345" is too long for that pattern and loses its first three digits.
it.each([
  ['971501234567', '971', '501234567'],
  ['971501234567', '+971', '501234567'],
  ['+971501234567', '+971', '501234567'],
  ['0501234567', '971', '501234567'],
  ['501234567', '971', '501234567'],
  // Complete Kuwaiti, Omani and Indian numbers that begin like a dialling code.
  ['96512345', '965', '96512345'],
  ['96596512345', '965', '96512345'],
  ['96812345', '968', '96812345'],
  ['9123456789', '91', '9123456789'],
])('removes the dialling code from %s (%s)', (number, code, national) => {
  expect(Phone.removeIsdCodeFrom(number, code)).toBe(national);
});

// "00971 50 123 4567" is first compacted to "+971501234567". It already has its code, so it comes
// back with the plus. The Emirati number in Saudi Arabia is recognised as foreign and gets no 966
// in front.
it.each([
  ['ae', '0501234567', '971', '971501234567'],
  ['ae', '971501234567', '971', '971501234567'],
  ['ae', '00971 50 123 4567', '971', '+971501234567'],
  ['kw', '96512345', '965', '96596512345'],
  ['kw', '96596512345', '965', '96596512345'],
  ['sa', '971501234567', '966', '971501234567'],
] as const)('in %s adds the dialling code to %s, if it has none', async (country, number, code, whole) => {
  await LocaleService.setLocale({ country });
  expect(Phone.addIsdCodeTo(number, code)).toBe(whole);
});

// The empty number is returned before any code is joined to it; otherwise a field left empty could
// turn into a bare "971".
it('adds no dialling code to nothing', () => {
  expect(Phone.addIsdCodeTo('')).toBe('');
});

it('leaves a number of another country without a code in the Broadleaf root', () => {
  // "33123456" is no Emirati mobile number. Outside the Hybris root that leaves it unchanged,
  // while the Hybris root skips this check and puts the code in front as given, plus included.
  expect(Phone.addIsdCodeTo('33123456', '+971')).toBe(isHybris ? '+97133123456' : '33123456');
});

// Each row has a number that must match, then numbers that must not: the same one with its
// dialling code, and others that are not mobile numbers of that country.
it.each<[CountryCode, string, string[]]>([
  ['ae', '501234567', ['971501234567', '50123456', '401234567']],
  ['sa', '551234567', ['966551234567', '251234567']],
  ['in', '9876543210', ['919876543210', '5876543210']],
  ['bh', '36123456', ['97336123456', '17123456']],
  ['qa', '55123456', ['97455123456', '44123456']],
  ['kw', '99123456', ['96599123456', '22123456']],
  ['om', '92123456', ['96892123456', '24123456']],
  ['eg', '1001234567', ['201001234567', '1301234567']],
])('recognises a mobile number of "%s", with or without the 0 in front', async (country, number, others) => {
  await LocaleService.setLocale({ country });
  const isOwn = Phone.isMobileNumberOfCurrentTerritory;
  expect([number, `0${number}`].every(isOwn)).toBe(true);
  expect(others.filter(isOwn)).toEqual([]);
  // A profile keeps numbers with their code, and the form shows them without it.
  const fullNumber = LocaleService.current().phoneExtension + number;
  // Each country's code is removed in turn until the rest fits that country's pattern, so this
  // also shows that no earlier country in the list claims the number.
  expect(Phone.getIsdFromPhoneNumber(fullNumber)).toBe(LocaleService.current().isdCode);
});

// At most one of the two results has text: a foreign code is looked for only when the number does
// not fit this country. So "96612345" in Kuwait is kept whole and never compared with the Saudi
// 966.
it.each<[CountryCode, string, code: string, here: string]>([
  ['sa', '971501234567', '+971', ''],
  ['sa', '+971501234567', '+971', ''],
  ['qa', '96551112233', '+965', ''],
  ['sa', '966501234567', '', '501234567'],
  ['sa', '0501234567', '', '501234567'],
  ['sa', '+966 50-123 4567', '', '501234567'],
  ['sa', '00966501234567', '', '501234567'],
  ['sa', '00971 50 123 4567', '+971', ''],
  ['sa', '٠٥٠١٢٣٤٥٦٧', '', '501234567'],
  // A complete Kuwaiti number that begins like a dialling code.
  ['kw', '96612345', '', '96612345'],
  ['kw', '', '', ''],
])('in %s, finds in %s the foreign dialling code "%s"', async (country, number, code, here) => {
  await LocaleService.setLocale({ country });
  expect(Phone.foreignIsdCodeOf(number)).toBe(code);
  expect(Phone.numberHere(number)).toBe(here);
});

// A typed plus means that the code is already there, so "+447911123456" only loses the plus.
// Without one, a code from abroad must be recognised, as with 971 in Saudi Arabia; otherwise this
// country's code goes in front, and "96512345" becomes "96596512345".
it.each<[CountryCode, string, string]>([
  ['kw', '51112233', '96551112233'],
  ['kw', '+965 5111 2233', '96551112233'],
  ['kw', '٠٠٩٦٥٥١١١٢٢٣٣', '96551112233'],
  ['kw', '96512345', '96596512345'],
  ['om', '96812345', '96896812345'],
  ['ae', '0501234567', '971501234567'],
  ['sa', '971501234567', '971501234567'],
  ['sa', '+447911123456', '447911123456'],
  ['kw', '', ''],
])('in %s, writes %s in the international form %s', async (country, number, whole) => {
  await LocaleService.setLocale({ country });
  expect(Phone.digitsWithIsdCode(number)).toBe(whole);
});
