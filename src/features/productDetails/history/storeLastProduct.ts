import type { StackEntry } from '@/features/product/state/ProductActions';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const KEY = LocalStorageKeys.lastProductStack;

/** Stores the last opened product of the newest list, at that list's index. */
export async function storeLastProduct(stack: unknown[] | undefined, product: StackEntry): Promise<void> {
  const depth = stack?.length ?? 0;
  const products = (await LocalStorage.get<(StackEntry | null)[]>(KEY)) ?? [];
  if (depth > 0) products.length = depth;
  products[Math.max(depth - 1, 0)] = product;
  // The product page opens without waiting for the write.
  LocalStorage.set(KEY, products);
}
