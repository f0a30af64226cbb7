/**
 * Each open listing has a search of its own in the store, under a key of its own: two listings of one stack would
 * else change each other's filters and pages.
 */
const OWN = '~';
const BELOW = '-';

let keyCount = 0;

/** True for a listing opened from another one, which has already filled its search. */
export const isPreparedSearch = (key: string): boolean => key.includes(BELOW);

/** The key of a prepared search, else a new one. */
export function resolveSearchKey(preparedKey?: string): string {
  if (preparedKey) return preparedKey;
  keyCount += 1;
  return `listing${OWN}${keyCount}`;
}

/** A new key for trying out filters. The last one may still be in use by a sheet that is closing. */
export function createTrialKey(key: string): string {
  keyCount += 1;
  return `${key}${OWN}${keyCount}`;
}

/** Key for the listing that opens on top of this one with one more filter. */
export const searchKeyBelow = (key: string, value: string): string => `${key}${BELOW}${value}`;
