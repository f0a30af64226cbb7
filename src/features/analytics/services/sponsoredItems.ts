import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { changeQueue } from '@/utils/changeQueue';

const KEY = LocalStorageKeys.FCC_PRODUCT_INFO;
const inTurn = changeQueue();

async function all(): Promise<string[]> {
  const kept = await LocalStorage.get(KEY).catch(() => null);
  return Array.isArray(kept) ? kept : [];
}

/** Products to which an advertisement has led the shopper. */
export const sponsoredItems = {
  note: (productId: string): Promise<void> =>
    inTurn(async () => {
      const known = await all();
      if (!known.includes(productId)) await LocalStorage.set(KEY, [...known, productId]);
    }),
  async isAmong(items: readonly { productId?: string }[]): Promise<boolean> {
    const known = await all();
    return items.some(({ productId }) => productId !== undefined && known.includes(productId));
  },
  forget: (): Promise<void> => LocalStorage.set(KEY, []),
};
