/*
 * Follows the values of a profile from the stored record into the form and on to the request.
 * valuesOf fills the form, profileSchema checks it against the stored profile, numberToConfirm
 * picks the number that needs a code, and AccountService.save sends the change. The country
 * decides how numbers are split and checked, so tests set it before they derive values. Other
 * tests alter the back end's record after the sign-in, to see that a change keeps what was altered
 * elsewhere.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { FormUtils } from '@/components/form/FormUtils';
import type { CountryCode } from '@/config/countries';
import { Profile } from '@/features/account/models/Profile';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { copyWith, readModel } from '@/models/model';
import { isHybris } from '@/root';
import { startStore } from '@/testing/render';
import { reword, sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { AccountService } from '../services/AccountService';
import { numberParts, numberToConfirm, profileSchema, valuesOf } from './profileValues';

/**
 * A profile that is valid but for what a test alters. An unproved number gives the flag true when
 * isHybris is set and false otherwise.
 */
const holder = (mobileNumber: string, isProved = true) =>
  readModel(Profile, {
    firstName: 'نورة',
    lastName: 'Haddad',
    gender: 'x',
    mobileNumber,
    // Broadleaf means the opposite: true says that the number is verified.
    isMobileNumberVerificationRequired: isHybris ? !isProved : isProved,
  });

beforeEach(async () => {
  vi.restoreAllMocks();
  await I18nService.init();
  startStore();
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
});

/** The number in the request; nothing while it stays the same. */
async function sendNumber(mobileNumber?: string): Promise<unknown> {
  const change = {
    firstName: 'Layla',
    lastName: 'Haddad',
    gender: 'x',
    dateOfBirthDay: '',
    dateOfBirthMonth: '',
  };
  const bodies: Promise<string>[] = [];
  const answer = sandbox.fetch;
  // Records the bodies of changes only. Each is read from a clone, since the request itself must
  // still be sent with its body unread.
  vi.spyOn(sandbox, 'fetch').mockImplementation((request) => {
    if (['PATCH', 'PUT'].includes(request.method)) bodies.push(request.clone().text());
    return answer(request);
  });
  await AccountService.save({ ...change, mobileNumber });
  const body = await bodies[0];
  // This back end gets form data, where a missing field reads as null; it becomes undefined to
  // match the tables.
  if (isHybris) return new URLSearchParams(body).get('mobileNumber') ?? undefined;
  const data = JSON.parse(body);
  const { phoneNumber } = data.phone ?? {};
  // A new number must be sent with isCustomerVerified false. Without a number the flag has to be
  // true or absent.
  expect(data.isCustomerVerified ?? true).toBe(!phoneNumber);
  return phoneNumber && `+${phoneNumber}`;
}

// With the country ae, '971509712345' loses its leading 971 and is shown as 509712345; the 971
// inside it stays. Typing the same number again sends nothing, while 501112233 goes out as
// +971501112233.
test.each<
  [CountryCode, stored: string, nationalNumber: string, typed: string, sentNumber: string | undefined]
>([
  // Numbers with the dialling code, without it, and with a leading zero
  ['ae', '971501232094', '501232094', '501232094', undefined],
  ['ae', '+971501232094', '501232094', '0501232094', undefined],
  ['ae', '501232094', '501232094', '501112233', '+971501112233'],
  // The digits of the dialling code within the number are the number's own
  ['ae', '971509712345', '509712345', '509712345', undefined],
  ['ae', '971501232094', '501232094', '509712345', '+971509712345'],
  ['kw', '96596512345', '96512345', '96512345', undefined],
  ['kw', '96596512345', '96512345', '96598765', '+96596598765'],
  ['om', '96896812345', '96812345', '91234567', '+96891234567'],
  ['eg', '201001234567', '1001234567', '1001234567', undefined],
  ['eg', '201001234567', '1001234567', '1201234567', '+201201234567'],
  // Stored in another country
  ['ae', '96551112233', '51112233', '51112233', undefined],
  ['ae', '96551112233', '51112233', '501112233', '+971501112233'],
  ['bh', '', '', '36001234', '+97336001234'],
])(
  'in %s, the stored number %s is shown as %s; typing %s sends %s',
  async (country, stored, nationalNumber, typed, sentNumber) => {
    await LocaleService.setLocale({ country });
    const profile = holder(stored);
    const values = valuesOf(profile);
    expect(numberParts(stored).number).toBe(nationalNumber);
    const edited = { ...values, mobileNumber: typed };
    // Holds for each row, including the Kuwaiti number shown in ae: a stored number that stays as
    // it is must not block the form, even if it would be refused as a new one.
    expect(profileSchema(profile)(edited).safeParse(edited).error?.issues ?? []).toEqual([]);
    expect(await sendNumber(numberToConfirm(edited, profile))).toBe(sentNumber);
  },
);

