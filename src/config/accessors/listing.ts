import {
  byName,
  flagSetting,
  listSetting,
  numberSetting,
  recordSetting,
  textSetting,
  withPaths,
} from '../accessor';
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
  getCategoryName: textSetting('categoryName'),
  isCategoryRevamp: flagSetting('isCategoryRevamp'),

  disallowedDefaultSortFilters: listSetting('disallowedDefaultSortFilters'),
  disallowedFiltersToBeSearched: listSetting('disallowedFiltersToBeSearched'),
  /** Words by which an age facet's values are known to be months or years. */
  getAgeFilterMonthKeys: listSetting('monthKeywords'),
  getAgeFilterYearKeys: listSetting('yearKeywords', YEAR_WORDS),
  /** Number of options above which a facet gets a search bar: the facet's own, else the caller's, else the shop's. */
  getFilterThresholdForSearchbar: withPaths(
    'filterSearchBarThresholds',
    (facet: string, threshold?: number): number =>
      ownThreshold(facet) || threshold || ownThreshold('default'),
  ),
  getInvisibleFilters: listSetting('invisibleFilters'),
  getFiltersHiddenInPLP: listSetting('filtersHiddenInPLP'),
  isMicFeatureEnabled: flagSetting('isMicFeatureEnabled'),
  /** Points of scrolling after which the listing's header hides. */
  getPLPScrollThreshold: numberSetting('plpScrollThreshold'),
  getSearchPlaceholder: textSetting('searchPlaceholder'),
  /** Sold share, in percent, from which a flash sale shows its progress. */
  getStaticThreshold: numberSetting('staticThreshold'),
  /** Added to the upsell threshold. */
  getUpperThreshold: numberSetting('upperThreshold'),
  isThresholdIconEnabled: flagSetting('isThresholdiconEnabled'),

  isBestSellerEnabled: flagSetting('isBestSellerEnabled'),
  isDefaultSortBasedOnCount: flagSetting('isDefaultSortBasedOnCount'),
  isFilterRevampEnabled: flagSetting('isFilterRevampEnabled'),
  isPriceFilterRevampEnabled: flagSetting('ispriceFilterRevampEnabled'),
  /** Each step of the discounts includes everything above it. */
  hasNewLogicForDiscountFilter: flagSetting('useNewLogicForDiscountFilter'),
  /** Links that contain `linkURLPath` keep their query. */
  getLinkURLQueryHandlingInfo: recordSetting('linkURLQueryHandlingInfo', { enabled: false, linkURLPath: '' }),
  isCaseInsensitive: flagSetting('isCaseInsensitive'),
  isNewPlpAtc: flagSetting('isNewPlpAtc'),
  isNewSearchFacetAllowed: flagSetting('isNewSearchFacetAllowed'),
  isPLPEnrichmentEnabled: flagSetting('isPLPEnrichmentEnabled'),
  isSearchBarInFilterEnabled: flagSetting('isSearchBarInFilterEnabled'),
  isSearchCategoryHidden: flagSetting('isSearchCategoryHidden.isEnabled'),
  isSearchHeaderEnabled: flagSetting('isSearchHeaderEnabled'),
  isSortInCategoryFilterEnabled: flagSetting('isSortInCategoryFilterEnabled'),
  isSortInFiltersEnabled: flagSetting('isSortInFiltersEnabled'),
  isUpFrontFilter: flagSetting('isUpFrontFilter'),
  newArrivalFilterConfigInfo: recordSetting('newArrivalFilterConfigInfo', {
    enableNewArrivalFilter: false,
    showNumberOfDaysOptions: [] as DaysOption[],
  }),
  shouldUseCategoryFacets: flagSetting('shouldUseCatgeoryFacets'),
  sortAndScrollButtonBottomSpace: numberSetting('sortAndScrollButtonBottomSpace'),
  shouldDisableApplyFilterIfNoProducts: flagSetting('shouldDisableApplyFilterIfNoProducts'),

  shouldShowAddToBasketOnListingPage: flagSetting('shouldShowAddTobasketOnListingPage'),
  isPLPAvgReviewsEnabled: flagSetting('isPLPAvgReviewsEnabled'),
  isPortraitImageLayoutPLPEnabled: flagSetting('isPortraitImageLayoutPLPEnabled'),
  isPortraitRailEnabled: flagSetting('isPortraitRailEnabled'),
  isProductVariantPLPEnabled: flagSetting('isProductVariantPLPEnabled'),
  isSquareImageLayoutPLPEnabledZq: flagSetting('isSquareImageLayoutPLPEnabledZq'),
  isLeftStackedBadgesOnPLP: flagSetting('isLeftStackedBadgesOnPLP'),
  showPLPSiblingImage: flagSetting('showPLPSiblingImage'),
  isHideDeliverToAreaOnPLP: flagSetting('isHideDeliverToAreaOnPLP'),
  showMerchandiseCategories: flagSetting('showMerchandiseCategories'),
  isMoreEnabled: flagSetting('isMoreEnabled'),
};
