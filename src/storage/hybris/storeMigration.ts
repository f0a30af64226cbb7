import { keyValueStore } from '@/platform/KeyValueStore';
import type { AsyncTextStore, TextStore } from '@/platform/StoreTypes';
import { Logger } from '@/utils/Logger';

/** Apart from the values, so that emptying those does not start the move anew. */
const flags = () => keyValueStore('hybris-migration');

export const hasMigratedFromLegacyStore = (): boolean => flags().get('hasMigratedFromLegacyStore') === 'true';

/** Copies every entry as it is; the old store stays whole. */
export async function migrateFromLegacyStore(from: AsyncTextStore, to: TextStore): Promise<void> {
  // A copy that broke off earlier may hold what has been removed since.
  to.clear();
  for (const key of await from.getAllKeys()) {
    try {
      const text = await from.getItem(key);
      if (text !== null) to.set(key, text);
    } catch (error) {
      Logger.error(`The stored value of ${key} could not be moved`, error);
      throw error;
    }
  }
  flags().set('hasMigratedFromLegacyStore', 'true');
}

/** True when all values are in the fast store; otherwise this start goes on with the old one. */
export async function migrateToFastStore(from: AsyncTextStore, to: TextStore): Promise<boolean> {
  flags().set('isFastStoreMigrationAttempted', 'true');
  try {
    await migrateFromLegacyStore(from, to);
  } catch (error) {
    Logger.info('The move to the fast store failed', error);
    return false;
  }
  from.clear().catch((error) => Logger.info('The old store could not be emptied', error));
  return true;
}
