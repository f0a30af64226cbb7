import { beforeAll, expect, test } from 'vitest';
import { SearchResponse } from '@/features/search/models/SearchResponse';
import { I18nService } from '@/i18n/I18nService';
import { titleOfListing } from './listingTitle';

beforeAll(() => I18nService.init());

const found = new SearchResponse({ products: [], facets: [], totalHits: 0, language: 'en' });

test.each([
  ['the typed words', { pageTitle: 'shoes' }, 'shoes', 'shoes'],
  ['the words of a link', {}, 'shoes', 'Shoes'],
  ['all products for the sign that finds them', { pageTitle: '*' }, '*', 'All products'],
])('shows %s', (_, params, query, title) => {
  expect(titleOfListing(params, { query, facets: [] }, found)).toBe(title);
});
