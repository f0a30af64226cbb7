import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** Longer than back ends need to close an ordered cart. One whose payment fails after that may be used again. */
const MEMORY_MS = 300_000;

const KEY = LocalStorageKeys.ORDERED_CARTS;

/** When each cart was ordered. Loaded once in each run. */
let orderTimes: Promise<Record<string, number>> | undefined;

const isRecent = (time = 0): boolean => Date.now() - time < MEMORY_MS;

async function loadOnce(): Promise<Record<string, number>> {
  orderTimes ??= LocalStorage.get<Record<string, number>>(KEY).then((times) => times ?? {});
  return orderTimes;
}

/** Carts that were just ordered on this phone. For a moment, the back end may still give them out with their goods. */
export const orderedCarts = {
  async add(...ids: string[]): Promise<void> {
    orderTimes = loadOnce().then((times) => ({
      ...Object.fromEntries(Object.entries(times).filter(([, time]) => isRecent(time))),
      ...Object.fromEntries(ids.filter(Boolean).map((id) => [id, Date.now()])),
    }));
    await LocalStorage.set(KEY, await orderTimes);
  },
  /** Starts again from what is stored. */
  reload(): void {
    orderTimes = undefined;
  },
  wasJustOrdered: async (id: string): Promise<boolean> => isRecent((await loadOnce())[id]),
};
