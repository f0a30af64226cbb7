/** Removes methods that the phones' engine lacks, so that scripts that use them fail here too. */
export function dropNewMethods(): void {
  for (const [owner, name] of [
    [Array, 'fromAsync'],
    [Array.prototype, 'toSorted'],
    [Object, 'groupBy'],
    [Map, 'groupBy'],
  ] as const) {
    Reflect.deleteProperty(owner, name);
  }
}
