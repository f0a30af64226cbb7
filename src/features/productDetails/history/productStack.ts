/**
 * The history of opened products: lists of products that were opened from one another, the newest list last. The
 * product on the page ends its list.
 */
type ProductStacks = readonly (readonly string[])[];

const endsWith = (list: readonly string[] | undefined, product: string): boolean =>
  product !== '' && list?.at(-1) === product;

/**
 * Tells whether the next product belongs to the newest list. Otherwise that list is from another tab, or was left in
 * another way.
 */
export const isOnTop = (stacks: ProductStacks, product: string): boolean => endsWith(stacks.at(-1), product);

/** The lists after one product has replaced another, such as the same article in another size. */
export function replaceInStacks(stacks: ProductStacks, leftProduct: string, next: string): string[][] {
  const at = stacks.findLastIndex((list) => endsWith(list, leftProduct));
  return stacks.map((list, place) => (place === at ? [...list.slice(0, -1), next] : [...list]));
}

/** The lists after leaving a product, and the one that was shown before it. */
export function stepBack(
  stacks: ProductStacks,
  leftProduct: string,
): { stacks: string[][]; previous?: string } {
  const at = stacks.findLastIndex((list) => endsWith(list, leftProduct));
  const shortened = stacks.map((list, place) => (place === at ? list.slice(0, -1) : [...list]));
  return { stacks: shortened.filter((list) => list.length > 0), previous: shortened[at]?.at(-1) };
}
