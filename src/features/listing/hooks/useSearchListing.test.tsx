import { act, waitFor } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { Area } from '@/features/address/models/Area';
import { AreaSelectionActions } from '@/features/address/state/AreaSelectionActions';
import type { SearchEngine } from '@/features/search/models/SearchCriteria';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { BloomreachSearchService } from '@/features/search/services/bloomreach/BloomreachSearchService';
import { SearchActions } from '@/features/search/state/SearchActions';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { searchEngines } from '@/navigation/links/searchEngines';
import { renderScreen, startStore, useTestParams } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import type { ListingParams } from '../ListingParams';
import { useSearchListing } from './useSearchListing';

type Listing = ReturnType<typeof useSearchListing>;

interface OpenParams extends ListingParams {
  engine?: SearchEngine;
}

interface Params extends OpenParams {
  record: (listing: Listing) => void;
}

function Screen() {
  const { engine, ...params } = useTestParams<Params>();
  params.record?.(useSearchListing({ engine, params }));
  return <Text>listing</Text>;
}

/** Opens listings on top of each other, as a stack does, without rendering products. */
async function openListings(store: AppStore, ...paramsOfEach: OpenParams[]) {
  const listings: Listing[] = [];
  const unmounts: (() => void)[] = [];
  for (const [at, params] of paramsOfEach.entries()) {
    const record = (listing: Listing) => {
      listings[at] = listing;
    };
    const { unmount } = await renderScreen(Screen, { store, params: { ...params, record } });
    unmounts.push(unmount);
    await waitFor(() => expect(listings[at].state.items.length).toBeGreaterThan(0));
  }
  return { listings, unmounts };
}

const brand = { key: 'manufacturerName.en', value: 'Ardessa' };
const brandOf = ({ manufacturer }: { manufacturer: string }) => manufacturer;

test('listings on one stack keep their own filters and pages, even after one above has closed', async () => {
  const store = startStore();
  const { listings, unmounts } = await openListings(
    store,
    { searchCriteria: { query: 'shirt' } },
    { searchCriteria: { facets: [brand] } },
    { searchCriteria: { categoryId: 'znwomen', facets: [] } },
  );
  expect(new Set(listings.map(({ searchKey }) => searchKey)).size).toBe(3);
  expect(listings[1].state.items.map(brandOf).every((name) => name === 'Ardessa')).toBe(true);

  act(() => {
    unmounts[2]();
    unmounts[1]();
  });
  expect(Object.keys(store.getState().search.byKey)).toEqual([listings[0].searchKey]);
  await act(() => listings[0].loader.loadMore());
  const second = await AlgoliaService.getSearchResults({ query: 'shirt', page: 1 });
  expect(second.products.length).toBeGreaterThan(0);
  const { items } = listings[0].state;
  expect(items.slice(20).map(({ id }) => id)).toEqual(second.products.map(({ id }) => id));
  // Each page is a search of its own, to which the press on a product is reported.
  expect(new Set(items.map(({ queryId }) => queryId)).size).toBe(2);
});

test('a listing opened from another one has the filters prepared for it, and offers its categories', async () => {
  const store = startStore();
  const category = { key: 'categoryFacetValue.en', value: 'znwomen-shoes' };
  store.dispatch(SearchActions.addFilter(category, 'Home~9-znwomen-shoes'));
  const { listings } = await openListings(store, {
    searchKey: 'Home~9-znwomen-shoes',
    searchCriteria: { categoryId: 'Home~9', facets: [category] },
  });
  const { searchKey, first, state } = listings[0];
  expect([searchKey, first?.categoryName, state.totalHits]).toEqual([
    'Home~9-znwomen-shoes',
    'Shoes',
    state.items.length,
  ]);
  const categories = SearchSelector.getCategoryFilter(store.getState(), searchKey);
  expect(categories?.options.map(({ title }) => title)).toEqual(['Heels', 'Flats & Sandals']);
});

test('products that can’t be sorted are listed unsorted, and the shopper is told', async () => {
  const store = startStore();
  const notice = vi.spyOn(AlertHelper, 'error');
  answerWith('price-low-to-high', { message: 'Index does not exist' }, 404);
  const order = { key: 'sort', value: 'price-low-to-high' };
  const { listings } = await openListings(store, { searchCriteria: { facets: [brand, order] } });
  const [{ searchKey, state }] = listings;
  expect(state.items.map(brandOf)).toContain('Ardessa');
  expect(SearchSelector.getActiveFilters(store.getState(), searchKey)).toEqual([brand]);
  expect(notice).toHaveBeenCalledExactlyOnceWith({ message: expect.stringContaining('can’t be sorted') });
});

test.each([
  ['the order of relevance that an experiment tries out', 'best-seller', '', 'best-seller'],
  ['the order that the shopper chose', 'best-seller', 'price-low-to-high', 'price-low-to-high'],
  ['the usual order if the index lacks the one of the experiment', 'nowhere', '', ''],
])('a listing has %s', async (_, suffix, chosen, order) => {
  answerWith('Product_nowhere', { message: 'Index does not exist' }, 404);
  searchEngines.relevanceSuffix = suffix;
  const facets = chosen ? [{ key: 'sort', value: chosen }] : [];
  const searchCriteria = { categoryId: 'znwomen', facets };
  const { listings } = await openListings(startStore(), { searchCriteria });
  searchEngines.relevanceSuffix = '';
  const { products } = await AlgoliaService.getSearchResults({ categoryId: 'znwomen', order });
  expect(listings[0].state.items.map(({ id }) => id)).toEqual(products.map(({ id }) => id));
});

test('later pages use the same ranking as the first, even if the experiment changes meanwhile', async () => {
  const search = vi.spyOn(AlgoliaService, 'getSearchResults');
  const searchCriteria = { categoryId: 'znwomen', facets: [] };
  const { listings } = await openListings(startStore(), { searchCriteria });
  Object.assign(searchEngines, { isSponsoredFirst: true, relevanceSuffix: 'best-seller' });
  await act(() => listings[0].loader.loadMore());
  Object.assign(searchEngines, { isSponsoredFirst: false, relevanceSuffix: '' });
  expect(search.mock.calls.map(([{ page, queryFcc, order }]) => [page, queryFcc, order])).toEqual([
    [0, false, ''],
    [1, false, ''],
  ]);
});

test('a Bloomreach listing is reloaded for the warehouse of a new area', async () => {
  const store = startStore();
  const search = vi.spyOn(BloomreachSearchService, 'getBLRSearchResults');
  await openListings(store, { engine: 'bloomreach', searchCriteria: { categoryId: 'znhome', facets: [] } });
  const area = { code: 'RUH01', warehouseCode: 'RUH1' } as Area;
  await act(async () => store.dispatch(AreaSelectionActions.areaChosen(area, '')));
  expect(search.mock.calls.map(([{ warehouse }]) => warehouse)).toEqual(['', 'RUH1']);
});
