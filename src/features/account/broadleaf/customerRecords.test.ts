import { expect, test } from 'vitest';
import { unifyTypes } from '@/api/unifyTypes';
import { LocaleService } from '@/i18n/LocaleService';
import { readCustomerAddress, transformBLToProfile } from './customerRecords';

test('a customer record with few fields still becomes a profile', async () => {
  await LocaleService.setLocale({ country: 'ae' });
  const customer = {
    id: '7',
    fullName: 'Layla Haddad',
    phone: { countryCode: '971', phoneNumber: '509712345' },
    customerVerified: true,
  };
  expect(transformBLToProfile(customer, 'facebook')).toMatchObject({
    uid: '7',
    name: 'Layla Haddad',
    mobileNumber: '971509712345',
    isMobileNumberVerificationRequired: true,
    isdCode: '',
    gender: '',
    signInType: 'facebook',
  });
});

test('a name and a number in other forms are read, too', async () => {
  await LocaleService.setLocale({ country: 'kw' });
  const phone = { countryCode: 'KW', extension: '965', phoneNumber: '51234567' };
  const customer = { firstName: 'Layla', lastName: 'Al Salem', phone };
  const names = { name: 'Layla Al Salem', firstName: 'Layla', lastName: 'Al Salem' };
  expect(transformBLToProfile(customer, '')).toMatchObject({ ...names, mobileNumber: '96551234567' });
  // The parts are saved with every change.
  expect(transformBLToProfile({ fullName: names.name }, '')).toMatchObject(names);
});

test('phone numbers are read, also when the service writes their digits as numbers', async () => {
  await LocaleService.setLocale({ country: 'ae' });
  const phone = unifyTypes({ countryCode: 971, phoneNumber: 509712345 });
  expect(transformBLToProfile({ phone }, '').mobileNumber).toBe('971509712345');
  for (const record of [{ phonePrimary: phone }, { phoneNumber: 971509712345 }])
    expect(readCustomerAddress(unifyTypes(record)).phoneNumber).toBe('509712345');
});
