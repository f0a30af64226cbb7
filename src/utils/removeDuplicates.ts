/** Keeps the first item of each key, in the given order. */
export function removeDuplicates<Item>(items: readonly Item[], keyOf: (item: Item) => unknown): Item[] {
  const firstItems = new Map<unknown, Item>();
  for (const item of items) {
    const key = keyOf(item);
    if (!firstItems.has(key)) firstItems.set(key, item);
  }
  return [...firstItems.values()];
}
