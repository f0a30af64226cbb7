import type {
  AllowedValue,
  CatalogueProduct,
  Choice,
  Selection,
  SelectionList,
  VariantRecord,
} from './CatalogueProduct';
import { allowedValuesOf, attributeOf, choiceIn, getVariantDisplayOptions, variantValue } from './options';

const hasValues = (variant: VariantRecord, selections: SelectionList): boolean =>
  selections.every((selection) => {
    const [attribute, choice] = choiceIn(selection);
    return variantValue(variant, attribute) === choice?.value;
  });

/** The variant of that article, else the one that has every chosen value. */
export function findVariant(
  variants: readonly VariantRecord[] = [],
  selections: SelectionList,
  sku?: string,
): VariantRecord | undefined {
  const article = sku ? variants.find((variant) => variant.sku === sku) : undefined;
  if (article || selections.length === 0) return article;
  return variants.find((variant) => hasValues(variant, selections));
}

export const getVariantBasedOnSelection = (
  selections: SelectionList,
  { variants }: CatalogueProduct,
  sku?: string,
): VariantRecord | undefined => findVariant(variants, selections, sku);

/** Another colour has other sizes: choosing one leaves the size to be chosen anew. */
export function updateVariantChoiceForOption(
  attribute: string,
  choice: Choice,
  selections: SelectionList,
): SelectionList {
  const [parentAttribute, parent] = choiceIn(selections[0]);
  const selection = { [attribute]: choice };
  if (attribute === parentAttribute && parent?.value === choice.value) return selections;
  if (!parent || attribute === parentAttribute) return [selection];
  const at = selections.findIndex((other) => attribute in other);
  return at < 0
    ? [...selections, selection]
    : selections.map((other, index) => (index === at ? selection : other));
}

/** The parent's key first. */
export const getSortedProductOptionsKeys = (
  values: Partial<Record<string, string>>,
  parent: string,
): string[] => Object.keys(values).sort((one, other) => Number(other === parent) - Number(one === parent));

export function getVariantsFromProductOptions(
  values: Partial<Record<string, string>>,
  product: CatalogueProduct,
): SelectionList {
  const [parent] = getVariantDisplayOptions(product);
  return getSortedProductOptionsKeys(values, parent ? attributeOf(parent) : '').flatMap(
    (key): Selection[] => {
      const value = values[key];
      return value ? [{ [key]: { label: value, value, displayOrder: 1 } }] : [];
    },
  );
}

/** The options that the end of a speaking address names: "1234-black-128". */
export function getProductOptionsFromURLOptions(
  product: CatalogueProduct,
  texts: readonly string[],
): Record<string, AllowedValue> {
  const found: Record<string, AllowedValue> = {};
  for (const text of texts) {
    for (const option of getVariantDisplayOptions(product)) {
      const value = allowedValuesOf(option).find(
        (allowed) => allowed.value.toLowerCase() === text.toLowerCase(),
      );
      if (value) found[attributeOf(option)] = value;
    }
  }
  return found;
}

/** The variant with these values, named and pictured as its product. With an article, only the first value counts. */
export function getSelectVariantFromOptions(
  { variants = [], name, primaryAsset }: CatalogueProduct,
  attributes: readonly string[],
  values: readonly string[],
  sku?: string,
): VariantRecord | undefined {
  if (variants.length === 0 || attributes.length !== values.length) return undefined;
  const isMeant = (variant: VariantRecord) =>
    attributes.every((attribute, at) =>
      sku && at > 0 ? variant.sku === sku : variantValue(variant, attribute) === values[at],
    );
  const variant = variants.find(isMeant);
  const uri = primaryAsset?.url || primaryAsset?.contentUrl;
  return variant && { ...variant, name: variant.name || name, uri };
}
