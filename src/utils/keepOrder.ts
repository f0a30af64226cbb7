/** Lists items in the order that is known already, with new ones at the end: each answer may have another order. */
export function keepOrder<Item>(
  items: readonly Item[],
  knownItems: readonly Item[],
  keyOf: (item: Item) => unknown,
): Item[] {
  const knownKeys = knownItems.map(keyOf);
  const positionOf = (item: Item): number => {
    const position = knownKeys.indexOf(keyOf(item));
    return position < 0 ? knownKeys.length : position;
  };
  return [...items].sort((one, other) => positionOf(one) - positionOf(other));
}
