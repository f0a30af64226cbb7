/*
 * Checks whether a variant shows the product's technical sheet or its own. Each case makes a
 * product with the sheet "product" and asks for its first variant, black.
 */
import { expect, test } from 'vitest';
import { type AttributeGroup, articleFieldsOf } from './productFields';

const sheetOf = (groupName: string): AttributeGroup[] => [
  { groupName, groupDisplayName: 'Details', style: 'TABLE' },
];

test.each([
  ['has that of its product', [{ id: 'black' }, { id: 'white' }], 'product'],
  [
    'has its own',
    [
      { id: 'black', productAttributeDetails: sheetOf('black') },
      { id: 'white', productAttributeDetails: sheetOf('white') },
    ],
    'black',
  ],
  [
    'has none if only others do',
    [{ id: 'black' }, { id: 'white', productAttributeDetails: sheetOf('white') }],
    undefined,
  ],
])('the technical sheet of a variant: it %s', (_, variants, shown) => {
  // In the last case white's sheet alone rules out the product's, so black gets undefined rather
  // than a sheet describing another variant.
  const product = { id: '1', productAttributeDetails: sheetOf('product'), variants };
  const { productAttributeDetails } = articleFieldsOf(product, variants[0]);
  expect(productAttributeDetails?.[0].groupName).toBe(shown);
});
