type Fields = Record<string, unknown>;

/** Checks the prototype chain, not `Object.prototype`: data may come from another frame. */
function isPlainRecord(value: unknown): value is Fields {
  if (typeof value !== 'object' || value === null || Array.isArray(value)) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === null || Object.getPrototypeOf(prototype) === null;
}

function copy(value: unknown): unknown {
  if (Array.isArray(value)) return value.filter((item) => item !== null).map(copy);
  return isPlainRecord(value) ? merge({}, value) : value;
}

function merge(target: Fields, source: Fields): Fields {
  for (const [key, value] of Object.entries(source)) {
    // Fetched documents are merged here; this key would reach every object of the app.
    if (key === '__proto__' || value === undefined) continue;
    const current = Object.hasOwn(target, key) ? target[key] : undefined;
    target[key] = isPlainRecord(current) && isPlainRecord(value) ? merge(current, value) : copy(value);
  }
  return target;
}

/** Merges into a new record. Later values win, and lists are replaced, without their gaps. With one record, makes a deep copy. */
export const mergeDeep = <Merged extends object>(
  first: Merged,
  ...others: (object | null | undefined)[]
): Merged =>
  [first, ...others].reduce<Fields>(
    (merged, record) => merge(merged, (record ?? {}) as Fields),
    {},
  ) as Merged;
