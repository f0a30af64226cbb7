import { legacyStore } from '@/platform/AsyncStore';
import { keyValueStore } from '@/platform/KeyValueStore';
import type { AsyncTextStore } from '@/platform/StoreTypes';
import { type AppRoot, appRoot } from '@/root';
import { Logger } from '@/utils/Logger';
import { moveSecrets, removeSecrets } from './earlierSecrets';
import { LocalStorageKeys as Keys } from './LocalStorageKeys';
import { rootSecrets } from './rootSecrets';
import { tryRepeatedly } from './tryRepeatedly';

/** Stored separately, so that clearing the values doesn't start the move again. */
const flags = () => keyValueStore('migration');

export const hasMigratedFromLegacyStore = (root: AppRoot = appRoot): boolean =>
  flags().get(`hasMigratedFromLegacyStore.${root}`) === 'true';

/** Values that tell an update from an installation. Earlier releases didn't store them on every phone. */
const OF_UPDATED_APP: Partial<Record<string, string>> = {
  [Keys.INSTALLED_STORE]: '""',
  [Keys.LAST_APP_VERSION]: '""',
};

/** Copies every entry; the old store stays unchanged. */
async function migrateFromLegacyStore(to: AsyncTextStore): Promise<void> {
  const keys = await legacyStore.getAllKeys();
  // An interrupted copy may contain values that were removed since.
  await to.clear();
  const copy = async (key: string) => {
    const text = (await legacyStore.getItem(key)) ?? OF_UPDATED_APP[key];
    if (text) await to.setItem(key, text);
  };
  for (const key of keys.length > 0 ? new Set([...Object.keys(OF_UPDATED_APP), ...keys]) : []) {
    try {
      await tryRepeatedly(() => copy(key));
    } catch (error) {
      Logger.error(`The stored value of ${key} could not be moved`, error);
      throw error;
    }
  }
  flags().set(`hasMigratedFromLegacyStore.${appRoot}`, 'true');
}

/** Empties the old store once both roots have copied it. The secrets are removed immediately. */
export async function clearLegacyStore(): Promise<void> {
  const isLast = hasMigratedFromLegacyStore('hybris') && hasMigratedFromLegacyStore('broadleaf');
  await (isLast ? legacyStore.clear() : removeSecrets()).catch((error) =>
    Logger.info('The old store could not be emptied', error),
  );
}

async function prepareSecrets(): Promise<void> {
  const attemptFlag = `isFastStoreMigrationAttempted.${appRoot}`;
  if (!flags().get(attemptFlag)) {
    // Earlier releases left this mark of an ended session in place, also after the next sign-in.
    await legacyStore.removeItem(Keys.BUNDLE_RELOAD);
    // Before the secrets go: a full phone can't store this, and would delete them at each start.
    flags().set(attemptFlag, 'true');
    // An iPhone keeps secrets when the app is deleted. Whoever installs it again may be somebody else.
    // They read as empty at once, so nothing waits until the phone has deleted them.
    for (const { write } of Object.values(rootSecrets)) write('');
  }
  await moveSecrets();
}

/**
 * Moves the values of earlier releases to this root's own storage, the fast one at Hybris. Resolves with true when
 * all of them are there; otherwise this start uses the old storage.
 */
export async function migrateToFastStore(to: AsyncTextStore): Promise<boolean> {
  try {
    // Without their secrets members would be signed out.
    await tryRepeatedly(prepareSecrets);
    await migrateFromLegacyStore(to);
    return true;
  } catch (error) {
    Logger.info('The move to the fast store failed', error);
    return false;
  }
}
