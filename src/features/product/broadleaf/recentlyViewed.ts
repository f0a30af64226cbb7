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
    const viewedProducts = await StorageService.getRecentlyViewedProducts();
    if (!code || viewedProducts.some((one) => one.code === code && one.customerId === customerId)) return;
    await StorageService.saveRecentlyViewedProducts([...viewedProducts, { code, customerId }].slice(-MOST));
  });

/** Recently viewed products as search filters, the oldest first; nothing when there are none. */
export async function getRecentlyViewedProducts(customerId = GUEST): Promise<string[] | undefined> {
  const viewedProducts = await StorageService.getRecentlyViewedProducts();
  const filters = viewedProducts
    .filter((one) => one.customerId === customerId)
    .map(({ code }) => `objectID:${code}`);
  return filters.length > 0 ? filters : undefined;
}
