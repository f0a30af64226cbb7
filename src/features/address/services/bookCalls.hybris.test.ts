import { expect, test } from 'vitest';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { addressPayload } from './bookCalls.hybris';

test('an address without a pin is sent without one', () => {
  const address = readModel(Address, { id: '7', line1: 'Villa 3' });
  expect(addressPayload(address)).toMatchObject({ latitude: '', longitude: '' });
});
