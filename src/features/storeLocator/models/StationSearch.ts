/** Where collection points are looked for. */
export interface StationSearch {
  lat: string;
  long: string;
  /** Of the shop at the partner; one root needs none. */
  apiKey: string;
  /** Only those that take cash. */
  cod: boolean;
  lang: 'en' | 'ar';
  url: string;
  /** Empty for all countries. */
  country: string;
}
