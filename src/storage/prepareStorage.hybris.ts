import { asyncStore } from '@/platform/AsyncStore';
import { asyncOver } from '@/platform/asyncOver';
import { keyValueStore } from '@/platform/KeyValueStore';
import type { AsyncTextStore } from '@/platform/StoreTypes';
import { hasMigratedFromLegacyStore, migrateToFastStore } from './hybris/storeMigration';

async function open(): Promise<AsyncTextStore> {
  const fastStore = keyValueStore('hybris');
  if (hasMigratedFromLegacyStore()) return asyncOver(fastStore);
  const legacyStore = asyncStore('hybris');
  const isMoved = await migrateToFastStore(legacyStore, fastStore);
  return isMoved ? asyncOver(fastStore) : legacyStore;
}

let opening: Promise<AsyncTextStore> | undefined;

/**
 * The store beneath `LocalStorage`. Whoever comes first starts the move to the fast store, and everybody
 * waits for it, so nothing is written to a store that is being left.
 */
export function prepareStorage(): Promise<AsyncTextStore> {
  opening ??= open();
  return opening;
}
