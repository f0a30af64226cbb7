const parts = (version: string): number[] => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

/** Above 0 when the first version is the later one, 0 for the same: 4.9.2 comes before 4.10.0. */
export function versionCompare(first: string, second: string): number {
  const [one, other] = [parts(first), parts(second)];
  for (let at = 0; at < Math.max(one.length, other.length); at++) {
    const difference = (one[at] ?? 0) - (other[at] ?? 0);
    if (difference !== 0) return difference;
  }
  return 0;
}
