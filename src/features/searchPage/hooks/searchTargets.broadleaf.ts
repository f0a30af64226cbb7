import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { startListingTrace } from '@/features/search/services/startListingTrace';
import { listingRoute } from '@/navigation/links/searchEngines';
import { NavigationService } from '@/navigation/NavigationService';
import { capitalizeFirstLetter } from '@/utils/capitals';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import { SearchType, searchTracker } from '../searchTracker';
import type { SearchTargets } from './SearchOrigin';

const { PLP_SEARCH_TO_PLP, PDP_SEARCH_TO_PLP } = PagePerfBreakPoints;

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
  reportSearch(query, type, typed, { pageSource = 'default' }) {
    // The last pressed banner no longer counts.
    AnalyticsUtils.setPromotionId('');
    searchTracker.searched(query, type, pageSource);
    if (type === SearchType.suggestion) searchTracker.searched(typed, type, pageSource);
    else AnalyticsServiceHelper.trackProductSearch(query, true);
  },
};
