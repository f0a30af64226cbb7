import { expect, test } from 'vitest';
import { UpfrontFilter } from '@/features/search/models/AlgoliaCategoryResponse';
import { Filter } from '@/features/search/models/Filter';
import { FilterOption } from '@/features/search/models/FilterOption';
import { FilterType } from '@/models/FilterKeys';
import { getOfferedFacets } from './getOfferedFacets';
import { getUpfrontFilters } from './getUpfrontFilters';

test('facets in the header are sorted by priority, each once, or as Bloomreach has sorted them', () => {
  const entries = [
    { name: 'size', upfrontPriority: 9 },
    { name: 'color', upfrontPriority: 3 },
    { title: { en: 'Brand', ar: 'العلامة' }, upfrontPriority: 1 },
    { name: 'color', upfrontPriority: 4 },
  ].map((entry) => new UpfrontFilter(entry));
  expect(getUpfrontFilters(entries, false)).toEqual(['Brand', 'color']);
  expect(getUpfrontFilters(entries, true)).toEqual(['size', 'color', 'Brand']);
});

test('the header begins with the facets that merchandisers put there, by title or by name', () => {
  const options = ['one', 'other'].map((key) => new FilterOption(key));
  const facets = [
    ['color.en', 'Colour'],
    ['manufacturerName.en', 'Brand'],
    ['size', 'Size'],
  ].map(([key, title]) => new Filter(key, title, FilterType.Multiple, options));
  const keys = getOfferedFacets(facets, [], [], ['Brand', 'size']).map(({ key }) => key);
  expect(keys).toEqual(['manufacturerName.en', 'size', 'color.en']);
});
