import { expect, test } from 'vitest';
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

test('phone numbers may be written as numbers', async () => {
  await LocaleService.setLocale({ country: 'ae' });
  const phone = { countryCode: 971, phoneNumber: 509712345 };
  expect(transformBLToProfile({ id: '7', phone }, 'email').mobileNumber).toBe('971509712345');
  expect(readCustomerAddress({ phonePrimary: phone }).phoneNumber).toBe('509712345');
});
