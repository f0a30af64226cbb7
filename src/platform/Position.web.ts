import { playedPosition } from './browser/playedPosition';
import type { LocationPermission, Position } from './PositionTypes';

interface Outcome {
  position?: Position;
  isRefused?: boolean;
}

const askBrowser = (enableHighAccuracy = false) =>
  new Promise<Outcome>((resolve) => {
    if (!navigator.geolocation) return resolve({});
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ position: { latitude, longitude } }),
      ({ code }) => resolve({ isRefused: code === 1 }),
      { enableHighAccuracy, timeout: 10_000, maximumAge: 60_000 },
    );
  });

/** The phone's position, after a question to the shopper if needed; undefined when refused or unknown. */
export async function getPosition(isExact = false): Promise<Position | undefined> {
  const { answer, place } = await playedPosition();
  if (answer !== 'as the browser') return undefined;
  return place ?? (await askBrowser(isExact)).position;
}

async function resolvePermission(ask: () => Promise<LocationPermission>): Promise<LocationPermission> {
  const { answer, place } = await playedPosition();
  if (answer === 'refused') return 'denied';
  if (answer === 'blocked') return 'blocked';
  return place || answer !== 'as the browser' ? 'granted' : ask();
}

/** Tells whether the app may know the position, without asking the shopper. */
export const checkLocation = (): Promise<LocationPermission> =>
  resolvePermission(async () => {
    const status = await navigator.permissions?.query({ name: 'geolocation' }).catch(() => undefined);
    if (status?.state === 'granted') return 'granted';
    return status?.state === 'denied' ? 'blocked' : 'denied';
  });

/** A browser asks when the position is wanted. */
export const requestLocation = (): Promise<LocationPermission> =>
  resolvePermission(async () => {
    const isGranted = (await checkLocation()) === 'granted' || !(await askBrowser()).isRefused;
    return isGranted ? 'granted' : 'blocked';
  });

/** Tells whether the phone's location service is on. */
export const isLocationOn = async (): Promise<boolean> => (await playedPosition()).answer !== 'switched off';

/** False where the app cannot lead there: no page can open a browser's settings. */
export const openLocationSettings = async (): Promise<boolean> => false;