// In kw, '96551112233' belongs to the chosen country and is verified as 51112233. The same number
// in ae or qa gives nothing to verify, and neither does an empty one.
test.each<[CountryCode, stored: string, numberToVerify: string | undefined]>([
  ['kw', '96551112233', '51112233'],
  // No code can be sent there from another country; other changes need no verified number.
  ['ae', '96551112233', undefined],
  // Without its dialling code it would be somebody's number in Qatar.
  ['qa', '96551112233', undefined],
  ['kw', '', undefined],
])(
  'in %s, the unverified stored number %s is to be verified in Broadleaf as: %s',
  async (country, stored, numberToVerify) => {
    await LocaleService.setLocale({ country });
    const profile = holder(stored, false);
    expect(numberToConfirm(valuesOf(profile), profile)).toBe(isHybris ? undefined : numberToVerify);
  },
);

// Each edit is laid over valid values, and undefined means that no error is expected. A day of
// '12' without a month is reported at the month, and the other way round. '50111223' has eight
// digits, one fewer than the valid number used for ae, and Arabic digits in a name are refused
// like Latin ones.
test.each<[CountryCode, Partial<ReturnType<typeof valuesOf>>, field: string | undefined]>([
  ['ae', { firstName: '  ليلى محمد ' }, undefined],
  ['ae', { firstName: 'Layla 2' }, 'firstName'],
  ['ae', { firstName: 'ليلى٢' }, 'firstName'],
  ['ae', { lastName: '   ' }, 'lastName'],
  ['ae', { dateOfBirthDay: '12' }, 'dateOfBirthMonth'],
  ['ae', { dateOfBirthMonth: '02' }, 'dateOfBirthDay'],
  ['ae', { mobileNumber: '50111223' }, 'mobileNumber'],
  ['kw', { mobileNumber: '501112233' }, 'mobileNumber'],
  ['kw', { mobileNumber: '' }, 'mobileNumber'],
  ['in', { mobileNumber: '' }, undefined],
])('in %s, a profile with %o has an error in the field %s', async (country, edit, field) => {
  await LocaleService.setLocale({ country });
  const profile = holder('');
  // The stored number is empty, so this one counts as new and is checked in full. The edit comes
  // last and therefore wins.
  const values = { ...valuesOf(profile), mobileNumber: country === 'kw' ? '51112233' : '501112233', ...edit };
  const issues = profileSchema(profile)(values).safeParse(values).error?.issues ?? [];
  expect(issues[0]?.path[0]).toBe(field);
});

test('a name that the sign-up accepted does not prevent other changes', async () => {
  await LocaleService.setLocale({ country: 'ae' });
  const profile = copyWith(holder('971501232094'), { lastName: 'Al-Salem' });
  const isRefused = (lastName: string) => {
    const values = { ...valuesOf(profile), dateOfBirthDay: '12', dateOfBirthMonth: '02', lastName };
    return !profileSchema(profile)(values).safeParse(values).success;
  };
  // The hyphenated name passes while it equals the stored one, so the birthday can be changed. A
  // different name with a hyphen is refused.
  expect(['Al-Salem', 'Al-Saleh'].map(isRefused)).toEqual([false, true]);
});

