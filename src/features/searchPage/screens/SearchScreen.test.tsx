import { useRoute } from '@react-navigation/native';
import { act, fireEvent, waitFor, within } from '@testing-library/react';
import { Text } from 'react-native';
import { beforeEach, expect, test, vi } from 'vitest';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { HomeActions } from '@/features/content/state/HomeActions';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import type { ListingParams } from '@/features/listing/ListingParams';
import { AlgoliaService } from '@/features/search/services/AlgoliaService';
import { recentSearches } from '@/features/search/services/recentSearches';
import { searchEngines } from '@/navigation/links/searchEngines';
import { NavigationService } from '@/navigation/NavigationService';
import { useParams } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { answerWith, need } from '@/testing/sandbox';
import { holdBack } from '@/testing/shop';
import { SearchScreen } from './SearchScreen';

const PAUSE_IN_TYPING = 300;

let listing: { route: string; params: ListingParams } | undefined;

function Target() {
  const { name } = useRoute();
  listing = { route: name, params: useParams<'productSearch'>() };
  return <Text>{name}</Text>;
}

// The first search builds the sandbox's index, which takes longer than a test may.
beforeEach(async () => {
  runAs();
  listing = undefined;
  await AlgoliaService.getSuggestions({ query: 'dress', facets: [] });
});

async function open() {
  const view = await renderScreen(SearchScreen, {
    others: {
      productSearch: Target,
      productSearchBloomReach: Target,
      noSearchResultsScreen: Target,
      offers: Target,
    },
  });
  const bar = view.getByTestId('tiSearchInput') as HTMLInputElement;
  return {
    ...view,
    bar,
    type: (text: string) => act(async () => void fireEvent.change(bar, { target: { value: text } })),
    submit: () => act(async () => void fireEvent.keyDown(bar, { key: 'Enter' })),
  };
}

const where = () => waitFor(() => (listing ? listing : Promise.reject(new Error('Nothing was opened'))));

// The first test, because any search ends the suggestion for good.
test('the other language is suggested until the shopper has searched anyway', async () => {
  searchEngines.isBloomreachSearch = true;
  const { type, submit, getByTestId, queryByTestId } = await open();
  await type('فستان');
  getByTestId('languageMessage');
  await submit();
  await where();
  act(() => NavigationService.goBack());
  await type('قميص');
  expect(queryByTestId('languageMessage')).toBeNull();
  searchEngines.isBloomreachSearch = false;
});

test.each([
  ['dress', ''],
  ['xqzwvbn', 'xqzwvbn'],
])(
  'a search submitted before its suggestions have come opens the listing and is counted (%s)',
  async (text, left) => {
    const trackSearch = vi.spyOn(AnalyticsServiceHelper, 'trackProductSearch');
    const { bar, type, submit } = await open();
    await type(text);
    await submit();
    expect((await where()).route).toBe('productSearch');
    expect(listing?.params.searchCriteria?.query).toBe(text);
    await allQuiet(PAUSE_IN_TYPING);
    expect(trackSearch.mock.calls).toEqual([[text, true]]);
    expect(bar.value, 'only a misspelt text stays, to be corrected').toBe(left);
  },
);

test.runIf(isHybris)('an experiment searches within the department, which no page names', async () => {
  const { store, type, submit } = await open();
  store.dispatch(ExperimentActions.setExperiences({ isDepartmentSearched: true }));
  AnalyticsUtils.setSelectedDepartment('Women');
  await type('dress');
  await submit();
  await where();
  const searchCriteria = { query: 'dress', department: 'Women' };
  expect(listing?.params).toMatchObject({ searchCriteria, pageTitle: 'dress' });
  expect(await recentSearches.load()).toMatchObject([{ searchItem: 'dress' }]);
});

test.skipIf(isHybris)('a search is counted once, when it is submitted', async () => {
  const trackSearch = vi.spyOn(AnalyticsServiceHelper, 'trackProductSearch');
  const { type, submit, findByTestId } = await open();
  await type('polo');
  await findByTestId('CategorySuggestion0');
  await type('polo shirt');
  await submit();
  await where();
  expect(trackSearch.mock.calls).toEqual([['polo shirt', true]]);
});

test('a search without results opens the page for that, with the searched text', async () => {
  const { bar, type, submit, findByTestId } = await open();
  await type('xqzwvbn');
  // Waits for the answer for this text.
  await findByTestId('searchSuggestions');
  await submit();
  expect(await where()).toMatchObject({
    route: 'noSearchResultsScreen',
    params: { searchString: 'xqzwvbn' },
  });
  act(() => NavigationService.goBack());
  expect(bar.value, 'to be corrected').toBe('xqzwvbn');
});

