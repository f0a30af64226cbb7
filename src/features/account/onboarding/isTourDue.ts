import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** The first visits belong to the shop. */
const QUIET_LAUNCHES = 2;

/** Counts this launch. True once in the life of an installation. */
export async function isTourDue(): Promise<boolean> {
  const key = LocalStorageKeys.ACCOUNT_TOUR_LAUNCHES;
  const launches = ((await LocalStorage.get<number>(key)) ?? 0) + 1;
  await LocalStorage.set(key, launches);
  return launches === QUIET_LAUNCHES + 1;
}
