import { expect, test } from 'vitest';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { applySuggestion, compareAddresses } from './suggestedAddress';

const address = (fields: object) => readModel(Address, fields);
const saved = address({
  id: '7',
  addressLine1: 'Villa 2',
  addressLine2: 'Anas Road',
  phoneNumber: '501112233',
  latitude: '24.8',
  tempAddress: true,
  tempAddressPK: 's7',
});

test('a suggested address replaces only the fields that it has', () => {
  const suggested = address({ addressLine1: 'Villa 2', addressLine2: 'Anas Ibn Malik Road', latitude: ' ' });
  expect(compareAddresses(saved, suggested).map(({ isUnchanged }) => isUnchanged)).toEqual([
    true,
    true,
    true,
    false,
    true,
  ]);
  expect(applySuggestion(saved, suggested)).toMatchObject({
    id: '7',
    addressLine2: 'Anas Ibn Malik Road',
    phoneNumber: '501112233',
    latitude: '24.8',
    tempAddress: false,
  });
  expect(applySuggestion(saved, undefined)).toMatchObject({ addressLine2: 'Anas Road', tempAddressPK: '' });
});
