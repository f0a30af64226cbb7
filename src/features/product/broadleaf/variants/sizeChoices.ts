import { ConfigHelper } from '@/config/ConfigHelper';
import { IVariants } from '@/utils/AppConstants';
import type { CatalogueProduct, Choice, ProductOption, VariantRecord } from './CatalogueProduct';
import {
  allowedValuesOf,
  attributeOf,
  extractUniqueSizeVariants,
  getVariantDisplayOptions,
  variantValue,
} from './options';

/** Articles, and whether each is there. */
type StockList = readonly Partial<Record<string, unknown>>[];

const AMOUNT = 'Amount';
/** Plus sizes are articles of their own, and are offered beside every colour. */
const EXTENDED = 'EXTD';

/** The better of two articles in one size: the one in stock, else the newer one. */
function betterOf(kept: Choice, other: Choice, stock?: StockList): Choice {
  if (!stock) return kept;
  const isOtherNewer = Number(other.sku) > Number(kept.sku);
  const [older, newer] = isOtherNewer ? [kept, other] : [other, kept];
  return stock.some((skus) => older.sku && skus[older.sku]) ? older : newer;
}

/** One choice for each size. Whole numbers come first in rising order, as keys of a record do. */
function withoutDuplicates(choices: readonly Choice[], stock?: StockList): Choice[] {
  const bySize: Record<string, Choice> = {};
  for (const choice of choices) {
    const { value } = choice;
    if (value) bySize[value] = value in bySize ? betterOf(bySize[value], choice, stock) : choice;
  }
  return Object.values(bySize);
}

/** The sizes offered for a colour, or in amount mode the amounts for a gift card's theme. */
export function getAllowedValuesForVariant(
  option: ProductOption | undefined,
  parentValue: string | undefined,
  dependantVariants: readonly VariantRecord[] | undefined,
  product: CatalogueProduct,
  isAmountMode = false,
  stock?: StockList,
): Choice[] {
  const allowed = allowedValuesOf(option);
  if (!option || allowed.length === 0 || !parentValue || !dependantVariants) return allowed;

  const [first] = getVariantDisplayOptions(product);
  const parent = first ? attributeOf(first) : IVariants.Color;
  const attribute = isAmountMode ? AMOUNT : attributeOf(option);
  const sizes = new Map(extractUniqueSizeVariants(option).map((size) => [size.value, size]));
  const isOffered = (variant: VariantRecord): boolean => {
    const value = variantValue(variant, parent);
    return value === parentValue || (!isAmountMode && Boolean(value?.includes(EXTENDED)));
  };
  const choices = dependantVariants.filter(isOffered).map((variant): Choice => {
    const { sku = '', sizeTitle, defaultPrice } = variant;
    const value = variantValue(variant, attribute) ?? '';
    const { label = value, displayOrder = 0 } = sizes.get(value) ?? {};
    return isAmountMode
      ? { label: `${defaultPrice?.currency ?? ''} ${defaultPrice?.amount ?? ''}`, value, sku, displayOrder }
      : { label, value, sku, displayOrder, titleExtra: sizeTitle };
  });
  choices.sort((one, other) => one.displayOrder - other.displayOrder);
  return ConfigHelper.handleSizeDuplicationEnabled() ? withoutDuplicates(choices, stock) : choices;
}
