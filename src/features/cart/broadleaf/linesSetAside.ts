import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import type { CartItem } from './BroadleafCart';

const KEY = LocalStorageKeys.BL_DELETED_CARTITEMS;

const inTurn = changeQueue();

/** A line that was set aside. Whoever signs in takes over those of the guest. */
type Line = CartItem & { shopper?: string };

const all = async (): Promise<Line[]> => (await LocalStorage.get<Line[]>(KEY)) ?? [];
const isOwn = ({ shopper }: Line): boolean => !shopper || shopper === shopperNow();

const change = (to: (held: Line[]) => Line[]): Promise<void> =>
  inTurn(async () => {
    const held = await all();
    const next = to(held);
    if (next.length > 0) await LocalStorage.set(KEY, next);
    else if (held.length > 0) await LocalStorage.remove(KEY);
  });

const replace = (skus: readonly string[], items: readonly CartItem[] = []): Promise<void> =>
  change((held) => [
    ...held.filter((line) => !isOwn(line) || !skus.includes(line.sku)),
    ...items.map((item) => ({ ...item, shopper: shopperNow() })),
  ]);

/**
 * Lines that had to leave the cart because they don't fit its way of delivery. This phone keeps them for their
 * shopper, who finds them again after signing out and in.
 */
export const linesSetAside = {
  read: async (): Promise<CartItem[]> => (await all()).filter(isOwn),
  keep: (items: readonly CartItem[]): Promise<void> =>
    replace(
      items.map(({ sku }) => sku),
      items,
    ),
  /** Forgets articles that are in the cart again, or no longer available. */
  strikeOff: (skus: readonly string[]): Promise<void> => replace(skus),
  /** Lines of guests belong to the guest's basket, which ends with the session. */
  forgetGuest: (): Promise<void> => change((held) => held.filter(({ shopper }) => shopper)),
};
