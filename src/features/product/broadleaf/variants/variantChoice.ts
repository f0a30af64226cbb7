import { ProductType, VariantAttribute } from '@/utils/constants/catalogue';
import { mediaTag } from '../../mediaTags';
import type {
  CatalogueProduct,
  Choice,
  ProductOption,
  Selection,
  SelectionList,
  VariantRecord,
} from './CatalogueProduct';
import { getDefaultVariantChoice } from './defaultSelection';
import {
  allowedValuesOf,
  attributeOf,
  findChoice,
  isBundle,
  isSoldByShade,
  selectionEntry,
  variantOptionsOf,
  variantValue,
} from './options';
import { sizeChoicesOf } from './sizeChoices';
import { type StockMap, stockOfColour, variantStock } from './stockMap';

/** The variants that have every chosen value. */
const filterVariants = (
  variants: readonly VariantRecord[] = [],
  selections: SelectionList,
): VariantRecord[] =>
  variants.filter((variant) =>
    selections.every((selection) => {
      const [attribute, choice] = selectionEntry(selection);
      const value = variantValue(variant, attribute);
      // A product's only article may not name its values.
      return value === choice?.value || (value === undefined && variants.length === 1);
    }),
  );

/** The variant of that article, else the one with all chosen values. */
function findVariant(
  variants: readonly VariantRecord[] = [],
  selections: SelectionList,
  sku?: string,
): VariantRecord | undefined {
  const article = sku ? variants.find((variant) => variant.sku === sku) : undefined;
  if (article || (selections.length === 0 && variants.length > 1)) return article;
  return filterVariants(variants, selections)[0];
}

/**
 * A product with the shopper's choice. Product page, quick add, basket and lists each hold one, replace it with every
 * press, and read from it what to draw and to add.
 */
export interface VariantChoice {
  productData: CatalogueProduct;
  selectedVariantOptions: SelectionList;
  /** The variants with the first option's chosen value: a colour, or a size if there are only sizes. */
  variantsOfFirstOption: VariantRecord[];
  /** Missing while the choice is incomplete. */
  productVariant?: VariantRecord;
}

/** The chosen article, or the product while none is chosen. */
export const skuOfChoice = ({ productData, productVariant }: VariantChoice): string =>
  productVariant?.sku ?? productData.sku ?? '';

/** The tags of pictures that show the choice. */
export const mediaTagsOf = ({ selectedVariantOptions }: VariantChoice): string[] =>
  selectedVariantOptions.flatMap((selection) => {
    const [attribute, choice] = selectionEntry(selection);
    return choice ? mediaTag(attribute, choice.value) : [];
  });

/** A colour may lack an option that others have, such as sizes. Then it has a single article. */
function isComplete(product: CatalogueProduct, selections: SelectionList): boolean {
  const openOptions = variantOptionsOf(product).filter((option) => !findChoice(selections, option));
  const [variant, ...others] = filterVariants(product.variants, selections);
  return (
    openOptions.length === 0 ||
    (others.length === 0 &&
      openOptions.every((option) => !variant || !variantValue(variant, attributeOf(option))))
  );
}

function createChoice(productData: CatalogueProduct, selections: SelectionList): VariantChoice {
  const lastOption = variantOptionsOf(productData).at(-1);
  return {
    productData,
    selectedVariantOptions: selections,
    variantsOfFirstOption:
      selections.length > 0 ? filterVariants(productData.variants, selections.slice(0, 1)) : [],
    productVariant: isComplete(productData, selections)
      ? findVariant(productData.variants, selections, lastOption && findChoice(selections, lastOption)?.sku)
      : undefined,
  };
}

/** The choice with another value. Options after it are cleared: another colour has other sizes. */
export function choose(current: VariantChoice, option: ProductOption, value: Choice): VariantChoice {
  const { productData, selectedVariantOptions: selections } = current;
  const attribute = attributeOf(option);
  const at = selections.findIndex((selection) => attribute in selection);
  const isFollowed = at >= 0 && at < selections.length - 1;
  if (isFollowed && selections[at][attribute].value === value.value) return current;
  const earlierSelections = at < 0 ? selections : selections.slice(0, at);
  return createChoice(productData, [...earlierSelections, { [attribute]: value }]);
}

