import { expect, test, vi } from 'vitest';
import { BloomreachSearchService } from '@/features/search/services/bloomreach/BloomreachSearchService';
import { I18nService } from '@/i18n/I18nService';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { waitForKitEvents } from '@/testing/kits';
import { trendingPresses } from './trendingPresses';

test.skipIf(isHybris)('a brand pressed in a rail is a filter that the Bloomreach search knows', async () => {
  const push = vi.fn();
  searchEngines.isBloomreachSearch = true;
  trendingPresses({ push } as never, () => {}).brand('Ardessa');
  searchEngines.isBloomreachSearch = false;
  const { facets } = push.mock.calls[0][1].searchCriteria;
  const searchResult = await BloomreachSearchService.getBLRSearchResults({ facets });
  expect(searchResult.facets.map(({ key }) => key)).toContain(facets[0].key);
});

test('a press in a rail of the search page is reported under the event name of each root', async () => {
  await I18nService.init();
  trendingPresses({} as never, () => {}).word('Linen Shirt');
  expect(await waitForKitEvents('GoogleAnalytics')).toContainEqual(
    isHybris
      ? ['search_rail_clicked', { widgetname_clicked: 'Trending searches' }]
      : ['search_rails_clicked', { widgetname_clicked: 'trending searches', search_term: 'linen shirt' }],
  );
});
