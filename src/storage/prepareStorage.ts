import { legacyStore } from '@/platform/AsyncStore';
import type { AsyncTextStore } from '@/platform/StoreTypes';
import { ownStore } from './ownStore';
import { hasMigratedFromLegacyStore, migrateToFastStore } from './storeMigration';

/** Whether the store answers at all. */
const canRead = (store: AsyncTextStore): Promise<boolean> =>
  store.getAllKeys().then(
    () => true,
    () => false,
  );

async function open(): Promise<AsyncTextStore> {
  const store = ownStore();
  if (hasMigratedFromLegacyStore() || (await migrateToFastStore(store))) return store;
  return (await canRead(legacyStore)) ? legacyStore : store;
}

let opening: Promise<AsyncTextStore> | undefined;

/**
 * The store beneath `LocalStorage`. Whoever comes first starts the move out of the store of earlier releases,
 * and everybody waits for it, so nothing is written to a store that is being left.
 */
export function prepareStorage(): Promise<AsyncTextStore> {
  opening ??= open();
  return opening;
}
