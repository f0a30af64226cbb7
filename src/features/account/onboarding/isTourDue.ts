import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** The first visits belong to the shop. */
const QUIET_LAUNCHES = 2;

const launchesSoFar = async (): Promise<number> =>
  (await LocalStorage.get<number>(LocalStorageKeys.ACCOUNT_TOUR_LAUNCHES)) ?? 0;

/** Counts this launch. True once in the life of an installation. */
export async function isTourDue(): Promise<boolean> {
  const launches = (await launchesSoFar()) + 1;
  await LocalStorage.set(LocalStorageKeys.ACCOUNT_TOUR_LAUNCHES, launches);
  return launches === QUIET_LAUNCHES + 1;
}

/** Whether the first visits are over. */
export const hasComeBack = async (): Promise<boolean> => (await launchesSoFar()) > QUIET_LAUNCHES;
