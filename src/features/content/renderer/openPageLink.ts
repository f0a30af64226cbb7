/*
 * Builds the function that content pages use to open links; for a product search it starts a timer
 * before it navigates, so that the navigation is part of the time.
 */
import { isProductSearchUrl } from '@/navigation/links/linkTests';
import { isOnBloomreach } from '@/navigation/links/searchEngines';
import { navigateToUrl } from '@/navigation/openLink';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import type { PageFacts } from './PageContext';

/** Opens a link of a content page, and measures how long a listing takes to open. */
export const openPageLink =
  (navigation: AppNavigation, from: 'HOME' | 'CATEGORY' = 'HOME'): PageFacts['openLink'] =>
  (url, more) => {
    if (isProductSearchUrl(url)) {
      // From 'CATEGORY' this gives `CATEGORY_TO_PLP`, or `CATEGORY_TO_PLP_BLR` when
      // `isOnBloomreach()` is true.
      const trace = `${from}_TO_PLP` as const;
      startPerformanceTracking(PagePerfBreakPoints[isOnBloomreach() ? (`${trace}_BLR` as const) : trace]);
    }
    navigateToUrl(url, navigation, more);
  };
