import { ProductType } from '@/utils/constants/catalogue';
import { BrowseRepository } from '../BrowseRepository';
import { sizeProductsOf } from './extendedSizes';
import { addItemRequestOf, beginChoice, type VariantChoice } from './variantChoice';

/** A product with its first choice; nothing when there is no such product. */
export async function loadChoice(sku: string): Promise<VariantChoice | undefined> {
  const [product] = await BrowseRepository.getProductBySku(sku);
  return product && beginChoice(product, sku);
}

/** True when there is nothing to choose. */
export function needsNoChoice(choice: VariantChoice): boolean {
  const { productType, variants = [] } = choice.productData;
  const isOnlyArticle = variants.length < 2 && sizeProductsOf(choice).length === 0;
  return productType === ProductType.STANDARD || (isOnlyArticle && addItemRequestOf(choice) !== undefined);
}
