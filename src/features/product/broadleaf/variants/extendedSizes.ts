/*
 * Looks up the first chosen value, in its numeric form, among the product's references to other
 * products. The result is empty when the size dropdown is switched off or when the first choice is
 * not a colour.
 */
import { ConfigHelper } from '@/config/ConfigHelper';
import { VariantAttribute } from '@/utils/constants/catalogue';
import type { SizeReference } from './CatalogueProduct';
import { selectionEntry } from './options';
import type { VariantChoice } from './variantChoice';

/** The chosen colour's products with other sizes, including the product itself. */
export function sizeProductsOf({ selectedVariantOptions, productData }: VariantChoice): SizeReference[] {
  const [attribute, colour] = selectionEntry(selectedVariantOptions[0]);
  if (!ConfigHelper.isDropdownSizeSelectorEnabled() || attribute !== VariantAttribute.Color) return [];
  return productData.referenceProductsDetails?.[Number(colour?.value)] ?? [];
}
