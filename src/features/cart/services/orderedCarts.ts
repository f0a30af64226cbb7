import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

/** Longer than back ends need to close an ordered cart. One whose payment fails after that may be used again. */
const MEMORY_MS = 300_000;

const KEY = LocalStorageKeys.ORDERED_CARTS;

const orderTimes = new Map<string, number>();
/** Resolves once the carts of the last run are among them. */
let loading: Promise<void> | undefined;

const isRecent = (id: string): boolean => Date.now() - (orderTimes.get(id) ?? 0) < MEMORY_MS;

async function load(): Promise<void> {
  const stored = (await LocalStorage.get<Record<string, number>>(KEY)) ?? {};
  for (const [id, time] of Object.entries(stored)) if (!orderTimes.has(id)) orderTimes.set(id, time);
}

const loadOnce = (): Promise<void> => {
  loading ??= load();
  return loading;
};

async function save(): Promise<void> {
  await loadOnce();
  const lastOrders = [...orderTimes].filter(([id]) => isRecent(id));
  await LocalStorage.set(KEY, Object.fromEntries(lastOrders));
}

/** Carts that were just ordered on this phone. For a moment, the back end may still give them out with their goods. */
export const orderedCarts = {
  add(...ids: string[]): void {
    for (const id of ids) orderTimes.set(id, Date.now());
    save().catch(() => {});
  },
  /** Starts again from what is stored. */
  reload(): void {
    orderTimes.clear();
    loading = undefined;
  },
  wasOrdered: (id: string): boolean => orderTimes.has(id),
  async wasJustOrdered(id: string): Promise<boolean> {
    await loadOnce();
    return isRecent(id);
  },
};
