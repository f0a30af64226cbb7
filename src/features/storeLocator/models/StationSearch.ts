/** The place to search for collection points. */
export interface StationSearch {
  lat: string;
  long: string;
  /** The shop's key at the partner. Broadleaf needs none. */
  apiKey: string;
  lang: 'en' | 'ar';
  url: string;
  /** Empty for all countries. */
  country: string;
}
