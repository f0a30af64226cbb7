import { isFinalRefusal } from '@/api/classifyFailure';
import { backEndReason } from '@/api/messageForShopper';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { getState } from '@/store/getState';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { pollUntil } from '@/utils/pollUntil';
import { sendCode } from '../codes/codeCalls';
import type { Cart } from '../models/Cart';
import { flattenEntries } from '../models/entrySections';
import type { Tender } from '../models/Tender';
import { getTendersAndCodes } from '../models/tenders';
import { CartSelector } from '../state/CartSelector';
import { describeError } from './describeError';
import { ordersAwaitingOutcome } from './ordersAwaitingOutcome';

const ALREADY_APPLIED = 'duplicate.voucher.code';
const CODE_KINDS: Tender['kind'][] = ['voucher', 'creditVoucher'];

/** What a merge has to know of the guest's basket. Nobody can read it any more after the sign-in. */
interface GuestBasket {
  guid: string;
  codes: string[];
  articleIds?: string[];
  /** Pieces of these articles in the member's basket before a merge that has no answer yet. */
  piecesBefore?: number;
}
const KEY = LocalStorageKeys.GUEST_CODES;

const listCodes = (basket: Cart): string[] => [
  ...new Set(getTendersAndCodes(basket).flatMap(({ kind, id }) => (CODE_KINDS.includes(kind) && id) || [])),
];

/** Keeps a guest's codes and articles for the merge. */
export async function saveGuestBasket(): Promise<void> {
  const basket = CartSelector.getBasketData(getState());
  if (!basket || shopperNow()) return;
  const articleIds = flattenEntries(basket.entries).map(({ articleId }) => articleId);
  const guestBasket: GuestBasket = { guid: basket.guid, codes: listCodes(basket), articleIds };
  await LocalStorage.set(KEY, guestBasket);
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

/** Counts the pieces of these articles, or of all if none are known. */
const countPieces = (basket: Cart | undefined, articleIds: readonly string[] = []): number =>
  flattenEntries(basket?.entries)
    .filter(({ articleId }) => articleIds.length === 0 || articleIds.includes(articleId))
    .reduce((count, { quantity }) => count + quantity, 0);

/**
 * Called before other changes of the member's basket, which would look like the merge. They fail while the basket can't
 * be read: nobody would know whether the goods are merged, and they might be bought twice.
 */
export async function forgetUnmadeMerge(readBasket: () => Promise<Cart>): Promise<void> {
  const guestBasket = await LocalStorage.get<GuestBasket>(KEY);
  if (guestBasket?.piecesBefore === undefined) return;
  const pieces = countPieces(await readBasket(), guestBasket.articleIds);
  if (pieces <= guestBasket.piecesBefore)
    await LocalStorage.set(KEY, { ...guestBasket, piecesBefore: undefined });
}

/**
 * Merges the guest's basket into the member's, which `readBasket` reads and stores. Back ends merge the goods, but not
 * the promo codes. After a lost answer, more pieces of the guest's articles than before tell that the goods are merged:
 * another phone may have added others.
 */
export async function mergeGuestBasket(
  guid: string,
  readBasket: () => Promise<Cart | undefined>,
  merge: () => Promise<void>,
): Promise<void> {
  const hasShopperChanged = rememberShopperNow();
  const savedBasket = await LocalStorage.get<GuestBasket>(KEY);
  const guestBasket = savedBasket?.guid === guid ? savedBasket : { guid, codes: [] };
  const countPiecesNow = async () => countPieces(await readBasket(), guestBasket.articleIds);
  const pieces = await countPiecesNow();
  const { piecesBefore = pieces } = guestBasket;
  const isMerged = (count = 0) => count > piecesBefore;
  if (!isMerged(pieces)) {
    await LocalStorage.set(KEY, { ...guestBasket, piecesBefore });
    await ordersAwaitingOutcome.forgetOrderOf(guid);
    await merge().catch(async (error) => {
      if (isFinalRefusal(error)) await LocalStorage.set(KEY, guestBasket);
      else if (isMerged(await pollUntil(countPiecesNow, isMerged, 2))) return;
      throw error;
    });
  }
  if (!hasShopperChanged()) await applyCodesAgain(guestBasket.codes);
  // Last, so that the next start finishes what the end of the app has interrupted.
  await removeGuestCartFromLocalStorage();
  await LocalStorage.remove(KEY);
}
