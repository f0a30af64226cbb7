import { expect, test } from 'vitest';
import { readSearchProduct } from './hitReader';

test.each([
  [{ visible: true }, true],
  [{ visible: false }, false],
  [{ visibility: false }, false],
  [{}, true],
])('a label is shown unless the index hides it: %j', (badge, expected) => {
  const { badges } = readSearchProduct({ objectID: '1', badge: [badge] }, 'AED');
  expect(badges[0].visibility).toBe(expected);
});

test.each([
  [{ inStock: '0' }, false],
  [{ inStock: false }, false],
  [{ inStock: 2 }, true],
  [{}, true],
])('a size is sold out only if the index says so: %j', (stock, isInstock) => {
  const childDetail = { childsDetails: [{ code: '11', size: { en: 'M' }, ...stock }] };
  expect(readSearchProduct({ objectID: '1', childDetail }, 'AED').size).toMatchObject([{ isInstock }]);
});

test.each([{ '505WX316H': 'vase.jpg' }, { gallaryImages: ['film.mp4', 'vase.jpg'] }])(
  'a product with a single picture shows it everywhere: %j',
  (pictures) => {
    const hit = { objectID: '1', ...pictures };
    expect(readSearchProduct(hit, 'AED')).toMatchObject({
      imagePortrait: 'vase.jpg',
      imageSquare: 'vase.jpg',
      imageLandscape: 'vase.jpg',
    });
  },
);

test('a tile has the same discount as the page of its product, however the index rounds', () => {
  const hit = { objectID: '1', price: 75, wasPrice: 89, percentageDiscount: 15 };
  expect(readSearchProduct(hit, 'AED').percentageDiscount).toBe(16);
});
