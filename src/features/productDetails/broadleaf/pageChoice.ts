import { ConfigHelper } from '@/config/ConfigHelper';
import type {
  AllowedValue,
  CatalogueProduct,
  Choice,
  ProductOption,
  SizeReference,
} from '@/features/product/broadleaf/variants/CatalogueProduct';
import { getSizeDataForSelectedColor } from '@/features/product/broadleaf/variants/extendedSizes';
import {
  allowedValuesOf,
  attributeOf,
  choiceIn,
  getVariantDisplayOptions,
} from '@/features/product/broadleaf/variants/options';
import { parentStock, type StockMap, sizeStocks } from '@/features/product/broadleaf/variants/stockMap';
import {
  beginChoice,
  choose,
  type VariantChoice,
  valuesOffered,
} from '@/features/product/broadleaf/variants/variantChoice';

/** Shared links leave out the blanks of a value, and names are not always written alike. */
const plain = (text: string): string => text.replace(/\s/g, '').toLowerCase();

const named = (option: ProductOption, texts: readonly string[]): AllowedValue | undefined =>
  allowedValuesOf(option).find(({ value, label }) =>
    texts.some((text) => [plain(value), plain(label)].includes(plain(text))),
  );

interface Wanted {
  /** The pressed tile's: a colour's or an article's. */
  id?: string;
  productOptions?: Partial<Record<string, string>>;
  urlProductOption?: string;
}

/** How the page opens: with what the opener named, else with the colour and size of the pressed article. */
export function openingChoice(
  product: CatalogueProduct,
  { id, productOptions = {}, urlProductOption = '' }: Wanted,
) {
  const [, ...linked] = urlProductOption.split('-');
  const start = beginChoice(product, id);
  return getVariantDisplayOptions(product).reduce((choice, option) => {
    const own = productOptions[attributeOf(option)];
    const value = named(option, own ? [own] : linked);
    return value ? pick(choice, option, value) : choice;
  }, start);
}

export const chosenOf = (
  { selectedVariantOptions }: VariantChoice,
  option: ProductOption,
): Choice | undefined =>
  selectedVariantOptions.map(choiceIn).find(([attribute]) => attribute === attributeOf(option))?.[1];

/** The option that depends on the colour: size, capacity, or the amount of a gift card. */
export const secondOption = ({ productData }: VariantChoice): ProductOption | undefined =>
  getVariantDisplayOptions(productData)[1];

/**
 * The choice with another value. With another colour the size stays, where that colour has it; else it is open, and
 * the shopper says which one it shall be. `wished` is the size last chosen.
 */
export function pick(
  choice: VariantChoice,
  option: ProductOption,
  value: AllowedValue,
  wished = secondOption(choice) && chosenOf(choice, secondOption(choice)!)?.value,
): VariantChoice {
  const isParent = option.id === choice.parentVariantOption?.id;
  if (!isParent) {
    // Only the value as it is offered knows its article.
    const offered = valuesOffered(choice, option).find((other) => other.value === value.value);
    return offered ? choose(choice, option, offered) : choice;
  }
  const next = choose(choice, option, value);
  const second = secondOption(next);
  if (!second || next === choice) return next;
  const offered = valuesOffered(next, second);
  const kept = wished ? offered.find((other) => other.value === wished) : offered[0];
  return kept ? choose(next, second, kept) : next;
}

const sizeIn = (choice: VariantChoice): string | undefined => {
  const option = secondOption(choice);
  return option && chosenOf(choice, option)?.value;
};

/** Further sizes that are products of their own. The page shows one of them already. */
export const sizeProductsOf = ({ selectedVariantOptions, productData }: VariantChoice): SizeReference[] =>
  ConfigHelper.isDropdownSizeSelectorEnabled()
    ? getSizeDataForSelectedColor(selectedVariantOptions, productData).sizeDataOfSelectedColor
    : [];

/** A choice under way. */
export interface Picked {
  choice: VariantChoice;
  /** The size last chosen, also while the chosen colour does not have it. */
  wished?: string;
}

export const begun = (choice: VariantChoice): Picked => ({ choice, wished: sizeIn(choice) });

export function pickNext({ choice, wished }: Picked, option: ProductOption, value: AllowedValue): Picked {
  const next = pick(choice, option, value, wished);
  return { choice: next, wished: sizeIn(next) ?? wished };
}

/** The size that the shopper wants and the chosen colour does not have. */
export const missingSizeOf = ({ choice, wished }: Picked): string | undefined =>
  sizeIn(choice) ? undefined : wished;

const stockOfValue = (
  choice: VariantChoice,
  option: ProductOption,
  value: Choice,
  stock: StockMap,
): number => {
  if (option.id === choice.parentVariantOption?.id) return parentStock(stock, value.value) ?? 0;
  const parent = choiceIn(choice.selectedVariantOptions[0])[1]?.value ?? '';
  const articles = sizeStocks(stock, parent, value.value);
  return (articles.find(({ sku }) => sku === value.sku) ?? articles[0])?.stock ?? 0;
};

/** False while the stock is not known. */
export const isSoldOut = (
  choice: VariantChoice,
  option: ProductOption,
  value: Choice,
  stock: StockMap | undefined,
): boolean => stock !== undefined && stockOfValue(choice, option, value, stock) <= 0;

/** What the page opened with may be sold out: then it shows the first size that is there. Never after a pick. */
export function withAvailableSize(choice: VariantChoice, stock: StockMap): VariantChoice {
  const option = secondOption(choice);
  const value = option && chosenOf(choice, option);
  if (!option || !value || !isSoldOut(choice, option, value, stock)) return choice;
  const there = valuesOffered(choice, option, stock).find(
    (other) => !isSoldOut(choice, option, other, stock),
  );
  return there ? choose(choice, option, there) : choice;
}
