import { createMMKV } from 'react-native-mmkv';
import type { TextStore } from './StoreTypes';

/** The fast store: answers at once. Each name is a store of its own. */
export function keyValueStore(name: string): TextStore {
  const store = createMMKV({ id: name });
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
