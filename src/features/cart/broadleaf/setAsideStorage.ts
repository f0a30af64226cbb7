import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import type { CartItem } from './BroadleafCart';

const KEY = LocalStorageKeys.BL_DELETED_CARTITEMS;

const enqueue = changeQueue();

/** A line that was set aside. Whoever signs in takes over those of the guest. */
type Line = CartItem & { shopper?: string };

const readAllLines = async (): Promise<Line[]> => (await LocalStorage.get<Line[]>(KEY)) ?? [];
const isOfCurrentShopper = ({ shopper }: Line): boolean => !shopper || shopper === shopperNow();

const updateLines = (update: (lines: Line[]) => Line[]): Promise<void> =>
  enqueue(async () => {
    const lines = await readAllLines();
    const remainingLines = update(lines);
    if (remainingLines.length > 0) await LocalStorage.set(KEY, remainingLines);
    else if (lines.length > 0) await LocalStorage.remove(KEY);
  });

const replaceLines = (skus: readonly string[], items: readonly CartItem[] = []): Promise<void> =>
  updateLines((lines) => [
    ...lines.filter((line) => !isOfCurrentShopper(line) || !skus.includes(line.sku)),
    ...items.map((item) => ({ ...item, shopper: shopperNow() })),
  ]);

/**
 * Lines that had to leave the cart because they don't fit its way of delivery. This phone keeps them for their
 * shopper, who finds them again after signing out and in.
 */
export const setAsideStorage = {
  read: async (): Promise<CartItem[]> => (await readAllLines()).filter(isOfCurrentShopper),
  add: (items: readonly CartItem[]): Promise<void> =>
    replaceLines(
      items.map(({ sku }) => sku),
      items,
    ),
  /** Forgets articles that are in the cart again, or no longer available. */
  remove: (skus: readonly string[]): Promise<void> => replaceLines(skus),
  /** Lines of guests belong to the guest's basket, which ends with the session. */
  forgetGuestLines: (): Promise<void> => updateLines((lines) => lines.filter(({ shopper }) => shopper)),
};
