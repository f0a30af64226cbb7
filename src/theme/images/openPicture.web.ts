import { assetEdition } from './assetEdition';
import type { Picture } from './Picture';

/** The address of a file of `src/assets`, which the page's host serves as they are. */
export const assetAddress = (path: string): string => `${import.meta.env.BASE_URL}${path}?v=${assetEdition}`;

export const openPicture = (path: string, width: number, height: number): Picture => ({
  uri: assetAddress(path),
  width,
  height,
});
