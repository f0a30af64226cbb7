/** Beginnings of a search's key in the store, by where its listing was opened. Reports tell searches by it. */
export const ListingOrigins = {
  home: 'Home',
  search: 'SearchScreen',
} as const;
