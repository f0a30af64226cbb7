import { urlEncode } from '@/api/urlEncode';
import { ConfigHelper } from '@/config/ConfigHelper';
import { getBloomreachCookieInfo } from '@/features/analytics/services/installationIds';
import { I18nService } from '@/i18n/I18nService';
import type { ActiveFacet } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { generateUUID } from '@/utils/generateUUID';
import { isDynamicCategory } from './dynamicCategory';
import { CATEGORY, getFilterUrl } from './filterUrl';

type Settings = NonNullable<ReturnType<typeof ConfigHelper.bloomreachConfig>>;

interface BloomreachSearch {
  /** Not encoded; empty for a whole category. */
  query: string;
  rows: number;
  start: number;
  category: string;
  filters: readonly ActiveFacet[];
  /** Includes products that only a store has. */
  isSSEActive?: boolean;
  /** Code of the warehouse that sends large items to the shopper's area; empty where none does. */
  warehouse?: string;
}

/** The shop, the shopper, and the page that asks. */
async function commonParameters(settings: Settings): Promise<Record<string, string | number>> {
  const { accountId, authKey, domainKey, domainKey_ar, view_id = '', appUrl = '' } = settings;
  return {
    account_id: accountId,
    auth_key: authKey,
    domain_key: I18nService.isRTL ? domainKey_ar : domainKey,
    view_id,
    request_id: generateUUID(),
    url: appUrl,
    ref_url: appUrl,
    _br_uid_2: await getBloomreachCookieInfo(),
  };
}

const PREFIX = '&f.categoryFacetValue.facet.prefix=';

/** Requests only the level of categories below the listing's own. */
function getSubcategoryParameter(category: string): string {
  const firstPrefix = ConfigHelper.dynamicCategoryVisualNavigationPrefixBr();
  if (isDynamicCategory(category) && firstPrefix)
    return ConfigHelper.hideVisualNavigationFromDynamicCategoryBr() ? '' : PREFIX + firstPrefix;
  if (!category) return `${PREFIX}01`;
  const level = String(category.split('-').length + 1).padStart(2, '0');
  return `${PREFIX}${level}%23${encodeURIComponent(category)}`;
}

/** Ranges and statistics come only when they are asked for. */
const RANGES = '&facet.range=price&facet.range=percentageDiscount&facet.range=onlineDays';
const STATISTICS = '&stats.field=price&stats.field=sale_price';

/**
 * Goods that have a price and can be sent to this shopper. The field with the warehouses of large items is named
 * differently in each shop.
 */
function getStockFilters({ isSSEActive, warehouse }: BloomreachSearch): string {
  const field = ConfigHelper.bloomreachConfig()?.warehouseField;
  const filters = [
    `price:[${ConfigHelper.getAlgoliaConfig().minimumPrice} TO *]`,
    field && warehouse && `"conceptDelivery":"false" OR "${field}":"${warehouse}"`,
    isSSEActive && '"inStock":"1" OR "inStockSSE":"1"',
  ];
  return filters.map((filter) => (filter ? `&efq=${encodeURIComponent(filter)}` : '')).join('');
}

const FIELDS = [
  'pid,title,price,sale_price,promotions,badge,thumb_image,description,concept,manufacturerName,showMoreColor',
  'sibling,reviewAvgRating,allCategories,referencesAvailable,itemType,color,shadeImageUrl,thumbnailImg',
  'categoryFacetValue,galleryImages,sizeAll,employeePrice,colorAll,skuid',
  ...(isHybris ? [] : ['skuCode']),
  'skuList,baseProductId,low_price,low_sale_price,variants,sku_price,sku_sale_price,productType,conceptAll',
  'manufacturerNameAll',
  ...(isHybris ? [] : ['siblingItems,materialCompositionAll,conceptDelivery']),
].join(',');

/** The category whose subcategories are offered: in a category made by rules, the one chosen in the filters. */
const parentCategory = ({ category, filters }: BloomreachSearch): string =>
  (isDynamicCategory(category) && filters.find(({ key }) => key === CATEGORY)?.value) || category;

/** The address of one page of products: for words, or for a whole category. */
export async function getSearchUrl(settings: Settings, search: BloomreachSearch): Promise<string> {
  const { query, category, filters, rows, start } = search;
  const isCategory = query === '';
  const categoryFilter = !isCategory && category ? [{ key: CATEGORY, value: category }] : [];
  const parameters = urlEncode({
    ...(await commonParameters(settings)),
    request_type: 'search',
    search_type: isCategory ? 'category' : 'keyword',
    'facet.version': '3.0',
    q: isCategory ? category : query,
    rows,
    start,
    fl: FIELDS,
  });
  return [
    `?${parameters}`,
    getSubcategoryParameter(parentCategory(search)),
    getFilterUrl([...filters, ...categoryFilter]),
    RANGES,
    STATISTICS,
    getStockFilters(search),
  ].join('');
}

export async function getSuggestionUrl(settings: Settings, query: string): Promise<string> {
  const { catalog_views_ar, catalog_views_en, view_id = '' } = settings;
  const views = (I18nService.isRTL ? catalog_views_ar : catalog_views_en) ?? '';
  const parameters = urlEncode({
    ...(await commonParameters(settings)),
    request_type: 'suggest',
    catalog_views: `${views}:${view_id}`,
    q: query,
  });
  return `?${parameters}`;
}
