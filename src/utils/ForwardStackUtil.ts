import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { Logger } from './Logger';

const KEY = LocalStorageKeys.lastProductStack;

/** A product code, or an entry with its sku. */
type Product = string | { skuId: string };

/** A record that cannot be read must not keep a product from opening. */
async function readStack(): Promise<(Product | null)[] | null> {
  try {
    return await LocalStorage.get(KEY);
  } catch (error) {
    Logger.warn('Loading last products failed', error);
    return null;
  }
}

export const ForwardStackUtil = {
  /** Remembers the product last opened at the depth of the newest product stack. */
  async updateLocalLastProductStack(stack: unknown[] | undefined, product: Product): Promise<void> {
    const depth = stack?.length ?? 0;
    const products = (await readStack()) ?? [];
    if (depth > 0) products.length = depth;
    products[Math.max(depth - 1, 0)] = product;
    // The product page opens without waiting for the write.
    LocalStorage.set(KEY, products).catch((error) => Logger.warn('Last products not stored', error));
  },
};
