/*
 * Gathers helpers for colours, images, sizes and promotion links that work on values already
 * loaded. They keep no state; image sizes and the language are read from the configuration at each
 * call. The size helpers build on each other: the size filter is found first, then a chosen size
 * is looked up in it, and choices not found there are dropped.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import type { ActiveFacet } from '@/models/FilterKeys';
import { searchAddress } from '@/navigation/links/searchCriteria';
import { ImageParams } from '@/utils/constants/catalogue';
import type { AnyFilter, Filter } from '../models/Filter';
import { getColorCode } from './colourSwatches';
import { isSizeFacet } from './facetRules';
import { IAlgoliaImageType } from './imageTypes';
import { getViewItemListParamsForGA4Tracking } from './listFacts';

type Dimension = keyof ReturnType<typeof ConfigHelper.getAlgoliaConfig>['imageDimensions'];

/**
 * Partial, because a kind may have no entry; getAlgoliaImageUrl then leaves the size empty.
 */
const DIMENSIONS: Partial<Record<IAlgoliaImageType, Dimension>> = {
  [IAlgoliaImageType.imageSquare]: 'imageSquare',
  [IAlgoliaImageType.imageLandscape]: 'imageLandscape',
  [IAlgoliaImageType.imagePortrait]: 'imagePortrait',
  [IAlgoliaImageType.imagePortraitAlternative]: 'imagePortraitAlternative',
  [IAlgoliaImageType.productRails]: 'productRails',
  [IAlgoliaImageType.searchtTopProducts]: 'searchtTopProducts',
};

const getSizeFilter = (filters: readonly AnyFilter[]): AnyFilter | undefined =>
  filters.find(({ key }) => isSizeFacet(key));

function isValidFacet(value: unknown, filters: readonly AnyFilter[]): boolean {
  // Each size system is a filter among the options of the size filter.
  const systems = (getSizeFilter(filters)?.options ?? []) as readonly Partial<Filter>[];
  // Compares as text, so a chosen 42 matches the key "42". Without a size filter, or with options
  // that hold no further options, no size is valid.
  return systems.some(({ options }) => options?.some(({ key }) => key === String(value)));
}

/** What search results, tiles and listings share. */
export const SearchUtils = {
  getColorCode,
  /** A colour of several words has no swatch. */
  shouldShowColorImage: (name: unknown): boolean =>
    typeof name === 'string' && !name.includes(' ') && getColorCode(name) !== '',
  // One non-empty text is enough, whether image or colour.
  shouldShowShadeImage: ({
    shadeImage,
    shadeColor,
  }: {
    shadeImage?: unknown;
    shadeColor?: unknown;
  }): boolean => [shadeImage, shadeColor].some((value) => typeof value === 'string' && value !== ''),

  // The parameter is appended with "?", so the address must not have a query yet. No address gives
  // an empty text instead of a lone parameter.
  getAlgoliaImageUrl(address: string | undefined, kind: IAlgoliaImageType): string {
    if (!address) return '';
    const dimension = DIMENSIONS[kind];
    const size = dimension ? ConfigHelper.getAlgoliaConfig().imageDimensions[dimension] : '';
    return `${address}?${ImageParams.imageSizeSuffixVoltari}${size ?? ''}`;
  },

  getSizeFilter,
  isValidFacet,
  /** Drops chosen sizes that the new results no longer have. */
  getActiveSizeFacetFromAlgolia: (
    filters: readonly AnyFilter[],
    active: readonly ActiveFacet[],
  ): ActiveFacet[] =>
    active.filter(({ key, value }) => !key.includes('size') || isValidFacet(value, filters)),

  searchPromotionUrl: (name = ''): string =>
    searchAddress(`allPromotions.${ConfigHelper.getLanguage()}`, name),
  getViewItemListParamsForGA4Tracking,
};
