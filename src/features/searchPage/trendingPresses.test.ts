import { expect, test, vi } from 'vitest';
import { BloomreachSearchService } from '@/features/search/services/bloomreach/BloomreachSearchService';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { allToldTo } from '@/testing/kits';
import { trendingPresses } from './trendingPresses';

test.skipIf(isHybris)(
  'a brand of the rails is ticked among the filters of the engine that finds it',
  async () => {
    const push = vi.fn();
    searchEngines.isBloomreachSearch = true;
    trendingPresses({ push } as never, () => {}).brand('Ardessa');
    searchEngines.isBloomreachSearch = false;
    const { facets } = push.mock.calls[0][1].searchCriteria;
    const found = await BloomreachSearchService.getBLRSearchResults({ facets });
    expect(found.facets.map(({ key }) => key)).toContain(facets[0].key);
  },
);

test('a press in the rails of the search reaches each root’s reports under the name that they know', async () => {
  const page = { trendingSearchWordsRailTitle: 'Trending now' };
  trendingPresses({} as never, () => {}, page as never).word('Linen Shirt');
  expect(await allToldTo('GoogleAnalytics')).toContainEqual(
    isHybris
      ? ['search_rail_clicked', { widgetname_clicked: 'Trending now' }]
      : ['search_rails_clicked', { widgetname_clicked: 'trending now', search_term: 'linen shirt' }],
  );
});
