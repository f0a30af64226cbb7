import { isFinalRefusal, isUnanswered } from '@/api/classifyFailure';
import { backEndReason } from '@/api/messageForShopper';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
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

/** The guest's basket as it was last shown. */
let guestBasket: Cart | null = null;

/** A merge without an answer that the member's basket didn't show afterwards. */
let unansweredMerge: { key: string; piecesBefore: number; sentAt: number } | undefined;
/** Later, more pieces may be those of another phone. */
const LATEST_MERGE_MS = 60_000;

/** Called before other changes of the member's basket, which would look like the merge. */
export function forgetUnansweredMerge(): void {
  unansweredMerge = undefined;
}

const listCodes = (basket: Cart): string[] => [
  ...new Set(getTendersAndCodes(basket).flatMap(({ kind, id }) => (CODE_KINDS.includes(kind) && id) || [])),
];

/** Keeps what the shopper sees, before the member's basket takes its place. */
export function rememberGuestBasket(guid: string): void {
  const shownBasket = CartSelector.getBasketData(getState());
  if (shownBasket?.guid === guid) guestBasket = shownBasket;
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
  const key = `${guid} ${shopperNow()}`;
  const pieces = await countPieces();
  const earlierMerge = unansweredMerge?.key === key ? unansweredMerge : undefined;
  const isStillExpected = earlierMerge && Date.now() - earlierMerge.sentAt < LATEST_MERGE_MS;
  const piecesBefore = isStillExpected ? earlierMerge.piecesBefore : pieces;
  if (pieces <= piecesBefore) {
    unansweredMerge = { key, piecesBefore, sentAt: Date.now() };
    await merge().catch(async (error) => {
      if (!isFinalRefusal(error) && (await countPieces()) > piecesBefore) return;
      // After a time-out, the back end may still be merging.
      if (!isUnanswered(error)) unansweredMerge = undefined;
      throw error;
    });
  }
  unansweredMerge = undefined;
  const basket = guestBasket?.guid === guid ? guestBasket : undefined;
  guestBasket = null;
  await removeGuestCartFromLocalStorage();
  if (basket && !hasShopperChanged()) await applyCodesAgain(listCodes(basket));
}
