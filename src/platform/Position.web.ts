import type { Position } from './PositionTypes';

const PATIENCE = 10_000;

/** Where the phone is; asks the shopper when it must. Nothing when that is refused or cannot be found out. */
export const getPosition = (): Promise<Position | undefined> =>
  new Promise((resolve) => {
    if (!navigator.geolocation) return resolve(undefined);
    navigator.geolocation.getCurrentPosition(
      ({ coords: { latitude, longitude } }) => resolve({ latitude, longitude }),
      () => resolve(undefined),
      { timeout: PATIENCE, maximumAge: 60_000 },
    );
  });
