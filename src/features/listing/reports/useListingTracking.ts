import { useCallback, useEffect, useRef, useState } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { getUniqueUserId } from '@/features/analytics/services/installationIds';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import type { SearchResponse } from '@/features/search/models/SearchResponse';
import { startListingTrace } from '@/features/search/services/startListingTrace';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { isWide } from '../tiles/gridRows';
import { type ListFacts, listingTracker } from './listingTracker';
import { recommenderReports, type Subject } from './recommenderReports';

interface Listing extends Subject {
  /** The latest first page. Each new one is reported as another viewed list. */
  first?: SearchResponse;
  /** True when that page leads to another one: the shopper doesn't see its products. */
  isRedirected: boolean;
  facts: ListFacts;
  pageTitle: string;
  isFromSearch?: boolean;
  /** Number of products in the complete listing, where some of them fill a row. */
  totalWithWideTiles: number;
}

/** Time measurements that end when the products are shown. */
const TIMINGS = Object.values(PagePerfBreakPoints).filter((name) => /^plpLoad|ToPLP/.test(name));

function trackScreen({ category, pageTitle, query = '', first, active }: Listing): void {
  if (category) {
    const title = pageTitle || category;
    AnalyticsServiceHelper.trackCategoryPageViewed({ categoryName: pageTitle, categoryId: category, title });
    AnalyticsServiceHelper.trackCdpCategoryView({
      categoryId: category,
      // The title may be what the shopper typed.
      categoryName: first?.categoryName || pageTitle,
      above: first?.category?.breadcrumbs.map(({ code, name }) => ({
        code,
        name: name?.[ConfigHelper.getLanguage()],
      })),
      products:
        first?.products.map(({ id, baseProductId, sku }) => (isHybris ? baseProductId : sku) || id) ?? [],
      filters: [...active],
    });
  } else {
    AnalyticsServiceHelper.trackSearchPageViewed({
      searchTerm: query.trim() || '*',
      title: pageTitle || '*',
    });
    const searchResult = { searchString: query, searchCount: first?.totalHits ?? 0 };
    AnalyticsServiceHelper.trackCdpSearchEvent(searchResult);
    AnalyticsServiceHelper.trackSearchResult(searchResult);
  }
}

function trackList({ facts, category, query = '', first }: Listing): void {
  listingTracker.listSeen(facts, category || query, first?.totalHits ?? 0);
  listingTracker.itemsSeen(facts, first?.products ?? []);
  if (!isHybris && facts.listName === 'Gift Cards') {
    AnalyticsServiceHelper.trackScreenName({ ga: 'My Gift Cards' });
  }
}

/** Reports the seen list and its presses to analytics. */
export function useListingTracking(listing: Listing) {
  const latest = useLatest(listing);
  useState(() => startListingTrace('PLP_PAGE_LOAD'));
  const hasTrackedScreen = useRef(false);
  const railCorrelationId = useRef('');
  const { first } = listing;

  useEffect(() => {
    if (!first) return;
    for (const timing of TIMINGS) endPerformanceTracking(timing);
    if (latest.current.isRedirected) return;
    trackList(latest.current);
    if (!hasTrackedScreen.current) {
      listingTracker.opened(latest.current.facts);
      trackScreen(latest.current);
      recommenderReports.seen(latest.current);
    }
    hasTrackedScreen.current = true;
  }, [first, latest]);

  const trackPress = async (product: SearchProduct, index: number): Promise<void> => {
    const { facts, totalWithWideTiles, pageTitle, isFromSearch } = latest.current;
    if (isWide(index, totalWithWideTiles)) listingTracker.widePressed(pageTitle);
    if (isFromSearch) RecommendationsService.trackMonetateABTest(PageTypeEvents.Search_PLP_Product_Click);
    AnalyticsServiceHelper.trackProductClicked({
      product,
      position: index + 1,
      ...facts,
      isFromRecommendation: false,
    });
    recommenderReports.pressed(latest.current, product, index, railCorrelationId.current);
    const userToken = await getUniqueUserId();
    AnalyticsServiceHelper.trackAlgoliaClickEvent({
      userToken,
      queryID: product.queryId,
      objectIDs: [product.id],
      baseCode: product.baseProductId,
      positions: [index + 1],
    });
  };
  return {
    trackPress,
    trackAdd(index: number): void {
      const { totalWithWideTiles, pageTitle } = latest.current;
      if (isWide(index, totalWithWideTiles)) listingTracker.wideAdded(pageTitle);
    },
    /** Presses below a rail are reported with the id of the rail's answer. */
    saveRailId: useCallback((correlationId: string) => {
      railCorrelationId.current = correlationId;
    }, []),
  };
}
