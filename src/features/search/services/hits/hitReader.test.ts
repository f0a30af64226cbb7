/*
 * Reads one hit whose numbers are texts and whose codes are numbers, and checks that each comes
 * out in its proper type.
 */
import { expect, test } from 'vitest';
import { isHybris } from '@/root';
import { readSearchProduct } from './hitReader';

test('a product is complete even if its numbers are texts and its codes are numbers', () => {
  const product = readSearchProduct(
    {
      objectID: 37025610,
      price: '1,299.50',
      wasPrice: '1500',
      reviewAvgRating: { avgProductRating: '4.5', numberOfReview: '12' },
      inStock: '0',
      stockWarehouseDetails: [{ key: 'dubai', value: '0' }],
      childDetail: { childsDetails: [{ code: 37025611, size: { en: 40 }, inStock: '0' }] },
    },
    'AED',
  );
  // The hit has no percentageDiscount, so it follows from the two prices: 200.5 off 1500 is about
  // 13.4%, given as 13. Stock and sizes are compared only where isHybris is set.
  expect(product).toMatchObject({
    id: '37025610',
    price: 1299.5,
    wasPrice: 1500,
    // The index may leave it out.
    percentageDiscount: 13,
    reviewAvgRating: { avgProductRating: 4.5, numberOfReview: 12 },
    ...(isHybris && {
      inStock: 0,
      stockWarehouseDetails: [{ key: 'dubai', value: 0 }],
      size: [{ code: '37025611', size: '40', isInstock: false }],
    }),
  });
});
