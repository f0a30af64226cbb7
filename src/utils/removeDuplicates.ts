/** Keeps the first item of each key, in the given order. */
export function removeDuplicates<Item>(items: readonly Item[], keyOf: (item: Item) => unknown): Item[] {
  const keys = items.map((item) => keyOf(item));
  return items.filter((_, at) => keys.indexOf(keys[at]) === at);
}
