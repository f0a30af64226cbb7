export interface Position {
  latitude: number;
  longitude: number;
}

/** "denied" can be asked for, also for the first time; "blocked" only the phone's settings can change. */
export type { PermissionStatus as LocationPermission } from 'react-native-permissions';

export interface PositionOptions {
  /** Uses satellites, which takes longer and more battery. */
  isPrecise?: boolean;
  /** Time limit in milliseconds. */
  timeoutMs?: number;
  maximumAge?: number;
}
