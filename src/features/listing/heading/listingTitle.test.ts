import { beforeAll, expect, test } from 'vitest';
import { SearchResponse } from '@/features/search/models/SearchResponse';
import { I18nService } from '@/i18n/I18nService';
import { titleOfListing } from './listingTitle';

beforeAll(() => I18nService.init());

const emptyResponse = new SearchResponse({ products: [], facets: [], totalHits: 0 });

test.each([
  ['the words typed by the shopper', { pageTitle: 'shoes' }, 'shoes', 'shoes'],
  ['the words of a link, with a capital letter', {}, 'shoes', 'Shoes'],
  ['"All products" for a search for "*"', { pageTitle: '*' }, '*', 'All products'],
])('shows %s', (_, params, query, title) => {
  expect(titleOfListing(params, { query, facets: [] }, emptyResponse)).toBe(title);
});
