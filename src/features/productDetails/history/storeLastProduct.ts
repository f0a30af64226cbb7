import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const KEY = LocalStorageKeys.lastProductStack;

/** Stores the last opened product of the newest list, at that list's index. Broadleaf's are marked as skus. */
export async function storeLastProduct(stack: unknown[] | undefined, product: string): Promise<void> {
  const depth = stack?.length ?? 0;
  const products = (await LocalStorage.get<unknown[]>(KEY)) ?? [];
  if (depth > 0) products.length = depth;
  products[Math.max(depth - 1, 0)] = isHybris ? product : { skuId: product };
  // The product page opens without waiting for the write.
  LocalStorage.set(KEY, products);
}
