/** What a back end is told; what is missing does not narrow the answer. */
export interface StoreQuestion {
  isoCode?: string;
  latitude?: number;
  longitude?: number;
  /** Of one store. */
  rmsCode?: string;
  indexToken?: string;
}
