import { ConfigHelper } from '@/config/ConfigHelper';
import { ProductDetailService } from '@/features/product/services/ProductDetailService';
import type { AnyFilter } from '@/features/search/models/Filter';
import { facetsOf } from '@/features/search/services/facetChoices';
import type { ActiveFacet } from '@/models/FilterKeys';
import { isHybris } from '@/root';

/** Matching sizes of two systems, as the catalogue has them for a category. */
export interface SizeMapping {
  facetMappingDataList?: {
    /** The system of the matching sizes. */
    targetFacet?: string;
    facetMappingValueList?: { sourceFacetValue: string; targetFacetValueList?: string[] }[];
    targetFacetValueMap?: Partial<Record<string, string[]>>;
  }[];
}

export const loadSizeMapping: (categoryCode: string) => Promise<SizeMapping> =
  ProductDetailService.getSizeMapping;

function targetsOf(size: string, { facetMappingDataList = [] }: SizeMapping) {
  const isByMap = !isHybris && ConfigHelper.shouldUseNewSizeMappingAPI();
  for (const { targetFacet, facetMappingValueList = [], targetFacetValueMap = {} } of facetMappingDataList) {
    const targets = isByMap
      ? targetFacetValueMap[size]
      : facetMappingValueList.find(({ sourceFacetValue }) => String(sourceFacetValue) === size)
          ?.targetFacetValueList;
    if (targets?.length) return { targetFacet, targets };
  }
  return { targets: [] };
}

/** Sizes of other systems that match this one. */
export function findMatchingSizes(size: string, mapping: SizeMapping, sizes: AnyFilter): ActiveFacet[] {
  const { targetFacet, targets } = targetsOf(size, mapping);
  const isTarget = ({ key }: AnyFilter) => key.split('.')[0] === targetFacet;
  // Several systems may have a size of the same name.
  const systems = [...facetsOf(sizes)].sort((one, other) => Number(isTarget(other)) - Number(isTarget(one)));
  return targets.flatMap((value) => {
    const system = systems.find(({ options }) => options.some(({ key }) => String(key) === value));
    return system ? { key: system.key, value } : [];
  });
}
