import { expect, onTestFinished, test, vi } from 'vitest';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import { Address } from '@/models/Address';
import { copyWith, readModel } from '@/models/model';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { sandbox } from '@/testing/sandbox';
import { bodiesTo } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { addressBook } from './addressBook';
import { phoneText } from './addressText';
import { transformAddressToBLAddress } from './broadleaf/transformAddressToBLAddress';

const { layla } = shoppers;

test('an empty response to a changed address counts as success', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  const [{ id }] = accountOf(layla).addresses;
  const answer = sandbox.fetch;
  vi.spyOn(sandbox, 'fetch').mockImplementation(async (request) => {
    const response = await answer(request);
    return request.method === 'PUT' ? new Response('') : response;
  });
  const address = readCustomerAddress({ id, fullName: 'Layla Saleh' });
  await expect(addressBook.save(address)).resolves.toMatchObject({ id });
});

test('the area of a new address has its Arabic name for who shops in Arabic', async () => {
  await phone.begin();
  await I18nService.changeLanguage();
  onTestFinished(I18nService.changeLanguage);
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  const { code, name } = delivery.area('ae', 'Z2');
  const address = readModel(Address, { firstName: 'Layla', addressLine1: 'Tower 3', regionAreaCode: code });
  await expect(addressBook.save(address)).resolves.toMatchObject({ regionAreaName: name.ar });
});

test('a changed address is sent with every field that the service gave it', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  const entry = {
    id: accountOf(layla).addresses[0].id,
    fullName: 'Layla Haddad',
    firstName: 'Layla',
    lastName: 'Haddad',
    emailAddress: 'layla@shopper.example',
    phonePrimary: { phoneNumber: '971509712345' },
    addressLine2: 'Flat 2',
    city: 'Dubai Marina',
    isDefault: false,
    somethingNew: 1,
  };
  const address = readCustomerAddress(entry);
  expect(address).toMatchObject({
    firstName: 'Layla Haddad',
    phoneNumber: '509712345',
    regionAreaName: 'Dubai Marina',
  });
  const bodies = bodiesTo(entry.id);
  await addressBook.save(copyWith(address, { firstName: 'Layla Saleh', addressLine2: '' }));
  expect(bodies).toEqual([{ ...entry, fullName: 'Layla Saleh', lastName: 'Saleh', addressLine2: '' }]);
});

test.each([
  [{ phoneNumber: '50000225', extension: '965' }, '+965 50000225'],
  [{ phoneNumber: '501232094', extension: '971' }, '+971 501232094'],
  [{ phoneNumber: '43334444', extension: '971' }, '+971 43334444'],
])('an address whose number is saved as %j shows %s, and is sent as it was', async (phonePrimary, text) => {
  await phone.begin();
  const address = readCustomerAddress({ id: '1', phonePrimary });
  expect(phoneText(address)).toContain(text);
  expect(transformAddressToBLAddress(address)).toMatchObject({ phonePrimary });
});
