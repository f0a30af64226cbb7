import type { Choice, SelectionList, VariantRecord } from './CatalogueProduct';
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
  if (article || selections.length === 0) return article;
  return filterVariants(variants, selections)[0];
}

/** Sets an option and clears those after it: another colour has other sizes. */
export function setVariantChoice(
  attribute: string,
  choice: Choice,
  selections: SelectionList,
): SelectionList {
  const at = selections.findIndex((other) => attribute in other);
  if (at < 0) return [...selections, { [attribute]: choice }];
  const isLast = at === selections.length - 1;
  if (!isLast && selections[at][attribute].value === choice.value) return selections;
  return [...selections.slice(0, at), { [attribute]: choice }];
}
