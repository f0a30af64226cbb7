import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { FilterKeys } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { removeDuplicates } from '@/utils/removeDuplicates';
import type { AlgoliaCategoryResponse } from '../../models/AlgoliaCategoryResponse';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { toLocalText } from '../hits/readers';
import { usesMapper } from '../usesMapper';

/** A facet that a listing may offer. */
export interface AllowedFacet {
  key: string;
  title: string;
  sort?: unknown;
  maxThreshold?: number;
}

const facets: [key: string, title: TextKey][] = [
  [FilterKeys.Size, 'discovery:size'],
  [FilterKeys.SizeNumeric, 'discovery:sizeNumeric'],
  [FilterKeys.SizeYear, 'discovery:sizeYear'],
  [FilterKeys.SizeMonth, 'discovery:sizeMonth'],
  [FilterKeys.Color, 'discovery:colors'],
  [FilterKeys.Price, 'discovery:price'],
  ['manufacturerName', 'discovery:brand'],
  ['ageGroup', 'discovery:age'],
  [FilterKeys.Discount, 'discovery:percentageDiscount'],
];
const moreFacets: typeof facets = [
  ['allPromotions', 'discovery:promotions'],
  ['badge.title', 'discovery:highlights'],
];

/** The shop's own facets, where a category does not name others. */
function defaultFacets(): AllowedFacet[] {
  const isNew = ConfigHelper.isNewSearchFacetAllowed() && (isHybris || !ConfigHelper.isConceptVoltari());
  const offeredFacets = isNew ? [...facets, ...moreFacets] : facets;
  return offeredFacets.map(([key, title]) => ({ key, title: I18nService.t(title), maxThreshold: 10 }));
}

/** Each facet is looked for under its plain name and under that of the language. Merchandisers may list one twice. */
export function getAllowedFacets(categoryFacets: AllowedFacet[]): AllowedFacet[] {
  const offeredFacets = categoryFacets.length > 0 ? categoryFacets : defaultFacets();
  return removeDuplicates(offeredFacets, ({ key }) => key).flatMap((facet) =>
    !isHybris && facet.key === FilterKeys.Age
      ? [facet]
      : [facet, { ...facet, key: `${facet.key}.${ConfigHelper.getLanguage()}` }],
  );
}

/** The app's own title for a facet that merchandisers left without one. */
function ownTitleOf(name: string): string {
  const [, title] = [...facets, ...moreFacets].find(([key]) => key === name) ?? [];
  return title ? I18nService.t(title) : name;
}

/** The facets set for a category, the most important first. */
export function extractCategoryFacets(
  category: AlgoliaCategoryResponse | null | undefined,
  criteria?: SearchCriteria,
): AllowedFacet[] {
  const settings = [...(category?.facets ?? [])];
  if (!usesMapper(criteria)) settings.sort((a, b) => a.priority - b.priority);
  return settings.map(({ name, title, sort, maxThreshold }) => ({
    key: name,
    title: toLocalText(title) || ownTitleOf(name),
    ...(isHybris && { sort, maxThreshold }),
  }));
}
