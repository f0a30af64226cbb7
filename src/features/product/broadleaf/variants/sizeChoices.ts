import { ConfigHelper } from '@/config/ConfigHelper';
import type { Choice, ProductOption, VariantRecord } from './CatalogueProduct';
import { allowedValuesOf, attributeOf, variantValue } from './options';

type IsInStock = (sku?: string) => boolean;

const AMOUNT = 'Amount';

/** The better of two articles in one size: the one in stock, else the newer one. */
function pickBetter(current: Choice, other: Choice, isInStock?: IsInStock): Choice {
  if (!isInStock) return current;
  const isOtherNewer = Number(other.sku) > Number(current.sku);
  const [older, newer] = isOtherNewer ? [current, other] : [other, current];
  return isInStock(older.sku) ? older : newer;
}

/** One choice for each size. Whole numbers come first in rising order, as keys of a record do. */
function removeDuplicates(choices: readonly Choice[], isInStock?: IsInStock): Choice[] {
  const bySize: Record<string, Choice> = {};
  for (const choice of choices) {
    const { value } = choice;
    if (value) bySize[value] = value in bySize ? pickBetter(bySize[value], choice, isInStock) : choice;
  }
  return Object.values(bySize);
}

/** The sizes of these variants, or in amount mode the amounts of a gift card. */
export function sizeChoicesOf(
  option: ProductOption,
  variants: readonly VariantRecord[],
  isAmountMode: boolean,
  isInStock?: IsInStock,
): Choice[] {
  const attribute = isAmountMode ? AMOUNT : attributeOf(option);
  const sizes = allowedValuesOf(option);
  const choices = variants.flatMap((variant): Choice[] => {
    const { sku = '', priceInfo, defaultPrice: worth = priceInfo?.price } = variant;
    const value = variantValue(variant, attribute);
    if (value === undefined) return [];
    const { label = value, displayOrder = 0 } = sizes.find((size) => size.value === value) ?? {};
    const amount = isAmountMode && worth && `${worth.currency} ${worth.amount}`;
    return [{ label: amount || label, value, sku, displayOrder }];
  });
  choices.sort((one, other) => one.displayOrder - other.displayOrder);
  return ConfigHelper.handleSizeDuplicationEnabled() ? removeDuplicates(choices, isInStock) : choices;
}
