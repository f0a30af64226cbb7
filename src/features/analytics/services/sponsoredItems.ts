import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { changeQueue } from '@/utils/changeQueue';

const KEY = LocalStorageKeys.FCC_PRODUCT_INFO;
const enqueue = changeQueue();

const readIds = async (): Promise<string[]> => (await LocalStorage.get<string[]>(KEY)) ?? [];

/** Products to which an advertisement has led the shopper. */
export const sponsoredItems = {
  note: (productId: string): Promise<void> =>
    enqueue(async () => {
      const ids = await readIds();
      if (!ids.includes(productId)) await LocalStorage.set(KEY, [...ids, productId]);
    }),
  async isAmong(items: readonly { productId?: string }[]): Promise<boolean> {
    const ids = await readIds();
    return items.some(({ productId }) => productId !== undefined && ids.includes(productId));
  },
  forget: (): Promise<void> => LocalStorage.set(KEY, []),
};
