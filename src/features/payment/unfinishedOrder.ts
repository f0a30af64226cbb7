import type { OrderWish } from '@/features/orders/services/OrderGatewayTypes';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/visit';

const KEY = LocalStorageKeys.UNFINISHED_ORDER;

interface Note {
  wish: OrderWish;
  shopper: string;
  sentAt: number;
}

/** An order that was sent and not yet heard of. Whoever closes the app in between is told with the next start. */
export const unfinishedOrder = {
  note: (wish: OrderWish): Promise<void> =>
    LocalStorage.set(KEY, { wish, shopper: shopperNow(), sentAt: Date.now() } satisfies Note),
  forget: (): Promise<void> => LocalStorage.remove(KEY),
  /** Another shopper's is nobody's business. */
  async find(): Promise<Note | undefined> {
    const note = await LocalStorage.get<Note>(KEY);
    return note?.shopper === shopperNow() ? note : undefined;
  },
};
