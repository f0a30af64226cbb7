import { ConfigHelper } from '@/config/ConfigHelper';
import { IVariants } from '@/utils/constants/catalogue';
import type { CatalogueProduct, SelectionList, SizeReference } from './CatalogueProduct';
import { choiceIn } from './options';

/** The chosen colour's sizes beyond the usual range, which are separate products. */
export function getSizeDataForSelectedColor(selections: SelectionList, product: CatalogueProduct) {
  const [attribute, colour] = choiceIn(selections[0]);
  const selectedColorCode = (attribute === IVariants.Color && colour?.value) || '';
  const sizeDataOfSelectedColor: SizeReference[] =
    (selectedColorCode && product.referenceProductsDetails?.[Number(selectedColorCode)]) || [];
  return { selectedColorCode, sizeDataOfSelectedColor };
}

interface Chosen {
  productData: CatalogueProduct;
  selectedVariantOptions: SelectionList;
}

/** Products with other sizes, including the product itself. */
export const sizeProductsOf = ({ selectedVariantOptions, productData }: Chosen): SizeReference[] =>
  ConfigHelper.isDropdownSizeSelectorEnabled()
    ? getSizeDataForSelectedColor(selectedVariantOptions, productData).sizeDataOfSelectedColor
    : [];
