import { browserStore } from './browser/browserStore';
import type { TextStore } from './StoreTypes';

/** The fast store: answers at once. Each name is a store of its own. */
export const keyValueStore = (name: string): TextStore => browserStore(`kv-${name}`);
