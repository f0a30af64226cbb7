import { CommonService } from '@/api/CommonService';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { AnyFilter } from '@/features/search/models/Filter';
import { facetsOf } from '@/features/search/services/facetChoices';
import type { ActiveFacet } from '@/models/FilterKeys';
import { isHybris } from '@/root';

/** Matching sizes of two systems, as the catalogue has them for a category. */
export interface SizeMapping {
  facetMappingDataList?: {
    facetMappingValueList?: { sourceFacetValue: string; targetFacetValueList?: string[] }[];
    targetFacetValueMap?: Partial<Record<string, string[]>>;
  }[];
}

export const loadSizeMapping = (categoryCode: string): Promise<SizeMapping> =>
  ProductDetailService.getSizeMapping({
    pathParams: { ...CommonService.getBasePathParams(), categoryCode },
    params: { fields: 'FULL' },
  });

function targetsOf(size: string, { facetMappingDataList = [] }: SizeMapping): string[] {
  const isByMap = !isHybris && ConfigHelper.shouldUseNewSizeMappingAPI();
  for (const { facetMappingValueList = [], targetFacetValueMap = {} } of facetMappingDataList) {
    const targets = isByMap
      ? targetFacetValueMap[size]
      : facetMappingValueList.find(({ sourceFacetValue }) => String(sourceFacetValue) === size)
          ?.targetFacetValueList;
    if (targets?.length) return targets;
  }
  return [];
}

/** Sizes of other systems that match this one. */
export const findMatchingSizes = (size: string, mapping: SizeMapping, sizes: AnyFilter): ActiveFacet[] =>
  targetsOf(size, mapping).flatMap((value) => {
    const system = facetsOf(sizes).find(({ options }) => options.some(({ key }) => String(key) === value));
    return system ? { key: system.key, value } : [];
  });
