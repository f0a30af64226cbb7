/** A product suggested while the shopper types. */
export interface SuggestionProduct {
  id: string;
  name: string;
  displayName: string;
  thumbnail: string;
  concept: string;
  allCategories: string[];
  manufacturer: string;
  queryId: string;
  /** The product that all colours belong to. */
  productId: string;
  /** 0 in the Hybris root, whose suggestions show no price. */
  price: number;
  wasPrice: number;
  // Known in the Broadleaf root only.
  productOption?: Record<string, unknown>;
  sku?: string;
}
