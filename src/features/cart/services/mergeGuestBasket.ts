import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { getState } from '@/store/getState';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import type { Tender } from '../models/Tender';
import { getTendersAndCodes } from '../models/tenders';
import { CartSelector } from '../state/CartSelector';
import { continueInBasket } from './continueInBasket';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';
import { waitForOtherInstance } from './readRememberedCart';
import type { SavedCart } from './savedCarts';

const CODE_KINDS: Tender['kind'][] = ['voucher', 'creditVoucher'];

interface GuestCodes {
  guid: string;
  codes: string[];
}
const KEY = LocalStorageKeys.GUEST_CODES;

/** Keeps a guest's promo codes for the merge, which drops them. */
export async function saveGuestCodes(): Promise<void> {
  const basket = CartSelector.getBasketData(getState());
  if (!basket || shopperNow()) return;
  const codes = getTendersAndCodes(basket).flatMap(({ kind, id }) => (CODE_KINDS.includes(kind) && id) || []);
  const guestCodes: GuestCodes = { guid: basket.guid, codes: [...new Set(codes)] };
  await LocalStorage.set(KEY, guestCodes);
}

/**
 * Merges the guest's basket into the member's, with its promo codes and what was chosen for it. After a failure it stays
 * for the next try: back ends merge it once. `merge` resolves with false if the guest's cart no longer exists.
 */
export async function mergeGuestBasket(
  { code, guid }: SavedCart,
  merge: () => Promise<boolean>,
): Promise<void> {
  const hasShopperChanged = rememberShopperNow();
  // Without an answer, it may be merged as well: then its cart is missing, but not because it was ordered.
  let mayBeMerged = true;
  try {
    mayBeMerged = (await merge()) || (await waitForOtherInstance().then(merge));
  } finally {
    if (mayBeMerged) await ordersAwaitingOutcome.forgetOrderOf(guid);
  }
  const guestCodes = await LocalStorage.get<GuestCodes>(KEY);
  if (!hasShopperChanged()) await continueInBasket(code, guestCodes?.guid === guid ? guestCodes.codes : []);
  // Forgotten last: if the app is closed before, its next start finishes the merge.
  await removeGuestCartFromLocalStorage();
  await LocalStorage.remove(KEY);
}
