import { afterEach, expect, test } from 'vitest';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { ObjectMapper } from '@/models/ObjectMapper';
import { AddressUtils } from './AddressUtils';

const address = (more: object = {}) =>
  ObjectMapper.deserialize(Address, {
    addressLine1: 'Lake View',
    addressLine2: 'Gulf Road 12&#x2F;4&#x2F;7',
    regionName: 'Sharjah',
    regionAreaName: 'Al Majaz',
    ...more,
  });

afterEach(() => LocaleService.setLocale({ country: 'ae', language: 'en' }));

test('an address reads as it is written on a parcel', async () => {
  await I18nService.init();
  const { formattedAddressToDisplay, formattedLandmarkToDisplay } = AddressUtils;
  expect(formattedAddressToDisplay(address({ landmark: '3012', shortAddressCode: 'RNMA3450' }))).toBe(
    'RNMA3450\nLake View\nGulf Road 12/4/7\nSharjah, Al Majaz, United Arab Emirates\n3012',
  );
  expect(formattedAddressToDisplay(address({ addressLine2: '' }))).toBe(
    'Lake View\nSharjah, Al Majaz, United Arab Emirates',
  );
  expect(formattedLandmarkToDisplay(address())).toBe('Lake View, Gulf Road 12/4/7 Sharjah');
});
