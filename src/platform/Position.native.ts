import Geolocation from '@react-native-community/geolocation';
import { Linking, Platform } from 'react-native';
import DeviceInfo from 'react-native-device-info';
import { checkLocationAccuracy, PERMISSIONS } from 'react-native-permissions';
import type { LocationPermission, Position } from './PositionTypes';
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

/** Milliseconds in which a position becomes exact. Indoors it may never do, because satellites can't be seen there. */
const PATIENCE_MS = 5000;

const askAndroid = (enableHighAccuracy: boolean) =>
  new Promise<Position | undefined>((resolve) =>
    Geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      () => resolve(undefined),
      { enableHighAccuracy, timeout: PATIENCE_MS, maximumAge: 60_000 },
    ),
  );

/** An iPhone first tells the last place that it knew, which may be far away, and then better ones. */
const followIPhone = (isFirstEnough: boolean) =>
  new Promise<Position | undefined>((resolve) => {
    let position: Position | undefined;
    const end = () => {
      clearTimeout(timer);
      Geolocation.clearWatch(watch);
      resolve(position);
    };
    const timer = setTimeout(end, PATIENCE_MS);
    const watch = Geolocation.watchPosition(
      ({ coords: { latitude, longitude, accuracy }, timestamp }) => {
        position = { latitude, longitude };
        if (isFirstEnough || (accuracy <= 30 && Date.now() - timestamp < PATIENCE_MS)) end();
      },
      // The position isn't known yet.
      () => {},
      { enableHighAccuracy: true, distanceFilter: 0 },
    );
  });

/** Tells whether the shopper lets an iPhone's app know the area only. */
const isOnlyAreaAllowed = () =>
  checkLocationAccuracy().then(
    (accuracy) => accuracy === 'reduced',
    () => false,
  );

/** The phone's position, after a prompt if needed; undefined when refused or unknown. */
export async function getPosition(isExact = false): Promise<Position | undefined> {
  if ((await requestLocation()) !== 'granted') return undefined;
  if (Platform.OS === 'ios') return followIPhone(!isExact || (await isOnlyAreaAllowed()));
  const roughPosition = askAndroid(false);
  // Who allows only the rough position gets no exact one.
  return (isExact && (await askAndroid(true))) || roughPosition;
}

/** Tells whether the phone's location service is on. */
export const isLocationOn = (): Promise<boolean> => DeviceInfo.isLocationEnabled();

/** False where the app cannot lead there. */
export const openLocationSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
