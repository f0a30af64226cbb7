import { isHybris } from '@/root';

/** The search engine for each purpose. Experiments change them; Algolia is the default. */
export const searchEngines = {
  /** Listings of the Broadleaf root. */
  isBloomreachSearch: false,
  /** Listings of the Hybris root, converted to Algolia's format. */
  isBloomreachMapper: false,
  isBloomreachSuggestions: false,
  /** Products picked by id come from the product lookup. */
  isProductLookup: false,
  /** Listings carry sponsored products. */
  isSponsoredFirst: false,
  /** Names the copy of the index whose order of relevance is tried out; empty for the usual order. */
  relevanceSuffix: '',
};

/** The screen that lists products. */
export const listingRoute = () =>
  searchEngines.isBloomreachSearch ? 'productSearchBloomReach' : 'productSearch';

/** True when listings come from Bloomreach, in any form. */
export const isOnBloomreach = (): boolean =>
  searchEngines.isBloomreachSearch || searchEngines.isBloomreachMapper;

/** The listings' search engine, by its name in analytics. */
export const discoverySource = (): string => (isOnBloomreach() ? 'bloomreach' : 'algolia');

/** Suggestions may come from another engine than listings. */
export const isBloomreachSuggesting = (): boolean =>
  isHybris ? searchEngines.isBloomreachSuggestions : searchEngines.isBloomreachSearch;
