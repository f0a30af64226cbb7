import { asyncOver } from './asyncOver';
import { browserStore } from './browser/browserStore';
import type { AsyncTextStore } from './StoreTypes';

/** Each name is a store of its own. */
export const asyncStore = (name: string): AsyncTextStore => asyncOver(browserStore(`async-${name}`));

/** The one store that the library had in earlier releases of the app. */
export const legacyStore: AsyncTextStore = asyncOver(browserStore('async'));
