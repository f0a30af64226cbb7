import { setting, withPaths } from '../accessor';
import { YEAR_WORDS } from '../yearWords';

export interface DaysOption {
  /** Days since a product arrived. */
  value: number;
  titleEn: string;
  titleAr: string;
}

const ownThreshold = setting.byName('filterSearchBarThresholds', 0);

/** Listings, search and filters. */
export const listingAccessors = {
  /** The concept's listing in analytics. */
  getCategoryName: setting.text('categoryName'),
  isCategoryRevamp: setting.flag('isCategoryRevamp'),

  disallowedDefaultSortFilters: setting.list('disallowedDefaultSortFilters'),
  disallowedFiltersToBeSearched: setting.list('disallowedFiltersToBeSearched'),
  /** Words by which an age facet's values are known to be months or years. */
  getAgeFilterMonthKeys: setting.list('monthKeywords'),
  getAgeFilterYearKeys: setting.list('yearKeywords', YEAR_WORDS),
  /** Number of options above which a facet gets a search bar: the facet's own, else the caller's, else the shop's. */
  getFilterThresholdForSearchbar: withPaths(
    'filterSearchBarThresholds',
    (facet: string, threshold?: number): number =>
      ownThreshold(facet) || threshold || ownThreshold('default'),
  ),
  getInvisibleFilters: setting.list('invisibleFilters'),
  getFiltersHiddenInPLP: setting.list('filtersHiddenInPLP'),
  isMicFeatureEnabled: setting.flag('isMicFeatureEnabled'),
  /** Points of scrolling after which the listing's header hides. */
  getPLPScrollThreshold: setting.number('plpScrollThreshold'),
  getSearchPlaceholder: setting.text('searchPlaceholder'),
  /** Sold share, in percent, from which a flash sale shows its progress. */
  getStaticThreshold: setting.number('staticThreshold'),
  /** Added to the upsell threshold. */
  getUpperThreshold: setting.number('upperThreshold'),
  isThresholdIconEnabled: setting.flag('isThresholdiconEnabled'),

  isBestSellerEnabled: setting.flag('isBestSellerEnabled'),
  isDefaultSortBasedOnCount: setting.flag('isDefaultSortBasedOnCount'),
  isFilterRevampEnabled: setting.flag('isFilterRevampEnabled'),
  isPriceFilterRevampEnabled: setting.flag('ispriceFilterRevampEnabled'),
  /** Each step of the discounts includes everything above it. */
  hasNewLogicForDiscountFilter: setting.flag('useNewLogicForDiscountFilter'),
  /** Links that contain `linkURLPath` keep their query. */
  getLinkURLQueryHandlingInfo: setting.record('linkURLQueryHandlingInfo', {
    enabled: false,
    linkURLPath: '',
  }),
  isCaseInsensitive: setting.flag('isCaseInsensitive'),
  isNewPlpAtc: setting.flag('isNewPlpAtc'),
  isNewSearchFacetAllowed: setting.flag('isNewSearchFacetAllowed'),
  isPLPEnrichmentEnabled: setting.flag('isPLPEnrichmentEnabled'),
  isSearchBarInFilterEnabled: setting.flag('isSearchBarInFilterEnabled'),
  isSearchCategoryHidden: setting.flag('isSearchCategoryHidden.isEnabled'),
  isSearchHeaderEnabled: setting.flag('isSearchHeaderEnabled'),
  isSortInCategoryFilterEnabled: setting.flag('isSortInCategoryFilterEnabled'),
  isSortInFiltersEnabled: setting.flag('isSortInFiltersEnabled'),
  isUpFrontFilter: setting.flag('isUpFrontFilter'),
  newArrivalFilterConfigInfo: setting.record('newArrivalFilterConfigInfo', {
    enableNewArrivalFilter: false,
    showNumberOfDaysOptions: [] as DaysOption[],
  }),
  shouldUseCategoryFacets: setting.flag('shouldUseCatgeoryFacets'),
  sortAndScrollButtonBottomSpace: setting.number('sortAndScrollButtonBottomSpace'),
  shouldDisableApplyFilterIfNoProducts: setting.flag('shouldDisableApplyFilterIfNoProducts'),

  shouldShowAddToBasketOnListingPage: setting.flag('shouldShowAddTobasketOnListingPage'),
  isPLPAvgReviewsEnabled: setting.flag('isPLPAvgReviewsEnabled'),
  isPortraitImageLayoutPLPEnabled: setting.flag('isPortraitImageLayoutPLPEnabled'),
  isPortraitRailEnabled: setting.flag('isPortraitRailEnabled'),
  isProductVariantPLPEnabled: setting.flag('isProductVariantPLPEnabled'),
  isSquareImageLayoutPLPEnabledZq: setting.flag('isSquareImageLayoutPLPEnabledZq'),
  isLeftStackedBadgesOnPLP: setting.flag('isLeftStackedBadgesOnPLP'),
  showPLPSiblingImage: setting.flag('showPLPSiblingImage'),
  isHideDeliverToAreaOnPLP: setting.flag('isHideDeliverToAreaOnPLP'),
  showMerchandiseCategories: setting.flag('showMerchandiseCategories'),
  isMoreEnabled: setting.flag('isMoreEnabled'),
};
