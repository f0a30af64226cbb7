import { ConfigHelper } from '@/config/ConfigHelper';
import type { InLanguages } from '@/features/search/models/AlgoliaCategoryResponse';
import { Filter } from '@/features/search/models/Filter';
import { FilterOption } from '@/features/search/models/FilterOption';
import { isDynamicCategory } from '@/features/search/services/bloomreach/dynamicCategory';
import { CATEGORY } from '@/features/search/services/bloomreach/filterUrl';
import { categoryFacetKey } from '@/features/search/services/facetRules';
import { toList, toLocalText } from '@/features/search/services/hits/readers';
import { I18nService } from '@/i18n/I18nService';
import { FilterType } from '@/models/FilterKeys';
import { getSearchParameters } from '@/navigation/links/searchCriteria';
import { searchEngines } from '@/navigation/links/searchEngines';
import { flagOf } from '@/utils/flagOf';

/** A link from a category to another, with a picture. Merchandisers make them. */
interface Tile {
  /** Missing if the link leads to no category. */
  cid?: string;
  title?: InLanguages;
  /** Zero hides it. */
  position?: number;
  img?: string;
  link?: string;
}

export interface MerchandisedCategory {
  /** False hides the links below the category. */
  display?: boolean;
  'visual-nav'?: Tile[];
}

/**
 * A category made by rules has products of all departments, and its link may be its code alone. Opened from another
 * category, it shows only what that one has, if the search engine knows both.
 */
function linkWithin(category: string, link: string): string {
  const { categoryId = link, facets } = getSearchParameters(link);
  if (!isDynamicCategory(categoryId) || facets.length > 0) return link;
  const isLimited =
    searchEngines.isBloomreachSearch && ConfigHelper.shouldAddBaseCatgoryToHandlingDynamicCategory();
  return `/c/${categoryId}${isLimited ? `?q=:relevance:${CATEGORY}:${category}` : ''}`;
}

/** A tile without a title in the shopper's language has that of its category. */
function optionOf(
  { title, position = 0, img = '', link = '', cid = link }: Tile,
  categories: readonly FilterOption[],
  category: string,
): FilterOption {
  const localTitle =
    title?.[ConfigHelper.getLanguage()] ||
    categories.find(({ key }) => key === cid)?.title ||
    toLocalText(title);
  return Object.assign(new FilterOption(cid, localTitle, 0), {
    displayOrder: position,
    url: linkWithin(category, link),
    picture: img,
  });
}

/** The filter of a category without subcategories. */
const noCategories = () =>
  new Filter(categoryFacetKey(), I18nService.t('discovery:categoriesSmall'), FilterType.Single, []);

/** The categories that a listing leads to: first the merchandisers' tiles in their order, then the others. */
export function mergeMerchandise(
  categories: Filter | undefined,
  category: string,
  merchandise?: MerchandisedCategory,
): Filter | undefined {
  if (!merchandise) return categories;
  if (!flagOf(merchandise.display)) return undefined;
  const { key, title, type, options } = categories ?? noCategories();
  const tiles = toList<Tile>(merchandise['visual-nav'])
    .filter(({ position = 0 }) => position > 0)
    .sort((one, other) => (one.position ?? 0) - (other.position ?? 0))
    .map((tile) => optionOf(tile, options, category));
  const isTile = ({ key }: FilterOption) => tiles.some((tile) => tile.key === key);
  return new Filter(key, title, type, [...tiles, ...options.filter((option) => !isTile(option))]);
}
