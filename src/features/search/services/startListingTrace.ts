import { isOnBloomreach } from '@/navigation/links/searchEngines';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';

type Trace = 'PLP_PAGE_LOAD' | `${'HOME' | 'CATEGORY' | 'SUBNAV' | 'SEARCH'}_TO_PLP`;

/** Measures how long the shopper waits for a listing. Each search engine has traces of its own. */
export const startListingTrace = (trace: Trace): Promise<void> =>
  startPerformanceTracking(PagePerfBreakPoints[isOnBloomreach() ? (`${trace}_BLR` as const) : trace]);
