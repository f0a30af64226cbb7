import type { VueFilter } from '@/config/accessors/recommendations';
import { ConfigHelper } from '@/config/ConfigHelper';

export interface Facet {
  key: string;
  value: string;
}

export interface VueContext {
  productId?: string;
  productIds?: readonly string[];
  cartValue?: number;
  listingDetails?: { category: string; facets?: readonly Facet[] };
}

const MONTHS = 'sizeMonth';
const YEARS = 'sizeYear';

/** Adds the shopper's filters on a listing to its rail. */
export function addFacetFilters(facets: readonly Facet[], filters: VueFilter[]): void {
  const fields = ConfigHelper.getVueSupportedMatchingKeys();
  const supported = ConfigHelper.vueSupportedFilters();
  const exact = ConfigHelper.vueExactOperatorFilters();
  for (const { key, value } of facets) {
    const field = fields[key] ?? key;
    if (!supported.includes(field)) continue;
    const matchingFilter = filters.find((filter) => filter.field === field);
    const isPrice = field === 'sale_price';
    const unit = field === 'size_all' ? { [MONTHS]: ' months', [YEARS]: ' years' }[key] : '';
    const filterValue = isPrice ? value.split(' to ').map(Number) : `${value}${unit ?? ''}`;
    if (matchingFilter && Array.isArray(matchingFilter.value))
      matchingFilter.value = [...matchingFilter.value, filterValue];
    else if (isPrice) filters.push({ field, type: 'or', value: [filterValue], operator: 'range' });
    else
      filters.push({ field, value: [filterValue], operator: exact.includes(field) ? 'exact' : 'contains' });
  }
}

/** The part of the request that says which products are wanted, and for what. */
export function getCatalogue({ productId, productIds, cartValue = 0, listingDetails }: VueContext): object {
  const settings = ConfigHelper.getVueRecommendationCatalogFields();
  if (!settings) return {};
  const catalogue = (context: object, filters: VueFilter[] = settings.filters) => ({
    [ConfigHelper.getVueRecommendationCatalogID()]: { context, fields: settings.fields, filters },
  });
  if (productId) return catalogue({ id: productId });
  if (productIds) return catalogue({ id: productIds, cart_value: cartValue });
  if (!listingDetails) return {};
  const { category, facets = [] } = listingDetails;
  const categoryFilter = {
    field: ConfigHelper.getVueCategory(),
    value: category,
    operator: 'contains',
  };
  const filters: VueFilter[] = [...settings.filters, categoryFilter];
  if (ConfigHelper.shouldApplyFiltersToCLPVue()) addFacetFilters(facets, filters);
  return catalogue({}, filters);
}
