import { beforeEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { Address } from '@/models/Address';
import { ObjectMapper } from '@/models/ObjectMapper';
import { phone } from '@/testing/phone';
import { AddressUtils } from './AddressUtils';
import { areaChoice } from './areaChoice';

const address = (more: object = {}) =>
  ObjectMapper.deserialize(Address, {
    firstName: 'Mona Al Sayed',
    addressLine1: 'Tower 5',
    blockNumber: '3',
    addressLine2: 'Airport Road',
    landmark: '22015777',
    regionAreaName: 'Salmiya',
    regionAreaCode: 'HAW01',
    regionName: 'Hawalli',
    country: 'AE',
    ...more,
  });

beforeEach(phone.begin);

test('the area begins a new line, but not in the payment step', () => {
  expect(AddressUtils.formattedAddressToDisplay(address())).toBe(
    'Tower 5,3,Airport Road, 22015777,\nSalmiya, Hawalli, United Arab Emirates',
  );
  expect(AddressUtils.formattedAddressToDisplayForPayment(address({ addressLine3: 'Floor 2' }))).toBe(
    'Tower 5,3,Airport Road, Floor 2,Salmiya, Hawalli, United Arab Emirates',
  );
});

test.each([
  [true, 'Hawalli'],
  [false, 'Salmiya'],
])('with the delivery promise %s the service gets %s as the city', (isEnableSLDPDeliveryPromise, city) => {
  configuration.use({ isEnableSLDPDeliveryPromise });
  expect(AddressUtils.transformAddressToBLAddress(address())).toMatchObject({
    city,
    firstName: 'Mona',
    lastName: 'Al',
    fullName: 'Mona Al Sayed',
    postalCode: 'HAW01',
    phonePrimary: { extension: '971' },
  });
});

test('the placeholder stands in the chosen area', async () => {
  const { dummyAddressForDeliveryModeChange: placeholder, storeAreaDetails } = AddressUtils;
  expect(placeholder()).toMatchObject({ regionCode: '', stateProvinceRegion: 'Suez', regionName: 'Suez' });
  await storeAreaDetails('DXB03', 'DXB', 'Deira');
  expect(placeholder()).toMatchObject({ regionCode: 'DXB', stateProvinceRegion: 'DXB', regionName: 'Deira' });
  await areaChoice.restore();
});

test('a store that has gone leaves the collector’s own data', () => {
  const collector = { customerName: 'Mona Sayed', email: 'mona@example.com', storeCode: '9' };
  const stores = [{ id: '1', name: 'Deira', address: { addressLine1: 'City Centre' } }];
  const { getSelectedCncStoreAddress: addressOf } = AddressUtils;
  expect(addressOf(stores, collector)).toMatchObject({ emailAddress: 'mona@example.com', addressLine1: '' });
  expect(addressOf(stores, { ...collector, storeCode: '1' })).toMatchObject({ addressLine1: 'City Centre' });
});
