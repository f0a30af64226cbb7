import { isHybris } from '@/root';
import {
  byName,
  cached,
  flagSetting,
  listSetting,
  numberSetting,
  optional,
  pathsOf,
  read,
  recordSetting,
  textSetting,
} from '../accessor';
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

const isSearchQueryOptimisationEnabled = flagSetting('isSearchQueryOptimisationEnabled');
const NO_CLEARANCE = 'badge.title.en:-Clearance';
const APPROVED = 'approvalStatus:1';

const algolia = recordSetting(
  'algolia',
  {
    /** Empty for the service's own address. */
    host: '',
    appId: '',
    apiKey: '',
    favouriteAppId: '',
    favouriteApiKey: '',
    productIndex: '',
    favouritesProductIndex: '',
    categoryIndex: '',
    querySuggestionIndex: '',
    territorySearchQuerySuggestionIndex: '',
    minimumPrice: 0,
    tagFilters: '',
  },
  { favouriteAppId: 'favAppId', favouriteApiKey: 'favApiKey', tagFilters: 'tagFilter' },
);

export const algoliaAccessors = {
  getAlgoliaConfig: cached(
    [...pathsOf(algolia), 'imageDimensions', 'isSearchQueryOptimisationEnabled'],
    () => {
      const { territorySearchQuerySuggestionIndex, ...settings } = algolia();
      return {
        ...settings,
        querySuggestionIndex: isSearchQueryOptimisationEnabled()
          ? territorySearchQuerySuggestionIndex
          : settings.querySuggestionIndex,
        defaultFilters: ['inStock:1', APPROVED],
        defaultMyListFilters: [APPROVED, NO_CLEARANCE],
        nonClearanceFilter: NO_CLEARANCE,
        defaultDiscount: '',
        maxValuesPerFacet: isHybris ? 200 : 500,
        /** Texts appended to a picture's address, by the place where it is shown. */
        imageDimensions: Object.fromEntries(
          IMAGE_KINDS.map((kind) => [kind, read(`imageDimensions.${kind}`, '')]),
        ) as Record<(typeof IMAGE_KINDS)[number], string>,
      };
    },
  ),
  getAlgoliaToBLRMappingInfo: listSetting<FacetMapping>('algoliaToBLRMappingInfo'),
  getCommonAlgoliaToBLRMappingInfo: listSetting<FacetMapping>('commonAlgoliaToBLRMappingInfo'),
  isAlgoliaABTestEnabled: flagSetting('isAlgoliaABTestEnabled'),
  isSearchQueryOptimisationEnabled,
  isQuerySuggestionDisabled: flagSetting('isQuerySuggestionDisabled'),
  /** On for shops whose index includes products of other store brands. */
  isTagFilterEnabled: flagSetting('isTagFilterEnabled'),
};

export const bloomreachAccessors = {
  bloomreachConfig: optional<BloomreachSettings>('bloomreachConfig'),
  /** The search service's own expression for a sort order; empty where the order's value is sent as it is. */
  bloomreachConfigKeyForSorting: byName('bloomreachSorting', '') as (sort: SortName) => string,
  bloomreachConfigViewId: textSetting('bloomreachConfig.view_id'),
  bloomreachFiltersListToHide: listSetting('bloomreachFiltersListToHide'),
  bloomreachPixelUrl: textSetting('bloomreachPixelUrl'),
  bloomreachSearchBaseUrl: textSetting('bloomreachSearchBaseUrl'),
  bloomreachSearchPriceFilterKey: textSetting('bloomreachSearchPriceFilterKey'),
  bloomreachSearchTitleExtraInfo: textSetting('bloomreachSearchTitleExtraInfo'),
  bloomreachSuggestionBaseUrl: textSetting('bloomreachSuggestionBaseUrl'),
  dynamicCategoryPrefixBr: textSetting('dynamicCategoryPrefixBr'),
  dynamicCategoryVisualNavigationPrefixBr: textSetting('dynamicCategoryVisualNavigationPrefixBr'),
  getBloomreachCdpConfig: optional<BloomreachCdpSettings>('bloomReachCdpConfig'),
  getBRManufacturerNameFilter: textSetting('brManufacturerNameFilter'),
  getBRPriceMinStepCount: numberSetting('brPriceMinStepCount'),
  getDefaultSearchTermBLR: textSetting('defaultSearchTermBLR'),
  getDiscountRangeBRFacetKey: textSetting('discountRangeBRFacetKey'),
  getDynamicCategoryPageSlotOrder: slotOrder('dynamicCategoryPageSlotOrder'),
  hideVisualNavigationFromDynamicCategoryBr: flagSetting('hideVisualNavigationFromDynamicCategoryBr'),
  isBloomreachPixelEnabled: flagSetting('isBloomreachPixelEnabled'),
  isBRBestSellerSortEnabled: flagSetting('isBRBestSellerSortEnabled'),
  shouldHandleBRDynamicCategoryVisualNavigation: flagSetting('shouldHandleBRDynamicCategoryVisualNavigation'),
  shouldMergeBloomreachSizeFilters: flagSetting('shouldMergeBloomreachSizeFilters'),
  hasBLCBRPriceLogic: flagSetting('useBLCBRPriceLogic'),
  hasUrlAsRefUrlInPixel: flagSetting('useUrlAsRefUrlInPixel'),
  isMergeAppInboxEnabled: flagSetting('mergeAppInbox'),
  shouldShowAllInbox: flagSetting('shouldShowAllInbox'),
};
