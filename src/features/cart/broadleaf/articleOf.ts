import { addItemRequestOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import type { AddItemRequest } from './BLCartRepository';

/** Where it was pressed. */
export interface AddPlace {
  page?: string;
  pageSource?: string;
  category?: string;
  searchTerm?: string;
  isFromRecommendation?: boolean;
  /** For customer data: "PLP", "PDP", "Cart" or "MyList". */
  source?: string;
}

/** What goes into the basket, and what reports tell of it. */
export interface Article extends AddItemRequest {
  report?: AddPlace & { choice: VariantChoice; selectedVariantData?: object };
}

interface Terms extends AddPlace {
  quantity?: number;
  /** From where a large item is brought. */
  warehouseCode?: string;
}

/** The article that is chosen; nothing while a part of the choice is open: one never gets what was not chosen. */
export function articleOf(choice: VariantChoice, terms: Terms = {}): Article | undefined {
  const request = addItemRequestOf(choice);
  if (!request) return undefined;
  const { selectedVariantData, ...item } = request;
  const { quantity = 1, warehouseCode, ...place } = terms;
  return {
    ...item,
    quantity,
    ...(warehouseCode && { itemInternalAttributes: { warehouseCode } }),
    report: { choice, selectedVariantData, ...place },
  };
}
