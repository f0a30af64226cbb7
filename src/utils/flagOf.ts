/**
 * Services write flags as `true` or as a text like "true" or "TRUE", in a product's attributes also as a record with such
 * a `value`. Undefined for everything that is neither true nor false.
 */
export function flagOf(json: unknown): boolean | undefined {
  const said = String((json as { value?: unknown } | null | undefined)?.value ?? json).toLowerCase();
  return said === 'true' || (said === 'false' ? false : undefined);
}