test('suggestions include products that only stores have, as the listing does', async () => {
  const getSuggestions = vi.spyOn(AlgoliaService, 'getSuggestions');
  const { store, type, findByTestId } = await open();
  act(() => void store.dispatch(HomeActions.getIsSSEActive.done(true)));
  await type('polo');
  await findByTestId('CategorySuggestion0');
  expect(getSuggestions.mock.lastCall?.[0].isSSEActive).toBe(true);
});

test('old suggestions stay until new ones have loaded, and go when the text is too short', async () => {
  const { type, findByTestId, findByText, getByTestId, queryByTestId } = await open();
  await findByTestId('Department0');
  const holdBackSearch = (text: string) => holdBack(async (request) => (await request.text()).includes(text));
  const answerFirst = holdBackSearch('polo');
  await type('polo');
  getByTestId('Department0');
  answerFirst();
  await findByTestId('CategorySuggestion0');
  const answerSecond = holdBackSearch('polos');
  await type('polos');
  expect(getByTestId('CategorySuggestion0').textContent).toMatch(/^polo in/);
  answerSecond();
  await findByText('polos');
  answerWith('polo%20sh', {}, 503);
  await type('polo sh');
  await allQuiet(PAUSE_IN_TYPING);
  expect(getByTestId('CategorySuggestion0').textContent).toMatch(/^polos? in/);
  await type('p');
  expect(queryByTestId('searchSuggestions')).toBeNull();
  getByTestId('Department0');
});

test.skipIf(isHybris)('the electronics shop shows recent searches, but no departments', async () => {
  runAs({ concept: 'voltari' });
  await recentSearches.add('phone');
  const { findByTestId, queryByTestId } = await open();
  await findByTestId('RecentSearch0');
  await allQuiet();
  expect(queryByTestId('Department0')).toBeNull();
});

test('a space after a word keeps its suggestions', async () => {
  const { type, findByTestId } = await open();
  await type('polo');
  await type('polo ');
  await findByTestId('CategorySuggestion0');
});

test('a word that redirects to a page opens that page instead of a listing', async () => {
  const { type, submit } = await open();
  await type('offers');
  await allQuiet(PAUSE_IN_TYPING);
  await submit();
  expect((await where()).route).toBe('offers');
});

test('a word that redirects to a page does not change what the shown suggestions open', async () => {
  const { type, findByTestId, getByTestId } = await open();
  await type('polo');
  await findByTestId('CategorySuggestion0');
  await type('offers');
  await allQuiet(PAUSE_IN_TYPING);
  fireEvent.click(getByTestId('CategorySuggestion0'));
  expect((await where()).route).toBe('productSearch');
  expect(listing?.params.searchCriteria?.query).toBe('polo');
});

test('a pressed suggestion is searched for, and is listed as a recent search next time', async () => {
  const { type, findByLabelText, getByTestId, unmount } = await open();
  await type('dre');
  await findByLabelText(/Dresses/);
  fireEvent.click(getByTestId('QuerySuggestion0'));
  expect((await where()).route).toBe('productSearch');
  expect(listing?.params.searchCriteria?.query).toBe('dresses');
  unmount();
  const again = await open();
  expect((await again.findByTestId('RecentSearch0')).textContent).toBe('dresses');
});

test('a search made on a later page is listed as recent after going back', async () => {
  const { type, submit, findByText } = await open();
  await type('dress');
  await submit();
  await where();
  await recentSearches.add('boots');
  act(() => NavigationService.goBack());
  await findByText('boots');
});

test('popular words and pictures are read however editors write them', async () => {
  need('trendingSearches');
  const categoryCodes = [{ catCode: 'znwomen', catName: 'Women', catImage: '//pictures.test/women?w=800' }];
  const content = { trendingSearchWords: 'فستان، قميص,', trendingCategories: { categoryCodes } };
  answerWith('-trendingsearch', { content });
  const { findAllByTestId, getByTestId } = await open();
  const words = await findAllByTestId(/^TrendingSearch/);
  expect(words.map(({ textContent }) => textContent)).toEqual(['فستان', 'قميص']);
  // Phones load only whole addresses.
  const picture = getByTestId('TrendingCategory0').querySelector('img')?.getAttribute('src');
  expect(picture).toMatch(/^https?:\/\/pictures\.test\/women\?fmt=auto[^?]*$/);
  expect(within(getByTestId('trendingRails')).queryByRole('heading'), 'without a text').toBeNull();
});
