import { asyncOver } from './asyncOver';
import { browserStore } from './browser/browserStore';
import type { AsyncTextStore } from './StoreTypes';

/** Each name is a store of its own. */
export const asyncStore = (name: string): AsyncTextStore => asyncOver(browserStore(`async-${name}`));
