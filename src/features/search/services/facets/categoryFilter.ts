import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { FilterType } from '@/models/FilterKeys';
import { isHybris } from '@/root';
import { removeDuplicates } from '@/utils/removeDuplicates';
import type { AlgoliaResult, FacetCounts } from '../../models/AlgoliaQuery';
import { Filter } from '../../models/Filter';
import { FilterOption } from '../../models/FilterOption';
import type { SearchCriteria } from '../../models/SearchCriteria';
import { isDynamicCategory } from '../bloomreach/dynamicCategory';
import { categoryNames } from '../categoryNames';
import { categoryFacetKey, isCategoryBelow, TOP_LEVEL } from '../facetRules';
import { usesMapper } from '../usesMapper';

const SHOWN = 'false';
const PELLAN = 'pw';

function isApplicableCategory(value: string, context: string): boolean {
  const [, title, flag] = value.split('#');
  if (!title || flag !== SHOWN) return false;
  const hasSharedBasket = ConfigHelper.isSupportUniversalBasket;
  const isPellans = value.startsWith(PELLAN);
  if (context === TOP_LEVEL) return hasSharedBasket || !isPellans;
  if (context.startsWith(PELLAN)) return hasSharedBasket && isPellans;
  return context !== '' && !isPellans;
}

/** A value of the category facet: "id#title#false#link#place". */
function readAndNoteCategory([value, count = 0]: [string, number | undefined]) {
  const [id, title, , url = '', displayOrder = ''] = value.split('#');
  categoryNames.note(id, title);
  return { id, title, url, displayOrder: Number(displayOrder) || 0, count };
}

type Value = ReturnType<typeof readAndNoteCategory>;
const idOf = ({ id }: Value): string => id;

/** The categories by their number of products, the largest first. */
export function extractCategories(values: FacetCounts, context: string): Value[] {
  const categories = Object.entries(values)
    .filter(([value]) => isApplicableCategory(value, context) && !value.startsWith('null#'))
    .map(readAndNoteCategory)
    .sort((a, b) => b.count - a.count);
  // A category may come with its link in one value, and with a single character or nothing in another.
  const linkOf = (id: string) => categories.find((value) => value.id === id && value.url.length > 1)?.url;
  return removeDuplicates(categories, idOf).map((value) => ({ ...value, url: linkOf(value.id) ?? '' }));
}

const byTitle = (a: FilterOption, b: FilterOption) => a.displayTitle.localeCompare(b.displayTitle);
const byPlace = (a: FilterOption, b: FilterOption) => a.displayOrder - b.displayOrder || byTitle(a, b);
const byCount = (a: FilterOption, b: FilterOption) => b.count - a.count || byTitle(a, b);

/** Categories that can be opened from a listing. */
export function createCategoryFilter(facets: AlgoliaResult['facets'], criteria: SearchCriteria): Filter {
  const { categoryId = '' } = criteria;
  // A category made by rules has products of all categories.
  const context = categoryId === '' || isDynamicCategory(categoryId) ? TOP_LEVEL : categoryId;
  const key = categoryFacetKey();
  const values = facets?.[key] ?? {};
  const isInside = (id: string) => context === TOP_LEVEL || isCategoryBelow(id, context);
  const innerIds = Object.keys(values)
    .map((value) => value.split('#')[0])
    .filter(isInside);
  /** The next level has no other category above it. Codes may have hyphens of their own, so counting these won't do. */
  const isNextLevel = ({ id }: Value) =>
    isInside(id) &&
    ((context === TOP_LEVEL && usesMapper(criteria)) ||
      !innerIds.some((other) => isCategoryBelow(id, other)));
  const options = extractCategories(values, context)
    .filter(isNextLevel)
    .map(({ id, title, count, url, displayOrder }) =>
      Object.assign(new FilterOption(id, title, count), { url, displayOrder }),
    );
  const isMerchandised =
    ConfigHelper.isSortInFiltersEnabled() && ConfigHelper.isSortInCategoryFilterEnabled();
  // A search for words lists the categories with the most hits first.
  const isForWords = isHybris && Boolean(criteria.query?.trim());
  options.sort(isForWords ? byCount : usesMapper(criteria) || isMerchandised ? byPlace : byTitle);
  return new Filter(key, I18nService.t('discovery:categoriesSmall'), FilterType.Single, options);
}
