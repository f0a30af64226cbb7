import { ProductType, VariantAttribute } from '@/utils/constants/catalogue';
import type {
  AllowedValue,
  CatalogueProduct,
  Choice,
  ProductOption,
  Selection,
  SelectionList,
  VariantRecord,
} from './CatalogueProduct';

/** Reading the options, variants and choices of a catalogue product. */

export const attributeOf = ({ attributeChoice, label = '' }: ProductOption): string =>
  attributeChoice?.attributeName || label;

export const allowedValuesOf = (option?: ProductOption): AllowedValue[] =>
  option?.attributeChoice?.allowedValues ?? [];

export const variantValue = ({ optionValues }: VariantRecord, attribute: string): string | undefined =>
  optionValues?.[attribute];

/** Warranties and the like are options too, but distinguish no variants. */
export const variantOptionsOf = ({ options }: CatalogueProduct): ProductOption[] =>
  (options ?? []).filter(({ type }) => type === 'VARIANT_DISTINGUISHING');

export const isBundle = ({ productType }: CatalogueProduct): boolean => productType === ProductType.BUNDLE;

export const isSizeOption = (option: ProductOption): boolean => attributeOf(option) === VariantAttribute.Size;

/** The option that changes how the product looks: its colour, or the design of a gift card. */
export const isColourOrDesign = (option: ProductOption): boolean =>
  attributeOf(option) === VariantAttribute.Color || attributeOf(option) === VariantAttribute.Theme;

export const sizesOf = ({ options = [] }: CatalogueProduct): AllowedValue[] =>
  allowedValuesOf(options.find(isSizeOption));

/** A beauty product's shades are articles of their own, and it has no sizes. */
export function isSoldByShade({ options = [], variants = [] }: CatalogueProduct): boolean {
  const shades = allowedValuesOf(options.find((option) => attributeOf(option) === VariantAttribute.Color));
  const skus = new Set(variants.map(({ sku }) => sku));
  return shades.length > 0 && !options.some(isSizeOption) && shades.every(({ value }) => skus.has(value));
}

// Choices

export const selectionEntry = (selection: Selection | undefined): [attribute: string, choice?: Choice] =>
  Object.entries(selection ?? {})[0] ?? [''];

/** The chosen value of an option. */
export const findChoice = (selections: SelectionList, option: ProductOption): Choice | undefined =>
  selections.map(selectionEntry).find(([attribute]) => attribute === attributeOf(option))?.[1];
