import { expect, test } from 'vitest';
import { Address } from '@/models/Address';
import { ObjectMapper } from '@/models/ObjectMapper';
import { addressPayload } from './bookCalls.hybris';

test('an address without a pin is sent without one', () => {
  const address = ObjectMapper.deserialize(Address, { id: '7', line1: 'Villa 3' });
  expect(addressPayload(address)).toMatchObject({ latitude: '', longitude: '' });
});
