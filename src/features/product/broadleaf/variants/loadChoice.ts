import { ProductType } from '@/utils/AppConstants';
import { BrowseRepository } from '../BrowseRepository';
import { valueNamed } from './defaultSelection';
import { sizeProductsOf } from './extendedSizes';
import { attributeOf, getVariantDisplayOptions, isSizeOption } from './options';
import { choiceWith, type VariantChoice } from './variantChoice';

/** A product with its first choice, in the given size if possible; nothing when there is no such product. */
export async function loadChoice(
  sku: string,
  id: string = sku,
  size = '',
): Promise<VariantChoice | undefined> {
  const [product] = await BrowseRepository.getProductBySku(sku);
  if (!product) return undefined;
  const option = getVariantDisplayOptions(product).find(isSizeOption);
  const wanted = option && valueNamed(option, [size]);
  return choiceWith(product, wanted ? { [attributeOf(option)]: wanted } : {}, { id });
}

/** True when there is nothing to choose. */
export function isReady(choice: VariantChoice): boolean {
  const { productType, variants = [] } = choice.productData;
  return productType === ProductType.STANDARD || (variants.length < 2 && sizeProductsOf(choice).length === 0);
}
