import { expect, test } from 'vitest';
import { answerWith } from '@/testing/sandbox';
import { AreaSelectionRepository } from './AreaSelectionRepository';

test('an area has the charges of its zone, also when its code is a number and they are texts', async () => {
  answerWith('activedeliveryzones', [
    { zone: '1', deliveryCharge: '15' },
    { zone: '2', deliveryCharge: '0', gdmsFreeDeliveryThreshold: '1,000' },
  ]);
  answerWith('areaAndRegion', { qrtLocationDataList: [{ areaCode: 204, zone: 2 }] });
  const terms = await AreaSelectionRepository.getDeliveryTerms('204');
  expect(terms).toMatchObject({ deliveryCharge: 0, gdmsFreeDeliveryThreshold: 1000 });
  expect(terms?.gdmsDeliveryCharge).toBeUndefined();
});
