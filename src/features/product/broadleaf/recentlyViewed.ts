import { StorageService } from '@/storage/StorageService';
import { changeQueue } from '@/utils/changeQueue';

/** Limit for all shoppers of this phone together. */
const MAX_PRODUCTS = 10;
const GUEST = 'guest';

/** Two products may be opened at once: the second waits until the first has saved the list. */
const enqueue = changeQueue();

/** Adds an opened product. Known ones keep their place. */
export const storeRecentlyViewedProducts = (code: string, customerId = GUEST): Promise<void> =>
  enqueue(async () => {
    const viewedProducts = await StorageService.getRecentlyViewedProducts();
    if (!code || viewedProducts.some((one) => one.code === code && one.customerId === customerId)) return;
    await StorageService.saveRecentlyViewedProducts(
      [...viewedProducts, { code, customerId }].slice(-MAX_PRODUCTS),
    );
  });

/** Codes of the products that a shopper viewed, the newest first. */
export async function getRecentlyViewedCodes(customerId = GUEST): Promise<string[]> {
  const viewedProducts = await StorageService.getRecentlyViewedProducts();
  return viewedProducts
    .filter((one) => one.customerId === customerId)
    .map(({ code }) => code)
    .reverse();
}
