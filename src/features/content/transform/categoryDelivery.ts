import { removeOwnCategory } from '@/features/search/services/facetRules';
import type { ActiveFacet } from '@/models/FilterKeys';
import { sanitizeSearchFilters } from '@/navigation/links/sanitizeSearchFilters';
import { getSearchFiltersFromUrlParams } from '@/navigation/links/searchCriteria';
import { isHybris } from '@/root';
import type { CategoryContentItem } from '../models/CategoryContentItem';

/** The same for filters that differ in order or case alone. */
const createFilterKey = (filters: readonly ActiveFacet[]): string =>
  JSON.stringify(filters.map(({ key, value }) => `${key}:${value.toLowerCase()}`).sort());

/** Codes end before a ";", a "?" or the end. */
const codesIn = (categoryCode: string): string[] => categoryCode.match(/[\w-]+(?=[;?]|$)/g) ?? [];

const filtersIn = (categoryCode: string): ActiveFacet[] =>
  sanitizeSearchFilters(getSearchFiltersFromUrlParams(categoryCode).facets);

function getDeliveryIdFromList(
  category: string,
  items: readonly CategoryContentItem[],
  filters: readonly ActiveFacet[],
): string | undefined {
  const filterKey = createFilterKey(filters);
  return items.find(
    ({ categoryCode }) =>
      codesIn(categoryCode).includes(category) &&
      createFilterKey(removeOwnCategory(filtersIn(categoryCode), category)) === filterKey,
  )?.deliveryid;
}

/** Empty when a category has no content. */
export function deliveryIdFor(
  category: string,
  items: readonly CategoryContentItem[],
  filters: readonly ActiveFacet[],
): string {
  const ownDeliveryId = getDeliveryIdFromList(category, items, filters);
  if (ownDeliveryId) return ownDeliveryId;

  const isAbove = (code: string) => category.startsWith(`${isHybris ? code : code.split('?')[0]}-`);
  const parentItem = items.find(
    ({ isApplyToChild, categoryCode }) => isApplyToChild && categoryCode.split(';').some(isAbove),
  );
  return (parentItem && getDeliveryIdFromList(parentItem.categoryCode, items, filters)) ?? '';
}
