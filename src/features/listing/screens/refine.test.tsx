/*
 * Checks the filter pages together with the listing they belong to. Opening the filters adds a
 * second search to the store, on which choices are tried and counted, while the listing's own
 * search stays as it was until the button applies them. Most tests open both through one helper,
 * make choices and wait until the count is up to date before they compare. Some run the session
 * hook alone, and the last ones switch the configuration to the older screens and back.
 */
import { act, fireEvent, renderHook, waitFor, within } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { facetsOf, optionValue } from '@/features/search/services/facetChoices';
import { isCategoryFacet } from '@/features/search/services/facetRules';
import { createSortFilter } from '@/features/search/services/facets/extractFacets';
import { SearchActions } from '@/features/search/state/SearchActions';
import { SearchSelector } from '@/features/search/state/SearchSelector';
import { type ActiveFacet, FilterKeys } from '@/models/FilterKeys';
import { useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { waitForKitEvents } from '@/testing/kits';
import { renderScreen, startStore } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { useRefineSession } from '../filters/useRefineSession';
import { BLRProductSearchScreen, ProductSearchScreen } from './ProductSearchScreen';
import { RefineRevampScreen, RefineScreen } from './RefineScreen';
import { RefineSelectionScreen } from './RefineSelectionScreen';

beforeEach(() => {
  runAs();
});

/**
 * Opens a listing, presses its filter button and returns the view with the keys of both searches
 * and helpers to read them.
 */
async function openFilters(searchCriteria: object, Screen = ProductSearchScreen) {
  const view = await renderScreen(Screen, {
    params: { searchCriteria },
    others: {
      refineRevamp: RefineRevampScreen,
      blrRefineRevamp: RefineRevampScreen,
    },
  });
  const { store, findByTestId, getByTestId } = view;
  await findByTestId('btnFilter');
  // Must be read before the filters open. At this point the listing's search is the only one in
  // the store.
  const [searchKey] = Object.keys(store.getState().search.byKey);
  const press = (id: string) => act(async () => void fireEvent.click(getByTestId(id)));
  const active = (key = searchKey) => SearchSelector.getActiveFilters(store.getState(), key);
  // The listing stays mounted below the filter page, and its title is the first one. "Shirts (12)"
  // gives 12.
  const hits = () =>
    Number(/\((\d+)\)/.exec(view.getAllByTestId('txtToolbarTitle')[0].textContent ?? '')?.[1]);
  await press('btnFilter');
  await findByTestId('facetPane');
  // The key that was not there before belongs to the search on which choices are tried.
  const trial = Object.keys(store.getState().search.byKey).find((key) => key !== searchKey)!;
  // A choice makes the trial search outdated until its new count has arrived.
  const isCounted = () => !SearchSelector.isOutdated(store.getState(), trial);
  return { ...view, searchKey, trial, press, active, hits, isCounted };
}

/** Random numbers that are the same in each run. */
function dice(seed: number) {
  let state = seed;
  return (sides: number): number => {
    // The product stays far below the largest exact integer, so no digits are lost. Seed 7919
    // gives 382258049, which is 1 for four sides. A seed of 0 would give 0 forever.
    state = (state * 48271) % 2147483647;
    return state % sides;
  };
}

/**
 * Prints the route's params as text, so a test can search the page for them.
 */
const Opened = () => JSON.stringify(useParams());

/**
 * The second listing screen is tested only where the back end isn't Hybris.
 */
const screens = isHybris ? [ProductSearchScreen] : [ProductSearchScreen, BLRProductSearchScreen];

test.each(
  screens.flatMap((Screen) => [1, 2, 3, 4, 5, 6].map((seed) => [Screen.name, seed, Screen] as const)),
)('the number on the button is the number of products that follow (%s %i)', async (_, seed, Screen) => {
  const roll = dice(seed * 7919);
  // Odd seeds start from a category and even ones from a search, so both ways in are covered.
  const view = await openFilters(
    seed % 2 ? { categoryId: 'znwomen', facets: [] } : { query: 'shirt' },
    Screen,
  );
  const { store, trial, isCounted } = view;
  for (let choice = 0; choice < 4; choice += 1) {
    // Read again in each round, since every choice changes the facets on offer. Sorting doesn't
    // narrow the products and a category works differently, so both are left out.
    const facets = SearchSelector.getFilters(store.getState(), trial)
      .filter(({ key }) => key !== FilterKeys.Sort && !isCategoryFacet(key))
      .flatMap(facetsOf);
    const facet = facets[roll(facets.length)];
    const option = facet.options[roll(facet.options.length)];
    const filter = { key: facet.key, value: optionValue(option) };
    const isKnown = ({ key, value }: ActiveFacet) => key === filter.key && value === filter.value;
    // An option that is already active is not added again. The round is then spent, so a run may
    // end with fewer than four filters.
    if (SearchSelector.getActiveFilters(store.getState(), trial).some(isKnown)) continue;
    await act(async () => {
      // Adding the filter and asking for the count belong together: the first makes the old count
      // outdated, the second brings the new one.
      store.dispatch(SearchActions.addFilter(filter, trial, facet.type === 'multiple'));
      store.dispatch(SearchActions.countProducts(trial));
    });
    // The next round must draw from the options that belong to this choice.
    await waitFor(() => expect(isCounted()).toBe(true));
  }
  const hitCount = SearchSelector.getHitCount(store.getState(), trial);
  const button = view.getByTestId('btnShowTotalProductsButton');
  // The number decides the ending: "Show 1 product", but "Show 0 products" and "Show 2 products".
  expect(button.textContent).toBe(`Show ${hitCount} product${hitCount === 1 ? '' : 's'}`);
  // Without hits there is no listing to compare with, so the test ends at the button's text.
  if (hitCount === 0) return;
  fireEvent.click(button);
  await waitFor(() => expect(view.hits()).toBe(hitCount));
});

test.each(screens)('leaving without applying changes nothing (%o)', async (Screen) => {
  const view = await openFilters({ categoryId: 'znwomen', facets: [] }, Screen);
  const { store, searchKey, press, getAllByRole, isCounted } = view;
  // A deep copy, so the comparison at the end is with the state as it was here.
  const previousSearch = structuredClone(store.getState().search.byKey[searchKey]);
  // Sorting is the last tab.
  fireEvent.click(getAllByRole('tab').at(-1)!);
  fireEvent.click(view.getAllByTestId(/^radiobtnSort_/)[0]);
  await waitFor(() => expect(isCounted()).toBe(true));
  // With a choice pending, the cross asks first, and the page closes after "Discard".
  await press('toFilterCross');
  fireEvent.click(await view.findByRole('button', { name: 'Discard' }));
  await waitFor(() => expect(view.queryByTestId('facetPane')).toBeNull());
  // Compares all searches, so the trial one must be gone and the listing's unchanged.
  expect(store.getState().search.byKey).toEqual({ [searchKey]: previousSearch });
});

test.each(screens)('choosing sizes of two systems finds products with either (%o)', async (Screen) => {
  const { findAllByTestId, getAllByRole, getByTestId, isCounted } = await openFilters(
    { categoryId: 'znwomen-clothing', facets: [] },
    Screen,
  );
  const sizes = getAllByRole('tab').find(({ textContent }) => textContent?.startsWith('Size'))!;
  fireEvent.click(sizes);
  // "Show 12 products" gives 12.
  const productCount = () =>
    Number(/\d+/.exec(getByTestId('btnShowTotalProductsButton').textContent ?? '')?.[0]);
  // Waits for the new count before reading the button, which would otherwise still show the number
  // for the choice before.
  const choose = async (name: RegExp) => {
    fireEvent.click((await findAllByTestId(name))[0]);
    await waitFor(() => expect(isCounted()).toBe(true));
    return productCount();
  };
  const one = await choose(/^MSizeFilterElements/);
  // The second size is from a numbered system, such as 38. If both sizes had to match, the number
  // could fall below that for M alone; with either one it can't.
  expect(await choose(/^(3|4)\dSizeFilterElements/)).toBeGreaterThanOrEqual(one);
});

test.each(
  screens.flatMap((Screen) => [
    ['Discount', /^Remove “.*% off/, Screen] as const,
    ['Price', /^Remove “Under/, Screen] as const,
  ]),
)('%s: a choice can be removed by its name (%o, %o)', async (filter, name, Screen) => {
  const view = await openFilters({ categoryId: 'znwomen', facets: [] }, Screen);
  fireEvent.click(view.getAllByRole('tab').find(({ textContent }) => textContent === filter)!);
  // Some filters offer radio buttons and others checkboxes. The first option of whichever kind is
  // there gets chosen.
  fireEvent.click([...view.queryAllByRole('radio'), ...view.queryAllByRole('checkbox')][0]);
  fireEvent.click(await view.findByRole('button', { name }));
  await waitFor(() => expect(view.isCounted()).toBe(true));
  expect(view.queryByTestId('chosenFilters')).toBeNull();
});

test.each(screens)(
  'the filters that a listing opened with cannot be cleared, and applied filters are reported (%o)',
  async (Screen) => {
    const isBloomreach = Screen === BLRProductSearchScreen;
    // The two listings know the brand by different keys, while its value is the same.
    const brand = { key: isBloomreach ? 'العلامة التجارية|Brand' : 'manufacturerName.en', value: 'Ardessa' };
    const women = { key: 'allCategories', value: 'znwomen' };
    const view = await openFilters({ facets: [brand, women] }, Screen);
    // Filters the listing opened with are not the shopper's choice, so there is nothing to clear
    // yet.
    expect(view.queryByTestId('btnClearAll')).toBeNull();
    // Two filters are active but the button shows 1, because the category isn't counted.
    expect(view.getByTestId('btnFilter').textContent).toMatch(/1$/);
    fireEvent.click(view.getAllByRole('tab').find(({ textContent }) => textContent === 'Size')!);
    fireEvent.change(view.getByTestId('tiSearchInput'), { target: { value: 'm' } });
    fireEvent.click(view.getAllByRole('checkbox')[0]);
    // Appears once the shopper has chosen a size.
    await view.findByTestId('btnClearAll');
    // The option was picked after typing in the search field, and the report says so.
    expect((await waitForKitEvents('TagManager')).at(-1)).toMatchObject([
      { eventAction: 'Search Facet clicked' },
    ]);
    await waitFor(() => expect(view.isCounted()).toBe(true));
    await view.press('btnShowTotalProductsButton');
    // The names follow the order of the filters, with those from the opening first and the chosen
    // size last.
    expect(await waitForKitEvents('GoogleAnalytics')).toContainEqual([
      'filter_applied',
      expect.objectContaining({ filter_detail: 'Brand_allCategories_Size' }),
    ]);
  },
);

test.each([
  ['a category', { categoryId: 'znwomen', facets: [] }, 'Category'],
  ['a search', { query: 'shirt' }, 'Search'],
])('a filter chosen in %s is reported as one of it', async (_, criteria, event) => {
  const view = await openFilters(criteria);
  fireEvent.click(view.getAllByRole('tab').at(-1)!);
  fireEvent.click(view.getAllByTestId(/^radiobtnSort_/)[0]);
  const events = await waitForKitEvents('TagManager');
  // The action's text begins with a space, which is part of the expected value.
  expect(events.at(-1)).toMatchObject([{ event, eventAction: ' Facet clicked' }]);
  expect(JSON.stringify(events).includes('"screenName":"Refine"'), 'only Hybris counts the page').toBe(
    isHybris,
  );
});

test.each(screens)('the lowest category still has a way back up (%o)', async (Screen) => {
  const view = await openFilters({ categoryId: 'znwomen', facets: [] }, Screen);
  // The way back lies outside the pane itself, so the queries start from its parent.
  const pane = within(view.getByTestId('facetPane').parentElement!);
  const choose = async (id: string) => {
    fireEvent.click(await pane.findByTestId(id));
    await waitFor(() => expect(view.isCounted()).toBe(true));
  };
  // Two steps down, each counted before the next, so that the options of the new level are there.
  await choose('category_znwomen-clothing');
  await choose('category_znwomen-clothing-tops');
  expect(view.getAllByRole('tab')[0].textContent).toMatch(/^Categories/);
  // One step back from the tops leads to the level that offers them as a choice again.
  await choose('btnCategoryBack');
  expect(await pane.findByTestId('category_znwomen-clothing-tops')).toBeTruthy();
});

test.each(screens)('after a failed count and a retry the same filter is still open (%o)', async (Screen) => {
  const view = await openFilters({ categoryId: 'znwomen', facets: [] }, Screen);
  fireEvent.click(view.getAllByRole('tab').find(({ textContent }) => textContent === 'Colour')!);
  // Enough failures to outlast automatic attempts, so the retry button has to appear.
  sandbox.shared.faults.push({ path: '', times: 99, delay: 0, failure: 'error' });
  fireEvent.click(view.getAllByRole('checkbox')[0]);
  const retry = await view.findByTestId('btnRetry');
  // Empties the list in place, since the sandbox holds on to this same array.
  sandbox.shared.faults.length = 0;
  fireEvent.click(retry);
  await waitFor(() => expect(view.isCounted()).toBe(true));
  // The dot asks for at least one character after the name. The tab read just "Colour" before the
  // choice, so this proves that the choice was kept too.
  expect(view.getByRole('tab', { selected: true }).textContent).toMatch(/^Colour./);
});

test('the filter page keeps its options if a filter’s sheet closes after it has opened', () => {
  const store = startStore();
  store.dispatch(SearchActions.storeFacets({ facets: [createSortFilter()], totalHits: 1 }, 'listing'));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const sheet = renderHook(() => useRefineSession('listing'), { wrapper });
  const page = renderHook(() => useRefineSession('listing'), { wrapper });
  // Both hooks use the same search. Closing the first must not take away what the second still
  // shows.
  sheet.unmount();
  expect(page.result.current.facets).toHaveLength(1);
});

test('filters opened before the listing has loaded request their own count', async () => {
  const store = startStore();
  store.dispatch(SearchActions.updateSearchCriteria({ categoryId: 'znwomen', facets: [] }, 'listing'));
  // Stores a count of 1 that the filter added next makes outdated.
  store.dispatch(SearchActions.storeFacets({ facets: [], totalHits: 1 }, 'listing'));
  store.dispatch(SearchActions.addFilter({ key: 'sort', value: 'discount' }, 'listing'));
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  const { result } = renderHook(() => useRefineSession('listing'), { wrapper });
  // An outdated count is withheld rather than shown.
  expect(result.current.totalHits).toBeUndefined();
  // More than 1 proves that the number comes from a new request and not from the stored facets.
  await waitFor(() => expect(result.current.totalHits).toBeGreaterThan(1));
});

test('a category chosen in the older filter screens opens its own listing', async () => {
  // The configuration is shared by the tests of this file, so it is set back at the end.
  configuration.change({ isFilterRevampEnabled: false });
  const { findByText, findAllByText, findByTestId } = await renderScreen(ProductSearchScreen, {
    params: { searchCriteria: { categoryId: 'znwomen', facets: [] } },
    others: {
      refine: RefineScreen,
      refineSelection: RefineSelectionScreen,
      productSearch: Opened,
    },
  });
  fireEvent.click(await findByTestId('btnFilter'));
  fireEvent.click(await findByText('Categories'));
  // The name is on the page twice once the options are open, and the second one is pressed.
  await waitFor(async () => expect(await findAllByText('Shoes')).toHaveLength(2));
  fireEvent.click((await findAllByText('Shoes'))[1]);
  // The chosen category arrives as the page id of a newly opened listing.
  expect(await findByText(/"pageId":"znwomen-shoes"/)).toBeTruthy();
  configuration.change({ isFilterRevampEnabled: true });
});

test('a price that is still being moved is applied by the button', async () => {
  configuration.change({ isFilterRevampEnabled: false });
  const { store, findByTestId, getByTestId } = await renderScreen(ProductSearchScreen, {
    params: { searchCriteria: { categoryId: 'znwomen', facets: [] } },
    others: { refine: RefineScreen },
  });
  fireEvent.click(await findByTestId('btnFilter'));
  // Moves the lower end of the price by one step. No event follows that would end the movement.
  fireEvent.keyDown(await findByTestId('sldMinPrice'), { key: 'ArrowRight' });
  fireEvent.click(getByTestId('btnShowTotalProductsButton'));
  const [searchKey] = Object.keys(store.getState().search.byKey);
  // The exact prices depend on the catalogue, so only the form is checked, as in "10 to 250".
  const price = { key: 'price', value: expect.stringMatching(/^\d+ to \d+$/) };
  // Read from the listing's own search, so the price was really applied, and nothing else with it.
  expect(SearchSelector.getActiveFilters(store.getState(), searchKey)).toEqual([price]);
  configuration.change({ isFilterRevampEnabled: true });
});
