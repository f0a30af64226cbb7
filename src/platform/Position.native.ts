import { Linking } from 'react-native';
import { hostModule } from './hostModule';
import type { LocationPermission, Position, PositionOptions } from './PositionTypes';

const host = () => hostModule('Location');

/** The phone's position, after a prompt if needed; undefined when refused or unknown. */
export const getPosition = async (options: PositionOptions = {}): Promise<Position | undefined> =>
  host()
    ?.getCurrentPosition(options)
    .catch(() => undefined);

/** Tells whether the app may know the position, without asking the shopper. */
export const checkLocation = async (): Promise<LocationPermission> =>
  (await host()?.checkPermission()) ?? 'blocked';
/** Shows the phone's prompt. Returns the earlier answer when the phone no longer shows it. */
export const requestLocation = async (): Promise<LocationPermission> =>
  (await host()?.requestPermission()) ?? 'blocked';
/** Tells whether the phone's location service is on. */
export const isLocationOn = async (): Promise<boolean> => (await host()?.isEnabled()) ?? false;

/** False where the app cannot lead there. */
export const openLocationSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
