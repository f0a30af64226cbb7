type Fields = Record<string, unknown>;

const isObject = (value: unknown): value is Fields => typeof value === 'object' && value !== null;

/** Two absent values are no match: callers compare data that may not have arrived. */
export function isDeepEqual(one: unknown, other: unknown): boolean {
  if (one === undefined || one === null || other === undefined || other === null) return false;
  if (!isObject(one) || !isObject(other)) return one === other;
  const keys = Object.keys(one);
  if (keys.length !== Object.keys(other).length) return false;
  return keys.every((key) => {
    const [a, b] = [one[key], other[key]];
    if (isObject(a) && isObject(b)) return isDeepEqual(a, b);
    return Object.hasOwn(other, key) && a === b;
  });
}
