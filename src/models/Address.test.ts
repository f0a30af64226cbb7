import { expect, test } from 'vitest';
import { Address } from './Address';
import { readModel, writeModel } from './model';

const number = { phoneNumber: '501112233' };

test.each([
  [{ firstName: 'Sara', lastName: 'Al Salem', phone: '501112233' }],
  [{ firstName: 'Sara Al Salem', lastName: 'Al Salem', cellphone: 501112233 }],
  [{ fullName: 'Sara Al Salem', phonePrimary: { ...number, countryCode: '', extension: '' } }],
  [{ firstName: 'Sara', fullName: 'Sara Al Salem', phonePrimary: { phoneNumber: '' }, ...number }],
])('an address written as %j has its receiver’s whole name and number', (record) => {
  const address = readModel(Address, record);
  const storedAddress = readModel(Address, writeModel(address));
  expect([address.firstName, address.phoneNumber]).toEqual(['Sara Al Salem', '501112233']);
  expect(storedAddress).toEqual(address);
});
