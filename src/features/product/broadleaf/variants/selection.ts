import type { SelectionList, VariantRecord } from './CatalogueProduct';
import { selectionEntry, variantValue } from './options';

/** The variants that have every chosen value. */
export const filterVariants = (
  variants: readonly VariantRecord[] = [],
  selections: SelectionList,
): VariantRecord[] =>
  variants.filter((variant) =>
    selections.every((selection) => {
      const [attribute, choice] = selectionEntry(selection);
      return variantValue(variant, attribute) === choice?.value;
    }),
  );

/** The variant of that article, else the one with all chosen values. */
export function findVariant(
  variants: readonly VariantRecord[] = [],
  selections: SelectionList,
  sku?: string,
): VariantRecord | undefined {
  const article = sku ? variants.find((variant) => variant.sku === sku) : undefined;
  if (article || (selections.length === 0 && variants.length > 1)) return article;
  return filterVariants(variants, selections)[0];
}
