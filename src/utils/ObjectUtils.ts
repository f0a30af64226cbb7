/** A model says its own type: class names do not survive the release bundle. */
const typeNameOf = (value: unknown): string | undefined => {
  const maker = (value as { constructor?: { jsonType?: string; name?: string } }).constructor;
  return maker?.jsonType ?? maker?.name;
};

export const ObjectUtils = {
  /** "array" for a list, "object" for a plain record, else the name of the model or class. */
  isOfType: (typeName: string, value: unknown): boolean =>
    value !== undefined && value !== null && typeNameOf(value)?.toLowerCase() === typeName.toLowerCase(),

  /** Ascending, in place. */
  sort<Key extends string, Item extends Partial<Record<Key, string | number>>>(list: Item[], key: Key): void {
    list.sort((one, other) => {
      const [a, b] = [one[key], other[key]];
      if (a === undefined || b === undefined) return 0;
      return a > b ? 1 : a < b ? -1 : 0;
    });
  },
};
