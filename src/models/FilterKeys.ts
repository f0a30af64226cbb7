/** Attributes of the search index that filter a listing, and two choices that are no attributes. */
export const FilterKeys = {
  Size: 'size',
  SizeYear: 'sizeYear',
  SizeMonth: 'sizeMonth',
  SizeNumeric: 'sizeNumeric',
  SizeRank: 'sizeRank',
  Color: 'color',
  Discount: 'percentageDiscount',
  Price: 'price',
  CategoryFacet: 'categoryFacetValue',
  CategoryFacetEn: 'categoryFacetValue.en',
  CategoryFacetAr: 'categoryFacetValue.ar',
  AllCategories: 'allCategories',
  BadgeInVisible: 'badge.invisible',
  Age: 'age',
  brandEn: 'manufacturerName.en',
  brandAr: 'manufacturerName.ar',
  brOnlineDays: 'onlineDays',
  // Not attributes
  Sort: 'sort',
  newArrivals: 'newArrivals',
} as const;

/** Ways to combine the options of a facet. */
export const FilterType = {
  /** One option at most. Another one replaces it. */
  Single: 'single',
  /** Any number, each an alternative. */
  Multiple: 'multiple',
  /** One pair of bounds. */
  Range: 'range',
} as const;

export type FilterType = (typeof FilterType)[keyof typeof FilterType];

/** A filter that the shopper has set. Ranges are written "10 to 50". */
export interface ActiveFacet {
  key: string;
  value: string;
}
