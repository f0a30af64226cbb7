import { expect, test } from 'vitest';
import type { ActiveFacet } from '@/models/FilterKeys';
import { readModels } from '@/models/model';
import { CategoryContentItem } from '../models/CategoryContentItem';
import { deliveryIdFor } from './categoryDelivery';

const items = readModels(CategoryContentItem, [
  { categoryCode: 'women-shoes;women-bags', deliveryid: 'accessories' },
  { categoryCode: 'women-tops?q=:allCategories:women-tops:color.en:Red:size.en:M', deliveryid: 'red tops' },
  { categoryCode: 'women-tops', deliveryid: 'tops' },
  { categoryCode: 'beauty', deliveryid: 'beauty', isApplyToChild: true },
]);
const red: ActiveFacet = { key: 'color.en', value: 'Red' };
const medium: ActiveFacet = { key: 'size.en', value: 'M' };

test.each<[string, ActiveFacet[], string]>([
  ['women-bags', [], 'accessories'],
  ['women-bags', [red], ''],
  ['women-tops', [], 'tops'],
  ['women-tops', [medium, red], 'red tops'],
  ['women-tops-shirts', [], ''],
  ['beauty-face', [], 'beauty'],
  ['beauty-face', [red], ''],
  ['beautyful', [], ''],
])('the category %s with the filters %j shows the content "%s"', (category, filters, expected) => {
  expect(deliveryIdFor(category, items, filters)).toBe(expected);
});
