export interface Position {
  latitude: number;
  longitude: number;
}

/** "denied" may be asked again; "blocked" only the phone's settings can change. */
export type LocationPermission = 'granted' | 'denied' | 'blocked';

export interface PositionOptions {
  /** By satellite, which takes longer and more of the battery. */
  isPrecise?: boolean;
  /** In milliseconds. */
  patience?: number;
  maximumAge?: number;
}
