import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { startListingTrace } from '@/features/search/services/startListingTrace';
import { discoverySource, listingRoute } from '@/navigation/links/searchEngines';
import { NavigationService } from '@/navigation/NavigationService';
import { capitalizeFirstLetter } from '@/utils/capitals';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import { SearchType } from '../searchTracker';
import type { SearchOrigin, SearchTargets } from './SearchOrigin';

const { PLP_SEARCH_TO_PLP, PDP_SEARCH_TO_PLP } = PagePerfBreakPoints;

function report(term: string, search_type: string, { pageSource = 'default' }: SearchOrigin): void {
  if (!term) return;
  AnalyticsServiceHelper.trackGa4CustomEvent('search', {
    search_term: term,
    search_type,
    discovery_source: discoverySource(),
    page_source: pageSource,
  });
}

export const searchTargets: SearchTargets = {
  titleOf: (query, category) => capitalizeFirstLetter((category ?? query).toLowerCase()),
  openResults(navigation, params, origin) {
    const route = listingRoute();
    if (!origin.isFromExtendedSearch) {
      startListingTrace('SEARCH_TO_PLP');
      navigation.push(route, params);
      return;
    }
    startPerformanceTracking(origin.pageSource === 'PDP' ? PDP_SEARCH_TO_PLP : PLP_SEARCH_TO_PLP);
    // The results replace the search. If too many listings are open, all of them are closed.
    if (NavigationService.areTooManyOpen(route)) NavigationService.openAboveFirstScreen(route, params);
    else NavigationService.replace(route, params);
  },
  reportSearch(query, type, typed, origin) {
    // The last pressed banner no longer counts.
    AnalyticsUtils.setPromotionId('');
    report(query, type, origin);
    if (type === SearchType.suggestion) report(typed, type, origin);
    else AnalyticsServiceHelper.trackProductSearch(query, true);
  },
};
