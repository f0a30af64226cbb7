import { expect, test } from 'vitest';
import { Filter, FilterGroup } from '@/features/search/models/Filter';
import { FilterOption } from '@/features/search/models/FilterOption';
import { FilterType } from '@/models/FilterKeys';
import { startStore } from '@/testing/render';
import { need } from '@/testing/sandbox';
import { findMatchingSizes, loadSizeMapping } from './sizeMapping';

const sizes = (key: string, ...values: string[]) =>
  new Filter(
    key,
    key,
    FilterType.Multiple,
    values.map((value) => new FilterOption(value, value, 1)),
  );

test('a size also finds the same size in the other system, if that is on offer', async () => {
  need('sizeMapping');
  startStore();
  const ages = sizes('sizeYear.en', '38');
  const sizeFacets = [sizes('size.en', 'M', 'L'), ages, sizes('sizeNumeric.en', '38', '42')];
  const group = new FilterGroup('size', 'Size', FilterType.Multiple, sizeFacets);
  const mapping = await loadSizeMapping('znwomen-clothing');
  const like = (size: string) =>
    findMatchingSizes(size, mapping, group).map(({ key, value }) => [key, value]);
  expect(like('M')).toEqual([['sizeNumeric.en', '38']]);
  // L is 40 or 42 in Europe.
  expect(like('L')).toEqual([['sizeNumeric.en', '42']]);
  expect(like('XS')).toEqual([]);
});
