import { byName, flag, list, number, record, text, withPaths } from '../accessor';
import { YEAR_WORDS } from '../yearWords';

export interface DaysOption {
  /** Days since a product arrived. */
  value: number;
  titleEn: string;
  titleAr: string;
}

const ownThreshold = byName('filterSearchBarThresholds', 0);

/** Listings, search and filters. */
export const listingAccessors = {
  /** The concept's listing in analytics. */
  getCategoryName: text('categoryName'),
  isCategoryRevamp: flag('isCategoryRevamp'),

  disallowedDefaultSortFilters: list('disallowedDefaultSortFilters'),
  disallowedFiltersToBeSearched: list('disallowedFiltersToBeSearched'),
  /** Words by which an age facet's values are known to be months or years. */
  getAgeFilterMonthKeys: list('monthKeywords'),
  getAgeFilterYearKeys: list('yearKeywords', YEAR_WORDS),
  /** Number of options above which a facet gets a search bar: the facet's own, else the caller's, else the shop's. */
  getFilterThresholdForSearchbar: withPaths(
    'filterSearchBarThresholds',
    (facet: string, threshold?: number): number =>
      ownThreshold(facet) || threshold || ownThreshold('default'),
  ),
  getInvisibleFilters: list('invisibleFilters'),
  getFiltersHiddenInPLP: list('filtersHiddenInPLP'),
  isMicFeatureEnabled: flag('isMicFeatureEnabled'),
  /** Points of scrolling after which the listing's header hides. */
  getPLPScrollThreshold: number('plpScrollThreshold'),
  getSearchPlaceholder: text('searchPlaceholder'),
  /** Sold share, in percent, from which a flash sale shows its progress. */
  getStaticThreshold: number('staticThreshold'),
  /** Added to the upsell threshold. */
  getUpperThreshold: number('upperThreshold'),
  isThresholdIconEnabled: flag('isThresholdiconEnabled'),

  isBestSellerEnabled: flag('isBestSellerEnabled'),
  isDefaultSortBasedOnCount: flag('isDefaultSortBasedOnCount'),
  isFilterRevampEnabled: flag('isFilterRevampEnabled'),
  isPriceFilterRevampEnabled: flag('ispriceFilterRevampEnabled'),
  /** Each step of the discounts includes everything above it. */
  hasNewLogicForDiscountFilter: flag('useNewLogicForDiscountFilter'),
  /** Links that contain `linkURLPath` keep their query. */
  getLinkURLQueryHandlingInfo: record('linkURLQueryHandlingInfo', { enabled: false, linkURLPath: '' }),
  isCaseInsensitive: flag('isCaseInsensitive'),
  isNewPlpAtc: flag('isNewPlpAtc'),
  isNewSearchFacetAllowed: flag('isNewSearchFacetAllowed'),
  isPLPEnrichmentEnabled: flag('isPLPEnrichmentEnabled'),
  isSearchBarInFilterEnabled: flag('isSearchBarInFilterEnabled'),
  isSearchCategoryHidden: flag('isSearchCategoryHidden.isEnabled'),
  isSearchHeaderEnabled: flag('isSearchHeaderEnabled'),
  isSortInCategoryFilterEnabled: flag('isSortInCategoryFilterEnabled'),
  isSortInFiltersEnabled: flag('isSortInFiltersEnabled'),
  isUpFrontFilter: flag('isUpFrontFilter'),
  newArrivalFilterConfigInfo: record('newArrivalFilterConfigInfo', {
    enableNewArrivalFilter: false,
    showNumberOfDaysOptions: [] as DaysOption[],
  }),
  shouldUseCategoryFacets: flag('shouldUseCatgeoryFacets'),
  sortAndScrollButtonBottomSpace: number('sortAndScrollButtonBottomSpace'),
  shouldDisableApplyFilterIfNoProducts: flag('shouldDisableApplyFilterIfNoProducts'),

  shouldShowAddToBasketOnListingPage: flag('shouldShowAddTobasketOnListingPage'),
  isPLPAvgReviewsEnabled: flag('isPLPAvgReviewsEnabled'),
  isPortraitImageLayoutPLPEnabled: flag('isPortraitImageLayoutPLPEnabled'),
  isPortraitRailEnabled: flag('isPortraitRailEnabled'),
  isProductVariantPLPEnabled: flag('isProductVariantPLPEnabled'),
  isSquareImageLayoutPLPEnabledZq: flag('isSquareImageLayoutPLPEnabledZq'),
  isLeftStackedBadgesOnPLP: flag('isLeftStackedBadgesOnPLP'),
  showPLPSiblingImage: flag('showPLPSiblingImage'),
  isHideDeliverToAreaOnPLP: flag('isHideDeliverToAreaOnPLP'),
  showMerchandiseCategories: flag('showMerchandiseCategories'),
  isMoreEnabled: flag('isMoreEnabled'),
};
