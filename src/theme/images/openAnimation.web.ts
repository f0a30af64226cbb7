import type { Animation } from './Animation';
import { assetAddress } from './openPicture';

/** The player fetches the document itself. */
export const openAnimation = (name: string): Animation => ({ uri: assetAddress(`animations/${name}.json`) });
