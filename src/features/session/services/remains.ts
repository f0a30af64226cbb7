import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const KEY = LocalStorageKeys.BUNDLE_RELOAD;

/**
 * Whether the phone still keeps something of a shopper whose session has ended. The mark outlives a restart: the next
 * start clears what the last one could not.
 */
export const remains = {
  areThere: async (): Promise<boolean> => (await LocalStorage.get(KEY)) === true,
  mark: (): Promise<void> => LocalStorage.set(KEY, true),
  areGone: (): Promise<void> => LocalStorage.remove(KEY),
};
