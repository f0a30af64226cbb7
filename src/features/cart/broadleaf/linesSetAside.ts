import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { changeQueue } from '@/utils/changeQueue';
import type { CartItem } from './BroadleafCart';

const KEY = LocalStorageKeys.BL_DELETED_CARTITEMS;

const inTurn = changeQueue();

const read = async (): Promise<CartItem[]> => (await LocalStorage.get<CartItem[]>(KEY)) ?? [];

const replace = (skus: readonly string[], items: readonly CartItem[] = []): Promise<void> =>
  inTurn(async () => {
    const held = await read();
    const next = [...held.filter(({ sku }) => !skus.includes(sku)), ...items];
    if (next.length > 0) await LocalStorage.set(KEY, next);
    else if (held.length > 0) await LocalStorage.remove(KEY);
  });

/** Lines that had to leave the cart because they can't come the way that an order comes. Kept on this phone. */
export const linesSetAside = {
  read,
  keep: (items: readonly CartItem[]): Promise<void> =>
    replace(
      items.map(({ sku }) => sku),
      items,
    ),
  /** Articles that are in the cart again, or can't be had any more. */
  strikeOff: (skus: readonly string[]): Promise<void> => replace(skus),
};
