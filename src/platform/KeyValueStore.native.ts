import { createMMKV, type MMKV } from 'react-native-mmkv';
import type { TextStore } from './StoreTypes';

const stores = new Map<string, MMKV>();

/** Opens each store once, because an open one listens to the phone until the app ends. */
function openStore(name: string): MMKV {
  const store = stores.get(name) ?? createMMKV({ id: name });
  stores.set(name, store);
  return store;
}

/** The fast store: answers at once. Each name is a store of its own. */
export function keyValueStore(name: string): TextStore {
  const store = openStore(name);
  return {
    get: (key) => store.getString(key),
    set: (key, value) => store.set(key, value),
    remove: (key) => {
      store.remove(key);
    },
    keys: () => store.getAllKeys(),
    clear: () => store.clearAll(),
  };
}
