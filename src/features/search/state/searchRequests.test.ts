import { expect, test, vi } from 'vitest';
import type { ActiveFacet } from '@/models/FilterKeys';
import { CommonActions } from '@/store/CommonActions';
import { allQuiet } from '@/testing/allQuiet';
import { startStore } from '@/testing/render';
import { holdBack } from '@/testing/shop';
import type { FilterOption } from '../models/FilterOption';
import { AlgoliaService } from '../services/AlgoliaService';
import { SearchActions } from './SearchActions';
import { SearchSelector } from './SearchSelector';

test('each listing gets the count for its latest filters, and a closed one stays removed', async () => {
  const store = startStore();
  const brand = { key: 'manufacturerName.en', value: 'Ardessa' };
  const ofBrand = await AlgoliaService.getSearchResults({ query: 'shirt', facets: [brand] });
  const all = await AlgoliaService.getSearchResults({ query: 'shirt' });
  expect(ofBrand.totalHits).toBeLessThan(all.totalHits);

  const listings = ['Home~1', 'Home~2', 'Home~3'];
  for (const searchKey of listings) {
    store.dispatch(SearchActions.updateSearchCriteria({ query: 'shirt' }, searchKey));
  }
  let isLate = true;
  const letThrough = holdBack(() => isLate);
  for (const searchKey of listings) store.dispatch(SearchActions.countProducts(searchKey));
  await allQuiet();
  isLate = false;
  store.dispatch(SearchActions.addFilter(brand, 'Home~1'));
  store.dispatch(SearchActions.countProducts('Home~1'));
  store.dispatch(CommonActions.forgetSearch('Home~3'));
  await allQuiet();
  letThrough();
  await allQuiet();

  const counts = listings.map((searchKey) => SearchSelector.getHitCount(store.getState(), searchKey));
  expect(counts).toEqual([ofBrand.totalHits, all.totalHits, 0]);
  expect(listings.some((searchKey) => SearchSelector.isOutdated(store.getState(), searchKey))).toBe(false);
  expect(Object.keys(store.getState().search.byKey)).toEqual(['Home~1', 'Home~2']);
});

test('a late count for discarded filters is not used when the filters are opened again', async () => {
  const store = startStore();
  const trial = 'Home~1~refine';
  const begin = () => store.dispatch(SearchActions.copySearchData('Home~1', trial));
  store.dispatch(SearchActions.updateSearchCriteria({ query: 'shirt' }, 'Home~1'));
  begin();
  const letThrough = holdBack(() => true);
  store.dispatch(SearchActions.addFilter({ key: 'color.en', value: 'Red' }, trial));
  store.dispatch(SearchActions.countProducts(trial));
  await allQuiet();
  store.dispatch(CommonActions.forgetSearch(trial));
  begin();
  letThrough();
  await allQuiet();
  expect(SearchSelector.getHitCount(store.getState(), trial)).toBe(0);
});

test('counts beside a chosen discount are right after another filter has changed', async () => {
  const store = startStore();
  const searchKey = 'Home~discounts';
  const colour = { key: 'color.en', value: 'Red' };
  const steps = () =>
    SearchSelector.getFilters(store.getState(), searchKey)
      .filter(({ key }) => key === 'percentageDiscount')
      .flatMap(({ options }) => options as readonly FilterOption[]);
  const choose = async (...facets: ActiveFacet[]) => {
    for (const facet of facets) store.dispatch(SearchActions.addFilter(facet, searchKey));
    store.dispatch(SearchActions.countProducts(searchKey));
    await vi.waitFor(() => expect(SearchSelector.isOutdated(store.getState(), searchKey)).toBe(false));
  };
  store.dispatch(SearchActions.updateSearchCriteria({ categoryId: 'znwomen' }, searchKey));
  await choose();
  const all = steps().map(({ count }) => count);
  const discount = { key: 'percentageDiscount', value: String(steps()[1].key) };
  await choose(discount);
  expect(steps().map(({ count }) => count)).toEqual(all);

  await choose(colour);
  const filledSteps = steps().filter(({ count }) => count > 0);
  expect(filledSteps.length).toBeGreaterThan(0);
  for (const { key, count } of filledSteps) {
    const facets = [colour, { ...discount, value: String(key) }];
    const { totalHits } = await AlgoliaService.getSearchResults({ categoryId: 'znwomen', facets });
    expect(count).toBe(totalHits);
  }
});
