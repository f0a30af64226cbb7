import { isFinalRefusal, isUnanswered } from '@/api/classifyFailure';
import { backEndReason } from '@/api/messageForShopper';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { getState } from '@/store/getState';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { sendCode } from '../codes/sendCode';
import type { Cart } from '../models/Cart';
import type { Tender } from '../models/Tender';
import { getTendersAndCodes } from '../models/tenders';
import { CartSelector } from '../state/CartSelector';
import { describeError } from './describeError';

const ALREADY_APPLIED = 'duplicate.voucher.code';
const CODE_KINDS: Tender['kind'][] = ['voucher', 'creditVoucher'];

/** A merge without an answer yet. It is stored, because the app may be closed meanwhile. */
interface SentMerge {
  guid: string;
  piecesBefore: number;
}
const KEY = LocalStorageKeys.UNANSWERED_MERGE;

/**
 * Called before other changes of the member's basket, which would look like the merge. They fail while the basket can't
 * be read: nobody would know whether the goods are merged, and they might be bought twice.
 */
export async function forgetSentMerge(readBasket: () => Promise<unknown>): Promise<void> {
  if (!(await LocalStorage.get(KEY))) return;
  await readBasket();
  await LocalStorage.remove(KEY);
}

const listCodes = (basket: Cart): string[] => [
  ...new Set(getTendersAndCodes(basket).flatMap(({ kind, id }) => (CODE_KINDS.includes(kind) && id) || [])),
];

/** Keeps a guest's codes for the merge. Nobody can read them any more after the sign-in. */
export async function saveGuestCodes(): Promise<void> {
  const basket = CartSelector.getBasketData(getState());
  if (!basket || shopperNow()) return;
  await LocalStorage.set(LocalStorageKeys.GUEST_CODES, { guid: basket.guid, codes: listCodes(basket) });
}

/** Applies promo codes to a basket that has the same goods as another one had. Names those that are refused. */
export async function applyCodesAgain(codes: readonly string[]): Promise<void> {
  for (const code of codes) {
    await sendCode(code).catch((error) => {
      if (backEndReason(error) !== ALREADY_APPLIED)
        AlertHelper.error({ title: code, message: describeError(error, 'checkOut:codeNotApplied') });
    });
  }
}

/**
 * Merges the guest's basket into the member's, which `countPieces` reads and stores. Back ends merge the goods, but not
 * the promo codes. After a lost answer, more pieces than before tell that the goods are merged.
 */
export async function mergeGuestBasket(
  guid: string,
  countPieces: () => Promise<number>,
  merge: () => Promise<void>,
): Promise<void> {
  const hasShopperChanged = rememberShopperNow();
  const sentMerge = await LocalStorage.get<SentMerge>(KEY);
  const pieces = await countPieces();
  const piecesBefore = sentMerge?.guid === guid ? sentMerge.piecesBefore : pieces;
  if (pieces <= piecesBefore) {
    await LocalStorage.set(KEY, { guid, piecesBefore });
    await merge().catch(async (error) => {
      if (!isFinalRefusal(error) && (await countPieces()) > piecesBefore) return;
      // After a time-out, the back end may still be merging.
      if (!isUnanswered(error)) await LocalStorage.remove(KEY);
      throw error;
    });
  }
  const guestCodes = await LocalStorage.get<{ guid: string; codes: string[] }>(LocalStorageKeys.GUEST_CODES);
  if (guestCodes?.guid === guid && !hasShopperChanged()) await applyCodesAgain(guestCodes.codes);
  // Last, so that the next start finishes what the end of the app has interrupted.
  await removeGuestCartFromLocalStorage();
  for (const key of [KEY, LocalStorageKeys.GUEST_CODES]) await LocalStorage.remove(key);
}
