type Node = Record<string, unknown>;

const isNode = (value: unknown): value is Node => typeof value === 'object' && value !== null;

/** The value at a path; undefined where the path leads nowhere. */
export const valueAt = (root: unknown, path: readonly string[]): unknown =>
  path.reduce<unknown>((value, key) => (isNode(value) ? value[key] : undefined), root);

/** A copy with another value at the path. */
export function withValueAt<Root>(root: Root, [key, ...rest]: readonly string[], value: unknown): Root {
  if (key === undefined) return value as Root;
  const copy = (Array.isArray(root) ? [...root] : { ...(root as object) }) as Node;
  copy[key] = withValueAt(copy[key], rest, value);
  return copy as Root;
}
