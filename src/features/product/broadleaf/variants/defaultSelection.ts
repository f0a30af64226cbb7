import { ConfigHelper } from '@/config/ConfigHelper';
import { IVariants } from '@/utils/AppConstants';
import type {
  AllowedValue,
  CatalogueProduct,
  Choice,
  ProductOption,
  Selection,
  SelectionList,
  VariantRecord,
} from './CatalogueProduct';
import {
  allowedValuesOf,
  attributeOf,
  choiceIn,
  getDefaultParentVariantValue,
  getDependantVariantsForOption,
  getVariantDisplayOptions,
  variantValue,
} from './options';
import { getAllowedValuesForVariant } from './sizeChoices';

const byPrice = (one: VariantRecord, other: VariantRecord): number =>
  one.priceInfo && other.priceInfo
    ? (one.priceInfo.price?.amount ?? 0) - (other.priceInfo.price?.amount ?? 0)
    : 0;

/** The value with which a product opens. The id is that of the pressed tile: a product's, a colour's or an article's. */
export function getDefaultVariantChoice(
  option: ProductOption,
  id?: string,
  isFirstForced = false,
  variants: readonly VariantRecord[] = [],
): AllowedValue | undefined {
  const allowed = allowedValuesOf(option);
  if (isFirstForced || !id) return allowed[0];
  const wanted = id.toLowerCase();
  const named = allowed.find(({ value }) => value.toLowerCase().includes(wanted));
  if (named) return ConfigHelper.isConceptVoltari() ? allowed[0] : named;

  const attribute = attributeOf(option);
  const withValue = (value?: string) => allowed.find((choice) => choice.value === value);
  const article = variants.find(({ sku }) => sku === id);
  if (article) return withValue(variantValue(article, attribute)) ?? allowed[0];
  if (option.attributeChoice?.type !== IVariants.SIZE) return allowed[0];
  const [cheapest] = variants
    .filter((variant) => variantValue(variant, IVariants.Color)?.toLowerCase().includes(wanted))
    .sort(byPrice);
  return cheapest ? withValue(variantValue(cheapest, attribute)) : allowed[0];
}

export function createDefaultChoice(
  option: ProductOption,
  id?: string,
  variants: readonly VariantRecord[] = [],
  isFirstForced = false,
): Selection | undefined {
  const choice = getDefaultVariantChoice(option, id, isFirstForced, variants);
  return choice && { [attributeOf(option)]: choice };
}

export function getDefaultVariantSelections(
  product: CatalogueProduct,
  id?: string,
  isFirstOptionOnly = false,
): SelectionList {
  const options = getVariantDisplayOptions(product);
  const shown = isFirstOptionOnly ? options.slice(0, 1) : options;
  return shown
    .map((option) => createDefaultChoice(option, id, product.variants, isFirstOptionOnly))
    .filter((selection) => selection !== undefined);
}

/** The choice with a size that its colour really has, and with that size's article. */
export function getVariantSelectionWithSize(
  selections: SelectionList,
  product: CatalogueProduct,
): SelectionList {
  const [parent, second] = selections;
  const [, option] = getVariantDisplayOptions(product);
  if (!parent || !option) return selections;
  const parentValue = getDefaultParentVariantValue(selections);
  const isAmount = choiceIn(parent)[0] === IVariants.Theme;
  const offered: Choice[] = getAllowedValuesForVariant(
    option,
    parentValue,
    getDependantVariantsForOption(parentValue, product),
    product,
    isAmount,
  );
  const chosen = choiceIn(second)[1]?.value;
  const size = offered.find(({ value }) => value === chosen) ?? offered[0];
  return size ? [parent, { [attributeOf(option)]: size }, ...selections.slice(2)] : [parent];
}
