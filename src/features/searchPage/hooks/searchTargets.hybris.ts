import { startListingTrace } from '@/features/search/services/startListingTrace';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { searchTracker } from '../searchTracker';
import type { SearchTargets } from './SearchOrigin';

export const searchTargets: SearchTargets = {
  titleOf: (query, category) => (PlatformUtils.isAndroid() ? query : (category ?? null)),
  openResults(navigation, params) {
    startListingTrace('SEARCH_TO_PLP');
    navigation.push('productSearch', { ...params, isFromSearch: true });
  },
  reportSearch: (query, type) => searchTracker.searched(query, type),
};
