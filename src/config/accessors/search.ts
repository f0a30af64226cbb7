import { isHybris } from '@/root';
import { byName, cached, flag, list, number, optional, read, text } from '../accessor';
import { slotOrder } from './slotOrder';

/** Turns filter keys of one search service into those of the other. */
export interface FacetMapping {
  keys: string;
  type: string;
  actual_key_en: string;
  actual_key_ar: string;
}

export type SortName =
  'byBestSeller' | 'byDiscount' | 'byNewArrivals' | 'byPriceHighToLow' | 'byPriceLowToHigh';

interface BloomreachSettings {
  accountId: string;
  authKey: string;
  domainKey: string;
  domainKey_ar: string;
  catalog_views?: string;
  catalog_views_en?: string;
  catalog_views_ar?: string;
  view_id?: string;
  appUrl?: string;
  mapperUrl?: string;
  /**
   * Name of the field with the warehouses of large items in the shop's feed. The engine refuses searches with an
   * unknown field. Without it, lists are not limited to the shopper's area.
   */
  warehouseField?: string;
  isPixelDebug?: boolean;
  purchaseMapperFCCURL?: string;
  impressionMapperFCCURL?: string;
}

export interface BloomreachCdpSettings {
  isBloomReachEnabled?: boolean;
  isBloomreachEnabled?: boolean;
  isBloomReachAppInboxEnabled?: boolean;
  isBloomreachInboxEnabled?: boolean;
  projectToken: string;
  authorizationToken: string;
  baseUrl: string;
}

const IMAGE_KINDS = [
  'productRails',
  'productDetails',
  'productListing',
  'imageSquare',
  'imageLandscape',
  'imagePortrait',
  'imagePortraitAlternative',
  'searchtTopProducts',
] as const;

const isSearchQueryOptimisationEnabled = flag('isSearchQueryOptimisationEnabled');
const NO_CLEARANCE = 'badge.title.en:-Clearance';
const APPROVED = 'approvalStatus:1';

export const algoliaAccessors = {
  getAlgoliaConfig: cached(['algolia', 'imageDimensions', 'isSearchQueryOptimisationEnabled'], () => ({
    /** Empty for the service's own address. */
    host: read('algolia.host', ''),
    appId: read('algolia.appId', ''),
    apiKey: read('algolia.apiKey', ''),
    favouriteAppId: read('algolia.favAppId', ''),
    favouriteApiKey: read('algolia.favApiKey', ''),
    productIndex: read('algolia.productIndex', ''),
    favouritesProductIndex: read('algolia.favouritesProductIndex', ''),
    categoryIndex: read('algolia.categoryIndex', ''),
    querySuggestionIndex: isSearchQueryOptimisationEnabled()
      ? read('algolia.territorySearchQuerySuggestionIndex', '')
      : read('algolia.querySuggestionIndex', ''),
    minimumPrice: read('algolia.minimumPrice', 0),
    tagFilters: read('algolia.tagFilter', ''),
    defaultFilters: ['inStock:1', APPROVED],
    defaultMyListFilters: [APPROVED, NO_CLEARANCE],
    nonClearanceFilter: NO_CLEARANCE,
    defaultDiscount: '',
    maxValuesPerFacet: isHybris ? 200 : 500,
    /** Texts appended to a picture's address, by the place where it is shown. */
    imageDimensions: Object.fromEntries(
      IMAGE_KINDS.map((kind) => [kind, read(`imageDimensions.${kind}`, '')]),
    ) as Record<(typeof IMAGE_KINDS)[number], string>,
  })),
  getAlgoliaToBLRMappingInfo: list<FacetMapping>('algoliaToBLRMappingInfo'),
  getCommonAlgoliaToBLRMappingInfo: list<FacetMapping>('commonAlgoliaToBLRMappingInfo'),
  isAlgoliaABTestEnabled: flag('isAlgoliaABTestEnabled'),
  isSearchQueryOptimisationEnabled,
  isQuerySuggestionDisabled: flag('isQuerySuggestionDisabled'),
  /** On for shops whose index includes products of other store brands. */
  isTagFilterEnabled: flag('isTagFilterEnabled'),
};

export const bloomreachAccessors = {
  bloomreachConfig: optional<BloomreachSettings>('bloomreachConfig'),
  /** The search service's own expression for a sort order; empty where the order's value is sent as it is. */
  bloomreachConfigKeyForSorting: byName('bloomreachSorting', '') as (sort: SortName) => string,
  bloomreachConfigViewId: text('bloomreachConfig.view_id'),
  bloomreachFiltersListToHide: list('bloomreachFiltersListToHide'),
  bloomreachPixelUrl: text('bloomreachPixelUrl'),
  bloomreachSearchBaseUrl: text('bloomreachSearchBaseUrl'),
  bloomreachSearchPriceFilterKey: text('bloomreachSearchPriceFilterKey'),
  bloomreachSearchTitleExtraInfo: text('bloomreachSearchTitleExtraInfo'),
  bloomreachSuggestionBaseUrl: text('bloomreachSuggestionBaseUrl'),
  dynamicCategoryPrefixBr: text('dynamicCategoryPrefixBr'),
  dynamicCategoryVisualNavigationPrefixBr: text('dynamicCategoryVisualNavigationPrefixBr'),
  getBloomreachCdpConfig: optional<BloomreachCdpSettings>('bloomReachCdpConfig'),
  getBRManufacturerNameFilter: text('brManufacturerNameFilter'),
  getBRPriceMinStepCount: number('brPriceMinStepCount'),
  getDefaultSearchTermBLR: text('defaultSearchTermBLR'),
  getDiscountRangeBRFacetKey: text('discountRangeBRFacetKey'),
  getDynamicCategoryPageSlotOrder: slotOrder('dynamicCategoryPageSlotOrder'),
  hideVisualNavigationFromDynamicCategoryBr: flag('hideVisualNavigationFromDynamicCategoryBr'),
  isBloomreachPixelEnabled: flag('isBloomreachPixelEnabled'),
  isBRBestSellerSortEnabled: flag('isBRBestSellerSortEnabled'),
  shouldHandleBRDynamicCategoryVisualNavigation: flag('shouldHandleBRDynamicCategoryVisualNavigation'),
  shouldMergeBloomreachSizeFilters: flag('shouldMergeBloomreachSizeFilters'),
  hasBLCBRPriceLogic: flag('useBLCBRPriceLogic'),
  hasUrlAsRefUrlInPixel: flag('useUrlAsRefUrlInPixel'),
  isMergeAppInboxEnabled: flag('mergeAppInbox'),
  shouldShowAllInbox: flag('shouldShowAllInbox'),
};
