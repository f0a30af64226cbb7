export const SortOrder = {
  BestSeller: 'best-seller',
  NewArrivals: 'new-arrivals',
  Discount: 'discount',
  PriceLowToHigh: 'price-low-to-high',
  PriceHighToLow: 'price-high-to-low',
  Relevance: 'relevance',
} as const;

export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder];

export const SortOrderDisplayNames: Record<string, string> = {
  [SortOrder.BestSeller]: 'Best Seller',
  [SortOrder.NewArrivals]: 'New Arrivals',
  [SortOrder.Discount]: 'Discount',
  [SortOrder.PriceLowToHigh]: 'Price: Low to High',
  [SortOrder.PriceHighToLow]: 'Price: High to Low',
  [SortOrder.Relevance]: 'Relevance',
};

export const SortOrderDisplayNamesAr: Record<string, string> = {
  [SortOrder.BestSeller]: 'الأكثر مبيعًا',
  [SortOrder.NewArrivals]: 'الأحدث',
  [SortOrder.Discount]: 'التنزيلات',
  [SortOrder.PriceLowToHigh]: 'السعر - من الأقل إلى الأعلى',
  [SortOrder.PriceHighToLow]: 'السعر من الأعلى إلى الأقل',
  [SortOrder.Relevance]: 'مدى الصلة',
};
