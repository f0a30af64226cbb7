/**
 * Each open listing has a search of its own in the store, under a key of its own: two listings of one stack would
 * else change each other's filters and pages.
 */
const OWN = '~';
const BELOW = '-';

let opened = 0;

/** A listing that was opened from another one, which has filled its search before. */
export const isPreparedSearch = (key: string): boolean => key.includes(BELOW);

export function ownSearchKey(searchKey: string): string {
  if (isPreparedSearch(searchKey)) return searchKey;
  opened += 1;
  return `${searchKey.split(OWN)[0]}${OWN}${opened}`;
}

/** Key for trying out filters. A sheet may still be sliding away when the next choice begins. */
export function trialSearchKey(key: string): string {
  opened += 1;
  return `${key}${OWN}${opened}`;
}

/** Key for the listing that opens on top of this one with one more filter. */
export const searchKeyBelow = (key: string, value: string): string => `${key}${BELOW}${value}`;
