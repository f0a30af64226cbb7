/** Attributes of the search index by which a listing is refined, and a few choices that are none. */
export const FilterKeys = {
  Size: 'size',
  SizeSystem: 'sizeSystem',
  SizeYear: 'sizeYear',
  SizeMonth: 'sizeMonth',
  SizeAll: 'sizeAll',
  SizeType: 'sizeType',
  SizeNumeric: 'sizeNumeric',
  SizeRank: 'sizeRank',
  sizeAll: 'size_all',
  Color: 'color',
  Color_BLR: 'colors',
  ColorAr: 'color.ar',
  ColorEn: 'color.en',
  Discount: 'percentageDiscount',
  Price: 'price',
  SalePrice: 'sale_price',
  CategoryBLR: 'categoryName',
  CategoryFacet: 'categoryFacetValue',
  CategoryFacetEn: 'categoryFacetValue.en',
  CategoryFacetAr: 'categoryFacetValue.ar',
  AllCategories: 'allCategories',
  BrowseEn: 'badge.title.en',
  BrowseAr: 'badge.title.ar',
  PromotionsEn: 'allPromotions.en',
  PromotionsAr: 'allPromotions.ar',
  BadgeInVisible: 'badge.invisible',
  Age: 'age',
  AgeEn: 'age.en',
  AgeAr: 'age.ar',
  AgeGroupAr: 'ageGroup.ar',
  AgeGroupEn: 'ageGroup.en',
  brandEn: 'manufacturerName.en',
  brandAr: 'manufacturerName.ar',
  brOnlineDays: 'onlineDays',
  // Not attributes
  Sort: 'sort',
  Relevance: 'relevance',
  newArrivals: 'newArrivals',
  Refine: 'Refine',
  Filter: 'Filter',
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
