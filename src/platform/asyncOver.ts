import type { AsyncTextStore, TextStore } from './StoreTypes';

/** Gives a synchronous store the asynchronous interface. */
export const asyncOver = (store: TextStore): AsyncTextStore => ({
  getItem: async (key) => store.get(key) ?? null,
  setItem: async (key, value) => store.set(key, value),
  removeItem: async (key) => store.remove(key),
  removeMany: async (keys) => keys.forEach(store.remove),
  getAllKeys: async () => store.keys(),
  clear: async () => store.clear(),
});