test.runIf(!isHybris)('saving a new name keeps the store that was chosen on another phone', async () => {
  // Set after the sign-in, so the app's own copy of the record does not have it. A save built from
  // that copy alone would wipe it out.
  accountOf(shoppers.layla).attributes = { default_inventory_location_id: 'chosen-elsewhere' };
  await sendNumber();
  expect(accountOf(shoppers.layla).attributes).toMatchObject({
    default_inventory_location_id: 'chosen-elsewhere',
  });
});

test.runIf(!isHybris)('a change erases nothing that the service didn’t name before it', async () => {
  const birthday = { dateOfBirthDay: '05', dateOfBirthMonth: '03' };
  const attributes = { default_inventory_location_id: 'chosen-before' };
  Object.assign(accountOf(shoppers.layla), { ...birthday, attributes });
  const { fetch } = sandbox;
  // The back end still knows the birthday and the attributes, but its answers are cut down to
  // three fields. What the app did not get to see must not be sent as empty. sendNumber puts its
  // recorder on top of this function, so both take effect.
  sandbox.fetch = async (request) => {
    const { id, firstName, phone } = await (await fetch(request.clone())).json();
    return Response.json({ id, firstName, phone });
  };
  await sendNumber();
  expect(accountOf(shoppers.layla)).toMatchObject({ ...birthday, attributes });
});

test.runIf(!isHybris)('a change keeps the e-mail address that was changed elsewhere', async () => {
  // From now on the answers carry the new address, whereas the app signed in with the old one.
  reword(shoppers.layla.email, 'changed@shopper.example');
  const bodies = bodiesTo('/customers/');
  await sendNumber();
  await LocaleService.setLocale({ country: 'ae' });
  await AuthService.sendCode({ mobileNumber: '501112233', purpose: 'PROFILE' });
  const email = 'changed@shopper.example';
  // Exactly two bodies are expected, one from saving and one from sending the code. Both write to
  // the customer's record, so each must carry the new address, also as the user name.
  expect(bodies).toMatchObject([
    { email, username: email },
    { email, username: email },
  ]);
});

test.runIf(!isHybris)('verifying a number keeps the name that was changed on another phone', async () => {
  await LocaleService.setLocale({ country: 'ae' });
  // Sending a code writes to the customer's record as well, so a last name remembered from the
  // sign-in would undo this one.
  accountOf(shoppers.layla).lastName = 'Nasser';
  await AuthService.sendCode({ mobileNumber: '501112233', purpose: 'PROFILE' });
  expect(accountOf(shoppers.layla).lastName).toBe('Nasser');
});

test('a number refused by the back end gives an error at its field', async () => {
  const change = {
    firstName: 'L',
    lastName: 'H',
    gender: 'x',
    dateOfBirthDay: '',
    dateOfBirthMonth: '',
    mobileNumber: '12',
  };
  await LocaleService.setLocale({ country: 'ae' });
  // save is called without the form's schema, so the short number gets as far as the back end. The
  // catch turns the rejection into a value to examine.
  const error = await AccountService.save(change).catch((failure) => failure);
  const setFieldError = vi.fn();
  FormUtils.handleFormError(error, { values: change, errors: {}, setFieldError } as never);
  // The field may be named in either of two ways: by refusedField, or, if that yields nothing, by
  // the first call that handleFormError makes to setFieldError.
  expect(AccountService.refusedField(error) ?? setFieldError.mock.calls[0][0]).toBe('mobileNumber');
});

// Numbers are padded to two digits, 5 becoming '05', so that they equal the text values the form
// uses. A missing part becomes an empty text, not 'undefined'.
test.each([
  ['05', '03', '05', '03'],
  [5, 3, '05', '03'],
  [undefined, undefined, '', ''],
])('a stored birthday of %s and %s is chosen in the form', (day, month, shownDay, shownMonth) => {
  const profile = readModel(Profile, { dateOfBirthDay: day, dateOfBirthMonth: month });
  expect(valuesOf(profile)).toMatchObject({ dateOfBirthDay: shownDay, dateOfBirthMonth: shownMonth });
});
