import { expect, test } from 'vitest';
import { applyChosenSize } from '@/features/product/hybris/chosenSize';
import { readModel } from '@/models/model';
import { ProductDetail } from '@/models/ProductDetail';
import { runAs } from '@/testing/runAs';
import { isInStock, shownReturnability, stockLevelOf } from './basketRules';
import { createPiece } from './pieces';
import { sizeChoices } from './sizes';

const shopVendor = {};
const otherVendor = { type: 'DROPSHIP' };

test.each([
  { vendor: shopVendor, returnable: true, isShown: false, says: true },
  { vendor: shopVendor, returnable: false, isShown: false, says: false },
  { vendor: shopVendor, returnable: undefined, isShown: false, says: undefined },
  { vendor: otherVendor, returnable: true, isShown: false, says: undefined },
  { vendor: otherVendor, returnable: true, isShown: true, says: true },
  { vendor: otherVendor, returnable: false, isShown: false, says: false },
])(
  'vendor type $vendor.type, returnable $returnable, experiment $isShown: the page says $says',
  ({ isShown, says, ...product }) => {
    runAs();
    expect(shownReturnability(readModel(ProductDetail, product), isShown)).toBe(says);
  },
);

test.each([
  ['has the article', [{ key: 'riyadh', value: 2 }], 2],
  ['does not have it', [{ key: 'jeddah', value: 2 }], 0],
  ['has sold too many', [{ key: 'riyadh', value: -1 }], 0],
  ['is not counted for it', undefined, 5],
])('the stock of a large item when the city’s warehouse %s', (_, stockWarehouseDetails, expected) => {
  const product = { stock: { stockLevel: 5 }, stockWarehouseDetails };
  expect(stockLevelOf(readModel(ProductDetail, product), 'riyadh')).toBe(expected);
});

test('what an answer says no stock of can be bought, in all its sizes', () => {
  const product = readModel(ProductDetail, { variants: [{ code: '1', size: 'M' }] });
  expect(isInStock(product)).toBe(true);
  expect(sizeChoices(product, product)).toMatchObject([{ label: 'M', isSoldOut: false }]);
});

test('a colour is in stock as long as one of its sizes is, whatever is said of the colour', () => {
  const sizes = [-2, 3].map((stockLevel) => ({
    code: `${stockLevel}`,
    size: `${stockLevel}`,
    stock: { stockLevel },
  }));
  const colour = readModel(ProductDetail, { stock: { stockLevel: 0 }, variants: sizes });
  expect([isInStock(colour), createPiece(colour, 1).isSoldOut]).toEqual([true, false]);
  expect(sizeChoices(colour, colour).map(({ isSoldOut }) => isSoldOut)).toEqual([true, false]);
  const inSoldOutSize = applyChosenSize(colour, { code: '-2' });
  expect(stockLevelOf(inSoldOutSize)).toBe(0);
});
