import { legacyStore } from '@/platform/AsyncStore';
import type { AsyncTextStore } from '@/platform/StoreTypes';
import { rootStorage } from './rootStorage';
import { clearLegacyStore, hasMigratedFromLegacyStore, migrateToFastStore } from './storeMigration';
import { tryRepeatedly } from './tryRepeatedly';

/** Tells whether the storage answers at all. */
const canRead = (store: AsyncTextStore): Promise<boolean> =>
  tryRepeatedly(() => store.getAllKeys()).then(
    () => true,
    () => false,
  );

async function openStorage(): Promise<AsyncTextStore> {
  const store = rootStorage();
  if (hasMigratedFromLegacyStore() || (await migrateToFastStore(store))) {
    // At each start: a shopper may have gone back to an earlier release for a while, which stores its secrets there.
    clearLegacyStore();
    return store;
  }
  return (await canRead(legacyStore)) ? legacyStore : store;
}

let opening: Promise<AsyncTextStore> | undefined;

/**
 * The storage beneath `LocalStorage`. The first caller starts moving the data of earlier releases, and everybody
 * waits for that, so nothing is written to the old storage.
 */
export function prepareStorage(): Promise<AsyncTextStore> {
  opening ??= openStorage();
  return opening;
}
