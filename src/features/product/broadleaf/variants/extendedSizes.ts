import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { NavigationService } from '@/navigation/NavigationService';
import { IVariants } from '@/utils/AppConstants';
import {
  BLProductAPIConstantType,
  type CatalogueProduct,
  type SelectionList,
  type SizeReference,
} from './CatalogueProduct';
import { choiceIn, getOptionValuesOfProduct, getOptionValuesPosition } from './options';
import { extractTargetProductSkuCodes, type ReferencedSku } from './skus';

/** Sizes beyond the usual range, which are products of their own. */

/** The further sizes of the chosen colour. */
export function getSizeDataForSelectedColor(selections: SelectionList, product: CatalogueProduct) {
  const [attribute, colour] = choiceIn(selections[0]);
  const isColour = attribute.toLowerCase() === IVariants.color;
  const selectedColorCode = (isColour && colour?.value) || '';
  const sizeDataOfSelectedColor: SizeReference[] =
    (selectedColorCode && product.referenceProductsDetails?.[Number(selectedColorCode)]) || [];
  return { selectedColorCode, sizeDataOfSelectedColor };
}

/** The base product, offered in the sizes of both. */
export function mergeSizesFromExtdToBaseProduct(
  base: CatalogueProduct,
  extended: CatalogueProduct,
): CatalogueProduct | undefined {
  const { options } = base;
  if (!options) return undefined;
  const place = getOptionValuesPosition(base, IVariants.size);
  const more = getOptionValuesOfProduct(extended);
  return {
    ...base,
    options: options.map((option, at) => {
      const { attributeChoice } = option;
      if (at !== place || !attributeChoice) return option;
      const allowedValues = [...(attributeChoice.allowedValues ?? []), ...more];
      return { ...option, attributeChoice: { ...attributeChoice, allowedValues } };
    }),
  };
}

export const isExtendedSizeProduct = (code: string, size = ''): boolean =>
  code.includes('EXTD') || ConfigHelper.getExtendedSizes().includes(size.toUpperCase());

/** Opens the same article in the other range of sizes. */
export async function navigateToExtendedPDP(
  references: readonly ReferencedSku[] | undefined,
  kind: string,
  isReplacing = false,
  route = '',
): Promise<void> {
  const [skuId] = extractTargetProductSkuCodes(references, kind);
  if (!skuId) {
    AlertHelper.error({ title: I18nService.t('discovery:regularExtendedProductNotFound') });
    return;
  }
  NavigationService.navigationToScreenByStackAction(isReplacing ? 'replace' : 'push', route, {
    skuId,
    isExtendedPDP: kind === BLProductAPIConstantType.plusSizeKey,
  });
}
