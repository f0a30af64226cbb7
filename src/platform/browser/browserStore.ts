import type { TextStore } from '../StoreTypes';
import { visit } from './visit';

/**
 * A named compartment of the browser's storage. Every concept is an app of its own on a phone, so each has
 * its own data here too.
 */
export function browserStore(name: string, concept: string = visit.concept): TextStore {
  const prefix = `${concept}/${name}/`;
  const storage = globalThis.localStorage;
  const store: TextStore = {
    // The build has no browser, but draws the launch screens.
    get: (key) => storage?.getItem(prefix + key) ?? undefined,
    set: (key, value) => storage.setItem(prefix + key, value),
    remove: (key) => storage.removeItem(prefix + key),
    keys: () =>
      Object.keys(storage)
        .filter((key) => key.startsWith(prefix))
        .map((key) => key.slice(prefix.length)),
    clear: () => store.keys().forEach(store.remove),
  };
  return store;
}
