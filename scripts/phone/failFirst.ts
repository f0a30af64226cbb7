/**
 * Makes the first try for each name fail, because a real phone may refuse something and do it a moment later. `names`
 * are those that have failed: a store of the phone, or a map that ends with the app.
 */
export function failFirst(names: Map<string, unknown>, name: string): void {
  if (names.has(name)) return;
  names.set(name, true);
  throw new Error(`The phone fails for a moment: ${name}`);
}
