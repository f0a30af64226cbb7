export interface Position {
  latitude: number;
  longitude: number;
}

/** "denied" can be asked for, also for the first time; "blocked" only the phone's settings can change. */
export type { PermissionStatus as LocationPermission } from 'react-native-permissions';
