import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { isBloomreachSuggesting, isOnBloomreach } from '@/navigation/links/searchEngines';

const SCREEN = 'SearchScreen';

export const SearchType = { direct: 'direct search', suggestion: 'suggestion search' } as const;

const getDiscoverySource = () => (isOnBloomreach() || isBloomreachSuggesting() ? 'bloomreach' : 'algolia');

/** Analytics events of the search screen. */
export const searchTracker = {
  barSubmitted(text: string) {
    if (!ConfigHelper.isSearchHeaderEnabled()) return;
    report(ConfigHelper.getCategoryName(), 'search_bar_clicked', text);
  },
  searched(term: string, type: string, page_source?: string) {
    if (!term) return;
    AnalyticsServiceHelper.trackGa4CustomEvent('search', {
      search_term: term,
      search_type: type,
      discovery_source: getDiscoverySource(),
      ...(page_source && { page_source }),
    });
  },
  /** Reports the results' page, and to the search engine how the typed text was used. */
  resultsOpened(searchTerm: string, selectedSuggestion?: string) {
    const facts = { searchTerm, title: searchTerm, pageType: 'search' };
    if (selectedSuggestion)
      AnalyticsServiceHelper.trackBlrPixelEvent({ ...facts, selectedSuggestion }, 'suggestionClicked');
    else AnalyticsServiceHelper.trackBlrPixelEvent(facts, 'searchSubmitClicked');
    AnalyticsServiceHelper.trackScreenName({ ga: 'Search Results', screen_class: SCREEN });
  },
  redirected: (keyword: string) => report('query_redirect', 'redirected_keyword', keyword),
  departmentOpened(node: object, isListing: boolean) {
    AnalyticsServiceHelper.trackCategoryClick({ category: node });
    if (isListing) AnalyticsServiceHelper.trackScreenName({ ga: 'Search Results', screen_class: SCREEN });
  },
};
