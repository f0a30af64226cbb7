import { legacyStore } from '@/platform/AsyncStore';
import { keyValueStore } from '@/platform/KeyValueStore';
import type { AsyncTextStore } from '@/platform/StoreTypes';
import { type AppRoot, appRoot } from '@/root';
import { Logger } from '@/utils/Logger';
import { earlierSecrets } from './earlierSecrets';

/** Stored separately, so that clearing the values doesn't start the move again. */
const flags = () => keyValueStore('migration');

export const hasMigratedFromLegacyStore = (root: AppRoot = appRoot): boolean =>
  flags().get(`hasMigratedFromLegacyStore.${root}`) === 'true';

/** Copies every entry; the old store stays unchanged. */
async function migrateFromLegacyStore(to: AsyncTextStore): Promise<void> {
  const keys = await legacyStore.getAllKeys();
  // An interrupted copy may contain values that were removed since.
  await to.clear();
  for (const key of keys) {
    try {
      const storedText = await legacyStore.getItem(key);
      const text = storedText === null ? null : await (earlierSecrets[key]?.(storedText) ?? storedText);
      if (text !== null) await to.setItem(key, text);
    } catch (error) {
      Logger.error(`The stored value of ${key} could not be moved`, error);
      throw error;
    }
  }
  flags().set(`hasMigratedFromLegacyStore.${appRoot}`, 'true');
}

/** Empties the old store once both roots have copied it. The secrets are removed immediately. */
async function clearLegacyStore(): Promise<void> {
  const isLast = hasMigratedFromLegacyStore('hybris') && hasMigratedFromLegacyStore('broadleaf');
  if (isLast) await legacyStore.clear();
  else await legacyStore.removeMany(Object.keys(earlierSecrets));
}

/**
 * Moves the values of earlier releases to this root's own storage, the fast one at Hybris. Resolves with true when
 * all of them are there; otherwise this start uses the old storage.
 */
export async function migrateToFastStore(to: AsyncTextStore): Promise<boolean> {
  flags().set(`isFastStoreMigrationAttempted.${appRoot}`, 'true');
  try {
    await migrateFromLegacyStore(to);
  } catch (error) {
    Logger.info('The move to the fast store failed', error);
    return false;
  }
  clearLegacyStore().catch((error) => Logger.info('The old store could not be emptied', error));
  return true;
}
