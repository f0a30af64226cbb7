import { asyncStore } from '@/platform/AsyncStore';
import type { AsyncTextStore } from '@/platform/StoreTypes';

let store: AsyncTextStore | undefined;

/** The store beneath `LocalStorage`. */
export async function prepareStorage(): Promise<AsyncTextStore> {
  store ??= asyncStore('broadleaf');
  return store;
}
