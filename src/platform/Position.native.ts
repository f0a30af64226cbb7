import Geolocation from '@react-native-community/geolocation';
import { Linking, Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import { PERMISSIONS } from 'react-native-permissions';
import type { LocationPermission, Position, PositionOptions } from './PositionTypes';
import { phonePermission } from './phonePermission';

const { IOS, ANDROID } = PERMISSIONS;
// Android offers the exact position only if both are requested.
const location =
  Platform.OS === 'ios'
    ? phonePermission(IOS.LOCATION_WHEN_IN_USE)
    : phonePermission(ANDROID.ACCESS_COARSE_LOCATION, ANDROID.ACCESS_FINE_LOCATION);

// With 'playServices', two questions at a time crash the app.
Geolocation.setRNConfiguration({ skipPermissionRequests: true, locationProvider: 'android' });

/** Tells whether the app may know the position, without asking the shopper. */
export const checkLocation = location.check;

/** Shows the phone's prompt, unless there is an answer that only the settings can change. */
export const requestLocation = async (): Promise<LocationPermission> =>
  (await location.check()) === 'granted' ? 'granted' : location.request();

const ask = (options: PositionOptions) =>
  new Promise<Position | undefined>((resolve) =>
    Geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      () => resolve(undefined),
      options,
    ),
  );

/** The phone's position, after a prompt if needed; undefined when refused or unknown. */
export async function getPosition(options?: PositionOptions): Promise<Position | undefined> {
  if ((await requestLocation()) !== 'granted') return undefined;
  const limits = { timeout: 10_000, maximumAge: 60_000, ...options };
  const roughPosition = ask({ ...limits, enableHighAccuracy: false });
  // Satellites can't be seen indoors, nor used by who allows only the rough position.
  return (limits.enableHighAccuracy && (await ask(limits))) || roughPosition;
}

/** Tells whether the phone's location service is on. */
export const isLocationOn = (): Promise<boolean> => DeviceInfo.isLocationEnabled();

/** False where the app cannot lead there. */
export const openLocationSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
