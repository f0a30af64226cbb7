import { areQuietLaunchesOver } from '@/features/account/onboarding/launchCount';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** True once for each tier that a member is in, and not on the first visits. */
export async function markTierTourIfDue(tier: string): Promise<boolean> {
  const key = LocalStorageKeys.TIER_TOUR;
  if (!(await areQuietLaunchesOver()) || (await LocalStorage.get<string>(key)) === tier) return false;
  await LocalStorage.set(key, tier);
  return true;
}
