import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const KEY = LocalStorageKeys.BUNDLE_RELOAD;

/**
 * A mark that the phone still holds data of a shopper whose session has ended. It survives a restart, so that the
 * next start can finish clearing.
 */
export const leftoverData = {
  isMarked: async (): Promise<boolean> => (await LocalStorage.get(KEY)) === true,
  mark: (): Promise<void> => LocalStorage.set(KEY, true),
  unmark: (): Promise<void> => LocalStorage.remove(KEY),
};
