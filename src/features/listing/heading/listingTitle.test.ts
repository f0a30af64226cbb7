/*
 * Checks which source a listing's title is taken from, using criteria without an engine.
 */
import { beforeAll, expect, test } from 'vitest';
import { SearchResponse } from '@/features/search/models/SearchResponse';
import { I18nService } from '@/i18n/I18nService';
import { titleOfListing } from './listingTitle';

// "All products" is a translated text, so translations have to be ready first.
beforeAll(() => I18nService.init());

/**
 * Has no hits but still counts as an answer; without one, the owner and "All products" are not
 * tried.
 */
const emptyResponse = new SearchResponse({ products: [], facets: [], totalHits: 0 });
const brand = { key: 'manufacturerName.en', value: 'Tavio & Sons' };
const seller = { key: 'concept.en', value: 'Dovrin' };
/**
 * Not an owner, so the brand beside it is still the only one.
 */
const colour = { key: 'color.en', value: 'Blue' };

test.each([
  ['the words typed by the shopper', { pageTitle: 'shoes' }, 'shoes', [], 'shoes'],
  ['the words of a link, with a capital letter', {}, 'shoes', [brand], 'Shoes'],
  ['"All products" for a search for "*"', { pageTitle: '*' }, '*', [], 'All products'],
  ['the only brand', {}, '', [brand, colour], 'Tavio & Sons'],
  ['the only seller', {}, '', [seller], 'Dovrin'],
  ['"All products" for several of them', {}, '', [brand, seller], 'All products'],
])('shows %s', (_, params, query, active, title) => {
  expect(titleOfListing(params, { query }, emptyResponse, '', active)).toBe(title);
});
