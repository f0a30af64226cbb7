import { Linking } from 'react-native';
import { hostModule } from './hostModule';
import type { LocationPermission, Position, PositionOptions } from './PositionTypes';

const host = () => hostModule('Location');

/** The phone's position, after a question to the shopper if needed; undefined when refused or unknown. */
export const getPosition = async (options: PositionOptions = {}): Promise<Position | undefined> =>
  host()
    ?.getCurrentPosition(options)
    .catch(() => undefined);

/** Whether the app may know where the phone is, without a question to the shopper. */
export const checkLocation = async (): Promise<LocationPermission> =>
  (await host()?.checkPermission()) ?? 'blocked';
/** The phone's own question; the answer that stands when it is not shown any more. */
export const requestLocation = async (): Promise<LocationPermission> =>
  (await host()?.requestPermission()) ?? 'blocked';
/** Whether the phone finds out where it is at all. */
export const isLocationOn = async (): Promise<boolean> => (await host()?.isEnabled()) ?? false;

/** False where the app cannot lead there. */
export const openLocationSettings = (): Promise<boolean> =>
  Linking.openSettings().then(
    () => true,
    () => false,
  );
