import { ConfigHelper } from '@/config/ConfigHelper';
import { IVariants } from '@/utils/AppConstants';
import type {
  CatalogueProduct,
  Choice,
  ProductOption,
  SelectionList,
  SizeReference,
  VariantRecord,
} from './CatalogueProduct';
import { type AddItemRequest, getAddItemRequest } from './cartVariant';
import { getDefaultVariantSelections, getVariantSelectionWithSize } from './defaultSelection';
import { getSizeDataForSelectedColor } from './extendedSizes';
import {
  attributeOf,
  choiceIn,
  getDefaultParentVariantValue,
  getDependantVariantsForOption,
  getVariantDisplayOptions,
  isBeautyProductAvailable,
  isBundle,
} from './options';
import { getVariantBasedOnSelection, updateVariantChoiceForOption } from './selection';
import { getAllowedValuesForVariant } from './sizeChoices';
import { articleStock, parentStock, type StockMap, sizeStocks } from './stockMap';

/**
 * A product and what a shopper has chosen of it. Product page, quick add, basket and lists hold one each, hand it on
 * with every press, and ask it what to draw and what to put into the cart.
 */
export interface VariantChoice {
  productData: CatalogueProduct;
  selectedVariantOptions: SelectionList;
  parentVariantOption?: ProductOption;
  /** The variants of the chosen colour. */
  dependantVariants: VariantRecord[];
  productVariant?: VariantRecord;
}

function choiceOf(
  productData: CatalogueProduct,
  selectedVariantOptions: SelectionList,
  sku?: string,
): VariantChoice {
  const parentValue = getDefaultParentVariantValue(selectedVariantOptions);
  return {
    productData,
    selectedVariantOptions,
    parentVariantOption: getVariantDisplayOptions(productData)[0],
    dependantVariants: getDependantVariantsForOption(parentValue, productData),
    productVariant: getVariantBasedOnSelection(selectedVariantOptions, productData, sku),
  };
}

const chosenSku = (selections: SelectionList): string | undefined => choiceIn(selections[1])[1]?.sku;

/** How a product opens for the id of the pressed tile: a product's, a colour's or an article's. */
export function beginChoice(productData: CatalogueProduct, id?: string): VariantChoice {
  const selections = getVariantSelectionWithSize(getDefaultVariantSelections(productData, id), productData);
  return choiceOf(productData, selections, chosenSku(selections));
}

export function choose(choice: VariantChoice, option: ProductOption, value: Choice): VariantChoice {
  const selections = updateVariantChoiceForOption(attributeOf(option), value, choice.selectedVariantOptions);
  return choiceOf(choice.productData, selections, value.sku ?? chosenSku(selections));
}

/** What can be chosen of an option: of the size only what the chosen colour has. */
export function valuesOffered(choice: VariantChoice, option: ProductOption, stock?: StockMap): Choice[] {
  const { productData, dependantVariants, parentVariantOption, selectedVariantOptions } = choice;
  const parentValue = getDefaultParentVariantValue(selectedVariantOptions);
  const isParent = option.id === parentVariantOption?.id;
  const sizes = stock?.[parentValue];
  const articles = typeof sizes === 'object' ? Object.values(sizes).flatMap((entries) => entries ?? []) : [];
  return getAllowedValuesForVariant(
    option,
    isParent ? '' : parentValue,
    dependantVariants,
    productData,
    parentVariantOption !== undefined && attributeOf(parentVariantOption) === IVariants.Theme,
    stock && [Object.fromEntries(articles.map((article) => [article.sku, article.stock > 0]))],
  );
}

/** How many are left of what is chosen, of all its sizes while none is chosen; undefined until the stock is known. */
export function stockOf(
  { productData, selectedVariantOptions }: VariantChoice,
  stock?: StockMap,
): number | undefined {
  if (!stock) return undefined;
  const isWhole = selectedVariantOptions.length === 0 || isBundle(productData);
  if (isWhole) return articleStock(stock, productData.sku ?? '') ?? 0;
  const parentValue = getDefaultParentVariantValue(selectedVariantOptions);
  const [, size] = choiceIn(selectedVariantOptions[1]);
  if (!size) return parentStock(stock, parentValue) ?? 0;
  const articles = sizeStocks(stock, parentValue, size.value);
  return articles.find(({ sku }) => sku === size.sku)?.stock ?? 0;
}

/** Whether the shopper still has to choose before this can go into the cart. */
export function isSizeMissing(
  { productData, selectedVariantOptions }: VariantChoice,
  sizeInDropdown?: SizeReference,
): boolean {
  if (isBeautyProductAvailable(productData) || ConfigHelper.isConceptVoltari()) return false;
  if ((productData.variants?.length ?? 0) < 2) return false;
  if (selectedVariantOptions.length < getVariantDisplayOptions(productData).length) return true;
  const { sizeDataOfSelectedColor } = getSizeDataForSelectedColor(selectedVariantOptions, productData);
  return (
    ConfigHelper.isDropdownSizeSelectorEnabled() && sizeDataOfSelectedColor.length > 0 && !sizeInDropdown
  );
}

/** What goes into the cart; nothing while a choice is missing. */
export const addItemRequestOf = ({
  productData,
  selectedVariantOptions,
}: VariantChoice): AddItemRequest | undefined => getAddItemRequest(productData, selectedVariantOptions);
