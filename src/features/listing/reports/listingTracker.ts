import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { report } from '@/features/analytics/services/report';
import { I18nService } from '@/i18n/I18nService';
import type { ActiveFacet } from '@/models/FilterKeys';
import type { SearchProduct } from '@/models/SearchProduct';
import { SortOrderDisplayNames, SortOrderDisplayNamesAr } from '@/models/SortOrder';
import { discoverySource } from '@/navigation/links/searchEngines';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';

/** A listing's facts for analytics. */
export interface ListFacts {
  listId: string;
  listName: string;
  listType: string;
  listQuery: string;
}

const parametersOf = ({ listId, listName, listType, listQuery }: ListFacts) => ({
  item_list_name: listName,
  item_list_type: listType,
  item_list_id: listId,
  ...(!isHybris && { item_list_query: listQuery }),
  discovery_source: discoverySource(),
});

/** Analytics events of a listing. */
export const listingTracker = {
  /** `subject` is the category or the query. */
  listSeen: ({ listType }: ListFacts, subject: string, totalHits: number) =>
    report(
      listType === 'category_listing' ? 'category_list_views' : 'search_list_views',
      subject,
      String(totalHits),
    ),
  /** Sent once for each listing that opens. Only the services of the Hybris root want it. */
  opened({ listId: listID, listName, listType, listQuery }: ListFacts): void {
    if (isHybris) AnalyticsServiceHelper.trackPLPPageView({ listID, listName, listType, listQuery });
  },
  itemsSeen(facts: ListFacts, products: readonly SearchProduct[]): void {
    const { listId, listName, listType, listQuery } = facts;
    if (isHybris) AnalyticsServiceHelper.trackProductList({ products, currentIndex: 0, listName });
    if (!ConfigHelper.isTrackingV2()) {
      AnalyticsServiceHelper.trackGa4CustomEvent('view_item_list', {
        items: [],
        currentIndex: 0,
        ...parametersOf(facts),
        item_list_query: listQuery,
      });
      return;
    }
    if (products.length === 0) return;
    const list = listId.toLowerCase();
    AnalyticsServiceHelper.trackGa4CustomEvent('view_item_list', {
      items: products.map(
        ({ baseProductId, productId, colorVariantCode, color, sku, price, name }, index) => ({
          sku: baseProductId || productId,
          item_variant: color.toLowerCase(),
          item_id: colorVariantCode || sku,
          price,
          item_category5: AnalyticsUtils.getPromotionId(),
          index,
          item_name: name.toLowerCase(),
        }),
      ),
      item_list_id: list,
      item_list_name: list,
      item_list_type: listType.toLowerCase(),
      item_list_query: listQuery.toLowerCase(),
      discovery_source: discoverySource(),
      page_name: 'plp-page',
    });
  },
  pictureTurned({ listName, listType }: ListFacts, page: number, count: number, isWide: boolean) {
    const isSearch = listType === 'search_listing';
    AnalyticsServiceHelper.trackPLPCarouselSwipe({
      event: isSearch ? 'Search' : 'Category',
      eventAction: `${isWide ? 'Full Width Image' : 'Image'} Scrolled`,
      eventLabel: `Image ${page + 1} out of ${count}${isSearch || !listName ? '' : ` from ${listName}`}`,
    });
  },
  /** A product that fills a row. */
  widePressed: (pageTitle: string) =>
    report(pageTitle ? 'Category' : 'Search', 'full_width_tile', pageTitle || 'clicked'),
  wideAdded: (pageTitle: string) =>
    report(pageTitle ? 'Category' : 'Search', 'full_width_tile', 'full_width_add_to_cart'),
  filterChosen: ({ key, value }: ActiveFacet) => report('Filters', key, value),
  /** An applied choice of the sheet with a single facet. In a search, its event is called "SearchScreen", not "Search". */
  facetChosen(facet: ActiveFacet, { listType }: ListFacts) {
    listingTracker.filterChosen(facet);
    if (!isHybris) return;
    const isCategory = listType === 'category_listing';
    report(isCategory ? 'Category' : 'SearchScreen', 'upfront_filter', 'applied');
  },
  sorted(order: string, facts: ListFacts) {
    const names = I18nService.isRTL ? SortOrderDisplayNamesAr : SortOrderDisplayNames;
    AnalyticsServiceHelper.trackGa4CustomEvent('sort_clicked', {
      sort_type: names[order] ?? order,
      ...parametersOf(facts),
    });
  },
  filterOpened: (facts: ListFacts) =>
    AnalyticsServiceHelper.trackGa4CustomEvent('filter_clicked', parametersOf(facts)),
  /** A single facet was opened from the header. */
  facetOpened: (title: string, { listName, listType }: ListFacts) =>
    AnalyticsServiceHelper.trackGa4CustomEvent('upfront_filter_clicked', {
      upfront_filter_name: title,
      item_list_name: listName,
      item_list_type: listType,
      discovery_source: discoverySource(),
    }),
  buttonPressed: (button: 'category' | 'refine', earlierTaps: number) =>
    report('Filters', button === 'category' ? 'category_filters' : 'refine', String(earlierTaps)),
  /** `position` is missing for categories outside the header's row. */
  categoryChosen(code: string, name: string, position: number | undefined, facts: ListFacts) {
    report('visual_navigation', 'navigation_clicked', code);
    AnalyticsServiceHelper.trackGa4CustomEvent('visual_nav_clicked', {
      visual_nav_position: position === undefined ? 0 : String(position + 1),
      visual_nav_name: name,
      ...parametersOf(facts),
    });
  },
  categoryFiltered(code: string, title: string) {
    report('Filters', 'category_filters', code);
    AnalyticsServiceHelper.trackSubCategoryClick({ category: { title, nodeType: 'CATEGORY' } });
  },
  inlineFilterChosen: ({ key, value }: ActiveFacet) => report('PLP Filters', key, value),
  inlineExperiment: (): string =>
    PlatformUtils.isAndroid() ? 'Visual filter applied Android' : 'Visual filter applied-iOS',
};
