/** Filters for the back end. Missing ones don't narrow the answer. */
export interface StoreFilters {
  isoCode?: string;
  latitude?: number;
  longitude?: number;
  /** Asks about one store. */
  rmsCode?: string;
  indexToken?: string;
}
