import type { AsyncTextStore, TextStore } from './StoreTypes';

/** The fast store behind the interface of the other one. */
export const asyncOver = (store: TextStore): AsyncTextStore => ({
  getItem: async (key) => store.get(key) ?? null,
  setItem: async (key, value) => store.set(key, value),
  removeItem: async (key) => store.remove(key),
  removeMany: async (keys) => keys.forEach(store.remove),
  getAllKeys: async () => store.keys(),
  clear: async () => store.clear(),
});
