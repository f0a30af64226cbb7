import { StorageService } from '@/storage/StorageService';
import { changeQueue } from '@/utils/changeQueue';

/** Limit for all shoppers of this phone together. */
const MOST = 10;
const GUEST = 'guest';

/** Two products may be opened at once: the second waits until the first has saved the list. */
const enqueue = changeQueue();

/** Adds an opened product. Known ones keep their place. */
export const storeRecentlyViewedProducts = (code: string, customerId = GUEST): Promise<void> =>
  enqueue(async () => {
    const viewed = await StorageService.getRecentlyViewedProducts();
    if (!code || viewed.some((one) => one.code === code && one.customerId === customerId)) return;
    await StorageService.saveRecentlyViewedProducts([...viewed, { code, customerId }].slice(-MOST));
  });

/** Recently viewed products as search filters, the oldest first; nothing when there are none. */
export async function getRecentlyViewedProducts(customerId = GUEST): Promise<string[] | undefined> {
  const viewed = await StorageService.getRecentlyViewedProducts();
  const own = viewed.filter((one) => one.customerId === customerId).map(({ code }) => `objectID:${code}`);
  return own.length > 0 ? own : undefined;
}
