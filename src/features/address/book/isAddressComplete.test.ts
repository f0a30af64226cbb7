import { afterEach, expect, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { isAddressComplete } from './isAddressComplete';

afterEach(() => vi.restoreAllMocks());

test.each([
  ['no national address is asked for', { national: false, code: true, short: true }, {}, true],
  ['the postal code is missing', { national: true, code: true, short: false }, {}, false],
  [
    'the short address is missing',
    { national: true, code: true, short: true },
    { [isHybris ? 'landmark' : 'postalCodeCustom']: '13521' },
    false,
  ],
  ['only what is optional is missing', { national: true, code: false, short: false }, {}, true],
])('whether an address is complete when %s', (_, { national, code, short }, fields, isComplete) => {
  vi.spyOn(ConfigHelper, 'isSNAFieldsEnabled').mockReturnValue(national);
  vi.spyOn(ConfigHelper, 'isPostalCodeRequired').mockReturnValue(code);
  vi.spyOn(ConfigHelper, 'isSNAMandatory').mockReturnValue(short);
  expect(isAddressComplete(readModel(Address, fields))).toBe(isComplete);
});
