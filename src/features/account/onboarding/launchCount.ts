import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** Number of first launches without tours and invitations. */
const QUIET_LAUNCHES = 2;

/** Launches of this installation, with the present one. */
export const launchCount = async (): Promise<number> =>
  (await LocalStorage.get<number>(LocalStorageKeys.ACCOUNT_TOUR_LAUNCHES)) ?? 0;

/** Called once by each start of the app. */
export const countLaunch = async (): Promise<void> =>
  LocalStorage.set(LocalStorageKeys.ACCOUNT_TOUR_LAUNCHES, (await launchCount()) + 1);

/** The account tour is shown at a single launch, the first one after those. */
export const isTourDue = async (): Promise<boolean> => (await launchCount()) === QUIET_LAUNCHES + 1;

export const areQuietLaunchesOver = async (): Promise<boolean> => (await launchCount()) > QUIET_LAUNCHES;
