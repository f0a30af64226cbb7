import { expect, test } from 'vitest';
import { unifyTypes } from './unifyTypes';

const swapType = (_: string, value: unknown): unknown => {
  if (typeof value === 'number') return String(value);
  return typeof value === 'string' && /^\d+$/.test(value) ? Number(value) : value;
};

test.each<[string, object]>([
  [
    'a Broadleaf cart',
    {
      id: '90210',
      version: 3,
      cartItems: [
        {
          sku: '74750630',
          quantity: 2,
          total: { amount: 1299.5, currency: 'AED' },
          attributeChoices: { Size: { label: '42', value: '42' } },
        },
      ],
      offerCodes: ['2025', 'SUMMER'],
      cartOffers: [{ codeUsed: '2025' }],
      articlesFromAbroad: ['90651600'],
      creditAccountNumber: '6055010000000018',
      loyaltyPoints: 120,
    },
  ],
  [
    'a Hybris order',
    {
      code: '786715011',
      totalPrice: { currencyIso: 'KWD', value: 12.75, formattedValue: 'KWD 12.750' },
      consignments: [{ entries: [{ entryNumber: 0, openQuantity: 1 }] }],
      appliedOrderPromotions: [{ consumedEntries: [{ orderEntryNumber: 0 }] }],
      deliveryPointOfService: { name: '5001', geoPoint: { latitude: 25.08, longitude: 55.14 } },
    },
  ],
  ['counts by value', { ratingCounts: { 4: 2, 5: 12 }, totalRatings: 14 }],
])('%s has the same types, whichever the service wrote', (_, response) => {
  expect(unifyTypes(structuredClone(response))).toEqual(response);
  expect(unifyTypes(JSON.parse(JSON.stringify(response, swapType)))).toEqual(response);
});

test.each([
  ['1,299.50', 1299.5],
  ['1,29,999.00', 129_999],
])('the amount %s is a number', (amount, expected) => {
  expect(unifyTypes({ amount })).toEqual({ amount: expected });
});

test('what is not clearly an amount or an id stays as it is', () => {
  const response = {
    price: 'Free',
    total: 'AED 59',
    charge: '',
    points: '12,5',
    postalCode: '00971',
    optionValues: { amount: '12.500', size: 42 },
    itemAttributes: { Amount: '12.500' },
    account: '4711',
    status: 200,
    productId: { 7: 3 },
  };
  expect(unifyTypes(structuredClone(response))).toEqual(response);
});
