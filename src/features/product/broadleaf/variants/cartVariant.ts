/*
 * Turns a shopper's choices into the variant and the line that the cart takes. `getAddItemRequest`
 * first settles products that need no choice, then leaves the rest to `cartVariantOf`, whose empty
 * sku means that nothing can be added yet.
 */
import { ProductType } from '@/utils/constants/catalogue';
import type { CatalogueProduct, SelectionList, VariantRecord } from './CatalogueProduct';
import { choiceIn, chosenLook, isBundle, isSoldByShade, variantOptionsOf } from './options';
import { findVariant } from './selection';

interface CartVariant {
  variantId: string;
  sku: string;
  selectedVariantData?: VariantRecord;
}

const USUAL_CHOICES = 2;

/** The chosen variant for the cart: nothing while the choice is incomplete, or when there is no such variant. */
export function cartVariantOf(
  variants: readonly VariantRecord[],
  selections: SelectionList,
  requiredChoices = USUAL_CHOICES,
  sku?: string,
  isForced = false,
): CartVariant {
  // The fallback also covers 0, so a product without countable options still needs two choices.
  // Forcing skips this count, but an empty selection finds nothing even then.
  const isComplete = isForced || selections.length >= (requiredChoices || USUAL_CHOICES);
  const variant = selections.length > 0 && isComplete ? findVariant(variants, selections, sku) : undefined;
  return variant
    ? { variantId: variant.id, sku: variant.sku ?? '', selectedVariantData: variant }
    : { variantId: '', sku: '' };
}

/** A line as the cart service takes it. */
export interface AddItemRequest {
  productId: string;
  sku: string;
  quantity: number;
  variantId?: string;
  selectedVariantData?: VariantRecord;
}

/** The request for adding; nothing while the shopper still has to choose. */
export function getAddItemRequest(
  product: CatalogueProduct,
  selections: SelectionList,
): AddItemRequest | undefined {
  const { id: productId, sku, skuList = [], variants = [], productType } = product;
  const request = { productId, quantity: 1 };
  // These are sold under the product's own sku or, failing that, the first in its list, so
  // selections are ignored.
  if (productType === ProductType.STANDARD || isBundle(product) || variants.length === 0) {
    const article = sku || skuList[0];
    return article ? { ...request, sku: article } : undefined;
  }
  // A single variant leaves nothing to choose.
  if (variants.length === 1) {
    const [variant] = variants;
    return { ...request, variantId: variant.id, sku: variant.sku ?? '', selectedVariantData: variant };
  }

  const isBeauty = isSoldByShade(product);
  // With colour and size options, a colour alone is one choice of two and yields no request. The
  // size comes last in the list, and its sku helps to find the variant; products sold by shade use
  // the chosen look instead.
  const variant = cartVariantOf(
    variants,
    selections,
    variantOptionsOf(product).length,
    isBeauty ? chosenLook(selections) : choiceIn(selections.at(-1))[1]?.sku,
    isBeauty,
  );
  return variant.sku ? { ...request, ...variant } : undefined;
}
