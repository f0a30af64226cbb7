import type {
  CatalogueProduct,
  Choice,
  ProductOption,
  Selection,
} from '@/features/product/broadleaf/variants/CatalogueProduct';
import { findValueByName } from '@/features/product/broadleaf/variants/defaultSelection';
import {
  attributeOf,
  findChoice,
  isColourOrDesign,
  isSizeOption,
  variantOptionsOf,
} from '@/features/product/broadleaf/variants/options';
import type { StockMap } from '@/features/product/broadleaf/variants/stockMap';
import {
  choiceWith,
  choose,
  stockOf,
  type VariantChoice,
  valuesOffered,
} from '@/features/product/broadleaf/variants/variantChoice';
import { isolateText } from '@/i18n/isolateText';
import { wordList } from '@/i18n/wordList';
import { priceText } from '@/utils/priceText';
import type { ProductParams } from '../ProductParams';

/** The current choice. */
export interface PageChoice {
  choice: VariantChoice;
  /** The last wanted value of each option, even if the chosen colour doesn't have it. */
  wantedValues: Selection;
  /** The shopper chose this article, so data that loads later doesn't change it. */
  isPicked: boolean;
}

const selectionOf = ({ selectedVariantOptions }: VariantChoice): Selection =>
  Object.assign({}, ...selectedVariantOptions);

function findChosenValue(
  { productData, selectedVariantOptions }: VariantChoice,
  isWanted: (option: ProductOption) => boolean,
): Choice | undefined {
  const option = variantOptionsOf(productData).find(isWanted);
  return option && findChoice(selectedVariantOptions, option);
}

/** The chosen colour, or the design of a gift card. Some products have neither. */
export const findChosenColour = (choice: VariantChoice) => findChosenValue(choice, isColourOrDesign);

export const findChosenSize = (choice: VariantChoice) => findChosenValue(choice, isSizeOption);

export const createPageChoice = (choice: VariantChoice, isPicked = false): PageChoice => ({
  choice,
  wantedValues: selectionOf(choice),
  isPicked,
});

interface OpeningRequest extends Pick<ProductParams, 'isSizeChosen' | 'productOptions' | 'urlProductOption'> {
  /** The id of the pressed tile: a colour's or an article's. */
  id?: string;
}

/** Parts of "black-256-GB", alone and joined with their neighbours, because a value may contain a dash. */
function possibleNames(urlProductOption: string): string[] {
  const [, ...parts] = urlProductOption.split('-');
  return parts.flatMap((_, from) =>
    parts.slice(from).map((__, more) => parts.slice(from, from + more + 1).join('')),
  );
}

/** The page's first choice: the values in the link, else colour and size of the pressed article. */
export function openingChoice(
  product: CatalogueProduct,
  { id, isSizeChosen = false, productOptions = {}, urlProductOption = '' }: OpeningRequest,
): PageChoice {
  const namesInLink = possibleNames(urlProductOption);
  const namedValues = variantOptionsOf(product).flatMap((option) => {
    const value = findValueByName(option, [productOptions[attributeOf(option)] || namesInLink].flat());
    return value ? [{ option, value }] : [];
  });
  const linkedValues: Selection = Object.fromEntries(
    namedValues.map(({ option, value }) => [attributeOf(option), value]),
  );
  const choice = choiceWith(product, linkedValues, { id });
  return {
    choice,
    wantedValues: { ...selectionOf(choice), ...linkedValues },
    isPicked: isSizeChosen || namedValues.some(({ option }) => !isColourOrDesign(option)),
  };
}

/** Picks another value. Choices of other options stay where they exist together with it. */
export function pickValue(
  { choice: { productData }, wantedValues }: PageChoice,
  option: ProductOption,
  value: Choice,
  stock?: StockMap,
): PageChoice {
  const next = { ...wantedValues, [attributeOf(option)]: value };
  return { choice: choiceWith(productData, next, { stock }), wantedValues: next, isPicked: true };
}

/** The wanted value that doesn't exist together with the other choices. */
export const missingValueOf = (
  { choice, wantedValues }: PageChoice,
  option: ProductOption,
): Choice | undefined =>
  findChoice(choice.selectedVariantOptions, option) ? undefined : wantedValues[attributeOf(option)];

/** The catalogue writes the amount of a gift card as "KWD 4.5". */
export const labelOf = (option: ProductOption, { label }: Choice): string =>
  attributeOf(option) === 'Amount' ? priceText(label) : label;

/** Choices besides the colour, in words: "Size 36". */
export const sizeText = ({ productData, selectedVariantOptions }: VariantChoice): string =>
  wordList(
    variantOptionsOf(productData)
      .filter((option) => !isColourOrDesign(option))
      .map((option) => {
        const value = findChoice(selectedVariantOptions, option);
        return value && `${option.label || attributeOf(option)} ${isolateText(labelOf(option, value))}`;
      }),
  );

/** The choice's labels with another size, for choosing the same colour in another product. */
export const labelsWithSize = ({ productData, selectedVariantOptions }: VariantChoice, size?: string) =>
  Object.fromEntries(
    variantOptionsOf(productData).map((option) => [
      attributeOf(option),
      isSizeOption(option) ? size : findChoice(selectedVariantOptions, option)?.label,
    ]),
  );

/** The choice, or the closest available one in the same colour. */
function findAvailable(choice: VariantChoice, stock: StockMap): VariantChoice {
  const isInStock = (other: VariantChoice) => (stockOf(other, stock) ?? 0) > 0;
  const search = (from: VariantChoice, [option, ...others]: ProductOption[]): VariantChoice | undefined => {
    if (!option) return isInStock(from) ? from : undefined;
    const chosenValue = findChoice(choice.selectedVariantOptions, option)?.value;
    const offeredValues = valuesOffered(from, option, stock);
    const same = offeredValues.filter(({ value }) => value === chosenValue);
    const different = isColourOrDesign(option) ? [] : offeredValues.filter((value) => !same.includes(value));
    for (const value of [...same, ...different]) {
      const availableChoice = search(choose(from, option, value), others);
      if (availableChoice) return availableChoice;
    }
    return undefined;
  };
  if (isInStock(choice)) return choice;
  const options = variantOptionsOf(choice.productData);
  return search({ ...choice, selectedVariantOptions: [] }, options) ?? choice;
}

/** The choice after the stock has loaded. A sold-out first choice is replaced; the shopper's own stays. */
export function applyStock(pageChoice: PageChoice, stock: StockMap): PageChoice {
  const choice = choiceWith(pageChoice.choice.productData, pageChoice.wantedValues, { stock });
  return pageChoice.isPicked ? { ...pageChoice, choice } : createPageChoice(findAvailable(choice, stock));
}
