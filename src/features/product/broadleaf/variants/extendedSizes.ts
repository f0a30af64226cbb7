import { ConfigHelper } from '@/config/ConfigHelper';
import { VariantAttribute } from '@/utils/constants/catalogue';
import type { CatalogueProduct, SelectionList, SizeReference } from './CatalogueProduct';
import { selectionEntry } from './options';

interface ProductChoice {
  productData: CatalogueProduct;
  selectedVariantOptions: SelectionList;
}

/** The chosen colour's products with other sizes, including the product itself. */
export function sizeProductsOf({ selectedVariantOptions, productData }: ProductChoice): SizeReference[] {
  const [attribute, colour] = selectionEntry(selectedVariantOptions[0]);
  if (!ConfigHelper.isDropdownSizeSelectorEnabled() || attribute !== VariantAttribute.Color) return [];
  return productData.referenceProductsDetails?.[Number(colour?.value)] ?? [];
}
