/** Matching sizes of the two systems, for a category's filters. */
const ALPHA_TO_EUROPEAN: Record<string, string[]> = {
  XS: ['34'],
  S: ['36'],
  M: ['38'],
  L: ['40', '42'],
  XL: ['44'],
  XXL: ['46'],
};

/**
 * Only category codes containing "clothing" get a mapping; others get an empty list. The same
 * table is given both as a list and as a map, so L leads to 40 and 42 in each.
 */
export const facetMapping = (category: string) => ({
  facetMappingDataList: /clothing/.test(category)
    ? [
        {
          targetFacet: 'sizeNumeric',
          facetMappingValueList: Object.entries(ALPHA_TO_EUROPEAN).map(
            ([sourceFacetValue, targetFacetValueList]) => ({ sourceFacetValue, targetFacetValueList }),
          ),
          targetFacetValueMap: ALPHA_TO_EUROPEAN,
        },
      ]
    : [],
});
