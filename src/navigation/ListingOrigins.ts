/**
 * Prefixes of a search's key in the store, for the place where its listing was opened. Reports tell searches apart by
 * them.
 */
export const ListingOrigins = {
  home: 'Home',
  search: 'SearchScreen',
} as const;