/** Values of an option that exist together with the choices before it. */
export function valuesOffered(
  { productData, selectedVariantOptions }: VariantChoice,
  option: ProductOption,
  stock?: StockMap,
): Choice[] {
  const options = variantOptionsOf(productData);
  const at = options.findIndex(({ id }) => id === option.id);
  if (at <= 0) return allowedValuesOf(option);
  const earlierChoices = options.slice(0, at).flatMap((earlier): Selection[] => {
    const value = findChoice(selectedVariantOptions, earlier);
    return value ? [{ [attributeOf(earlier)]: value }] : [];
  });
  const matchingVariants = filterVariants(productData.variants, earlierChoices);
  // Only the last choice determines an article.
  if (earlierChoices.length < options.length - 1) {
    const availableValues = new Set(
      matchingVariants.map((variant) => variantValue(variant, attributeOf(option))),
    );
    return allowedValuesOf(option).filter(({ value }) => availableValues.has(value));
  }
  return sizeChoicesOf(
    option,
    matchingVariants,
    attributeOf(options[0]) === VariantAttribute.Theme,
    stock &&
      ((sku) => matchingVariants.some((variant) => variant.sku === sku && variantStock(stock, variant) > 0)),
  );
}

interface Terms {
  /** Id of the pressed tile: a product, a colour or an article. */
  id?: string;
  stock?: StockMap;
}

/** The choice for these values. A value that doesn't exist together with the others is left out. */
export const choiceWith = (
  productData: CatalogueProduct,
  wantedValues: Selection,
  { id, stock }: Terms,
): VariantChoice =>
  variantOptionsOf(productData).reduce(
    (choice, option) => {
      const offeredValues = valuesOffered(choice, option, stock);
      const wantedValue: Choice | undefined = wantedValues[attributeOf(option)];
      const { value, sku } = wantedValue ?? getDefaultVariantChoice(option, id, productData.variants) ?? {};
      const matches = offeredValues.filter((other) => other.value === value);
      const nextValue =
        matches.find((other) => other.sku === sku) ??
        matches[0] ??
        (wantedValue ? undefined : offeredValues[0]);
      return nextValue ? choose(choice, option, nextValue) : choice;
    },
    createChoice(productData, []),
  );

/** The first choice when a product opens by the id of the pressed tile. */
export const beginChoice = (productData: CatalogueProduct, id?: string): VariantChoice =>
  choiceWith(productData, {}, { id });

/** Stock of the choice, of all sizes while none is chosen; undefined until it is known. */
export function stockOf(
  { productData, selectedVariantOptions, productVariant }: VariantChoice,
  stock?: StockMap,
): number | undefined {
  if (!stock) return undefined;
  const { variants = [], sku = '' } = productData;
  const matchingVariants = productVariant
    ? [productVariant]
    : filterVariants(variants, selectedVariantOptions);
  return (
    stock.articles[sku] ?? matchingVariants.reduce((sum, variant) => sum + variantStock(stock, variant), 0)
  );
}

/** True when a value is sold out. False while the stock is unknown. */
export function isSoldOut(
  choice: VariantChoice,
  option: ProductOption,
  value: Choice,
  stock: StockMap | undefined,
): boolean {
  if (!stock) return false;
  const [firstOption] = variantOptionsOf(choice.productData);
  const ofColour = option.id === firstOption?.id ? stockOfColour(stock, value.value) : undefined;
  return (ofColour ?? stockOf(choose(choice, option, value), stock) ?? 0) <= 0;
}

/** True when the shopper still has to choose before adding. */
export const isSizeMissing = ({ productData, selectedVariantOptions }: VariantChoice): boolean =>
  !isSoldByShade(productData) &&
  (productData.variants?.length ?? 0) > 1 &&
  !isComplete(productData, selectedVariantOptions);

/** A line as the cart service takes it. */
interface AddItemRequest {
  productId: string;
  sku: string;
  quantity: number;
  variantId?: string;
  selectedVariantData?: VariantRecord;
}

/** The request for adding; nothing while a choice is missing. */
export function addItemRequestOf(choice: VariantChoice): AddItemRequest | undefined {
  const { productData, selectedVariantOptions, productVariant } = choice;
  const { id: productId, skuList, sku = skuList?.[0], variants = [], productType } = productData;
  const request = { productId, quantity: 1 };
  if (productType === ProductType.STANDARD || isBundle(productData) || variants.length === 0) {
    return sku ? { ...request, sku } : undefined;
  }
  const variant = isSoldByShade(productData)
    ? findVariant(variants, selectedVariantOptions, selectionEntry(selectedVariantOptions[0])[1]?.value)
    : productVariant;
  return variant?.sku
    ? { ...request, variantId: variant.id, sku: variant.sku, selectedVariantData: variant }
    : undefined;
}
