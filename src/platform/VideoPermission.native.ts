// biome-ignore lint/correctness/useReactNativePlatformComponents: guarded by the system's name below
import { PermissionsAndroid, Platform } from 'react-native';

const { READ_MEDIA_VIDEO, READ_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** Tells whether stored videos may be read. Asks the shopper where the phone demands it. */
export async function requestVideoPermission(): Promise<boolean> {
  if (Platform.OS !== 'android') return true;
  const permission = Platform.Version >= 33 ? READ_MEDIA_VIDEO : READ_EXTERNAL_STORAGE;
  return (await PermissionsAndroid.request(permission)) === PermissionsAndroid.RESULTS.GRANTED;
}
