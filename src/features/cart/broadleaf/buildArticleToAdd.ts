import { type Cover, dependentItemOf } from '@/features/product/broadleaf/covers';
import { addItemRequestOf, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import type { AddItemRequest } from './BLCartRepository';

/** The place of the pressed button. */
export interface AddPlace {
  page?: string;
  pageSource?: string;
  category?: string;
  searchTerm?: string;
  isFromRecommendation?: boolean;
  /** Page for customer data: "PLP", "PDP", "Cart" or "MyList". */
  source?: string;
}

/** The article to add, with its facts for reports. */
export interface Article extends AddItemRequest {
  report?: AddPlace & { choice: VariantChoice; selectedVariantData?: object };
}

interface AddOptions extends AddPlace {
  quantity?: number;
  /** The warranty or care plan that comes with it. */
  cover?: Cover;
  /** The warehouse that sends a large item. */
  warehouseCode?: string;
}

/** The chosen article; nothing while the choice is incomplete. */
export function buildArticleToAdd(choice: VariantChoice, options: AddOptions = {}): Article | undefined {
  const request = addItemRequestOf(choice);
  if (!request) return undefined;
  const { selectedVariantData, ...item } = request;
  const { quantity = 1, cover, warehouseCode, ...place } = options;
  return {
    ...item,
    quantity,
    ...(cover && { dependentCartItems: [dependentItemOf(cover, quantity)] }),
    ...(warehouseCode && { itemInternalAttributes: { warehouseCode } }),
    report: { choice, selectedVariantData, ...place },
  };
}
