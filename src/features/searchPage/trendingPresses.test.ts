import { expect, test, vi } from 'vitest';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { isHybris } from '@/root';
import { trendingPresses } from './trendingPresses';

test('a press in the rails of the search reaches each root’s reports under the name that they know', () => {
  const track = vi.spyOn(AnalyticsServiceHelper, 'trackGa4CustomEvent');
  const page = { trendingSearchWordsRailTitle: 'Trending now' };
  trendingPresses({} as never, () => {}, page as never).word('Linen Shirt');
  expect(track.mock.lastCall).toEqual(
    isHybris
      ? ['search_rail_clicked', { widgetname_clicked: 'Trending now' }]
      : ['search_rails_clicked', { widgetname_clicked: 'trending now', search_term: 'linen shirt' }],
  );
});
