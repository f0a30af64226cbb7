import { expect, test } from 'vitest';
import { LocaleService } from '@/i18n/LocaleService';
import {
  readCustomerAddress,
  transformAddressToCustomerAddress,
  transformBLToProfile,
} from './customerRecords';

test('a customer becomes a profile, also with little in it', async () => {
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
    isCustomerVerified: false,
    isdCode: '',
    gender: '',
    signInType: 'facebook',
  });
});

test('an address goes back as the service wrote it, with what was changed', () => {
  const entry = {
    id: '1',
    fullName: 'Layla Haddad',
    firstName: 'Layla',
    lastName: 'Haddad',
    emailAddress: 'layla@shopper.example',
    phonePrimary: { phoneNumber: '971509712345' },
    addressLine2: 'Flat 2',
    city: 'Dubai Marina',
    somethingNew: 1,
  };
  const address = readCustomerAddress(entry);
  expect(address).toMatchObject({
    firstName: 'Layla Haddad',
    phoneNumber: '509712345',
    regionAreaName: 'Dubai Marina',
  });
  address.addressLine2 = '';
  expect(transformAddressToCustomerAddress(address)).toEqual({
    ...entry,
    addressLine2: '',
    isActive: true,
    isDefault: true,
  });
});
