import type {
  CatalogueProduct,
  Choice,
  ProductOption,
  Selection,
} from '@/features/product/broadleaf/variants/CatalogueProduct';
import { valueNamed } from '@/features/product/broadleaf/variants/defaultSelection';
import {
  attributeOf,
  chosenOf,
  isLookOption,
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

/** The current choice. */
export interface Picked {
  choice: VariantChoice;
  /** The last wanted value of each option, even if the chosen colour doesn't have it. */
  wished: Selection;
  /** The shopper chose this article, so data that loads later doesn't change it. */
  isPicked: boolean;
}

const wishesOf = ({ selectedVariantOptions }: VariantChoice): Selection =>
  Object.assign({}, ...selectedVariantOptions);

const chosenAs =
  (isMeant: (option: ProductOption) => boolean) =>
  ({ productData, selectedVariantOptions }: VariantChoice): Choice | undefined => {
    const option = variantOptionsOf(productData).find(isMeant);
    return option && chosenOf(selectedVariantOptions, option);
  };

/** The chosen colour, or the design of a gift card. Some products have neither. */
export const lookOf = chosenAs(isLookOption);

/** The chosen size, where there are sizes. */
export const sizeOf = chosenAs(isSizeOption);

export const begun = (choice: VariantChoice, isPicked = false): Picked => ({
  choice,
  wished: wishesOf(choice),
  isPicked,
});

interface Wanted {
  /** The id of the pressed tile: a colour's or an article's. */
  id?: string;
  /** The shopper has already chosen that article's size. */
  isSizeChosen?: boolean;
  /** Values in words, by option. */
  productOptions?: Partial<Record<string, string>>;
  /** The values as a link has them: "123-black-256", with the product's number first. */
  urlProductOption?: string;
}

/** Parts of "black-256-GB", alone and joined with their neighbours, because a value may contain a dash. */
function wordsIn(linked: string): string[] {
  const [, ...parts] = linked.split('-');
  return parts.flatMap((_, from) =>
    parts.slice(from).map((__, more) => parts.slice(from, from + more + 1).join('')),
  );
}

/** The page's first choice: the values in the link, else colour and size of the pressed article. */
export function openingChoice(
  product: CatalogueProduct,
  { id, isSizeChosen = false, productOptions = {}, urlProductOption = '' }: Wanted,
): Picked {
  const linked = wordsIn(urlProductOption);
  const named = variantOptionsOf(product).flatMap((option) => {
    const own = productOptions[attributeOf(option)];
    const value = valueNamed(option, own ? [own] : linked);
    return value ? [{ option, value }] : [];
  });
  const wanted: Selection = Object.fromEntries(
    named.map(({ option, value }) => [attributeOf(option), value]),
  );
  const choice = choiceWith(product, wanted, { id });
  return {
    choice,
    wished: { ...wishesOf(choice), ...wanted },
    isPicked: isSizeChosen || named.some(({ option }) => !isLookOption(option)),
  };
}

/** Picks another value. Choices of other options stay where they exist together with it. */
export function pickNext(
  { choice: { productData }, wished }: Picked,
  option: ProductOption,
  value: Choice,
  stock?: StockMap,
): Picked {
  const next = { ...wished, [attributeOf(option)]: value };
  return { choice: choiceWith(productData, next, { stock }), wished: next, isPicked: true };
}

/** The wanted value that doesn't exist together with the other choices. */
export const missingOf = ({ choice, wished }: Picked, option: ProductOption): Choice | undefined =>
  chosenOf(choice.selectedVariantOptions, option) ? undefined : wished[attributeOf(option)];

/** The catalogue writes the amount of a gift card as "KWD 4.5". */
export const labelOf = (option: ProductOption, { label }: Choice): string =>
  attributeOf(option) === 'Amount' ? priceText(label) : label;

/** Choices besides the colour, in words: "Size 36". */
export const sizeText = ({ productData, selectedVariantOptions }: VariantChoice): string =>
  wordList(
    variantOptionsOf(productData)
      .filter((option) => !isLookOption(option))
      .map((option) => {
        const value = chosenOf(selectedVariantOptions, option);
        return value && `${option.label || attributeOf(option)} ${isolateText(labelOf(option, value))}`;
      }),
  );

/** The choice's labels with another size, for choosing the same colour in another product. */
export const labelsInSize = ({ productData, selectedVariantOptions }: VariantChoice, size?: string) =>
  Object.fromEntries(
    variantOptionsOf(productData).map((option) => [
      attributeOf(option),
      isSizeOption(option) ? size : chosenOf(selectedVariantOptions, option)?.label,
    ]),
  );

/** The choice, or the closest available one in the same colour. */
function availableOf(choice: VariantChoice, stock: StockMap): VariantChoice {
  const isThere = (other: VariantChoice) => (stockOf(other, stock) ?? 0) > 0;
  const search = (from: VariantChoice, [option, ...others]: ProductOption[]): VariantChoice | undefined => {
    if (!option) return isThere(from) ? from : undefined;
    const own = chosenOf(choice.selectedVariantOptions, option)?.value;
    const offered = valuesOffered(from, option, stock);
    const same = offered.filter(({ value }) => value === own);
    const different = isLookOption(option) ? [] : offered.filter((value) => !same.includes(value));
    for (const value of [...same, ...different]) {
      const found = search(choose(from, option, value), others);
      if (found) return found;
    }
    return undefined;
  };
  if (isThere(choice)) return choice;
  const options = variantOptionsOf(choice.productData);
  return search({ ...choice, selectedVariantOptions: [] }, options) ?? choice;
}

/** The choice after the stock has loaded. A sold-out first choice is replaced; the shopper's own stays. */
export function withStock(picked: Picked, stock: StockMap): Picked {
  const choice = choiceWith(picked.choice.productData, picked.wished, { stock });
  return picked.isPicked ? { ...picked, choice } : begun(availableOf(choice, stock));
}
