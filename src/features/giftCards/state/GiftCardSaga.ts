import type { Task } from 'redux-saga';
import { call, cancel, fork, put, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { refuseWhileOrdered } from '@/features/cart/services/refuseWhileOrdered';
import { addOnce, isRefused } from '@/features/cart/services/unansweredAdds';
import { UserActions } from '@/features/session/state/UserActions';
import { I18nService } from '@/i18n/I18nService';
import { CommonActions } from '@/store/CommonActions';
import { request } from '@/store/request';
import { rememberShopper, shopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import type { GiftCardCart, GiftCardEntry, GiftCardListResponse } from '../models/GiftCardCart';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { amountsOf } from '../services/amountsOf';
import { GiftCardService } from '../services/GiftCardService';
import { GiftCardActions, type NewGiftCard, type UpdateGiftCard } from './GiftCardActions';
import { GiftCardSelector } from './GiftCardSelector';

/** Rejects a missing value with a general text; the log names it. */
function needed<Item>(item: Item | undefined, where: string): Item {
  if (item !== undefined && item !== '') return item;
  Logger.warn(`payload issue in ${where} api`);
  throw new Error(I18nService.t('common:genericError'));
}

/** Changes run one by one, because each may renumber the cards. */
const inTurn = changeQueue();

const change = (cartId: string, work: () => Promise<unknown>): Promise<unknown> =>
  inTurn(async () => {
    await refuseWhileOrdered(cartId);
    return work();
  });

type ChosenCard = GiftCardEntry | NewGiftCard;

/** A card of the list as it is asked for; nothing when it is no longer sold. */
async function wishOf(
  product: GiftCardProductDetail,
  { skinCode, basePrice, recipientName, recipientEmail, message }: GiftCardEntry,
): Promise<NewGiftCard | undefined> {
  const amounts = await amountsOf(product, skinCode);
  const amount = amounts.find(({ denomination }) => denomination.value === basePrice.value);
  return amount && { productCode: amount.productCode, skinCode, recipientName, recipientEmail, message };
}

/** Puts a card into a new cart. False when the back end refuses it. */
async function putIntoCart(
  cartId: string,
  product: GiftCardProductDetail,
  card: ChosenCard,
): Promise<boolean> {
  try {
    const wish = 'productCode' in card ? card : await wishOf(product, card);
    if (wish) await GiftCardService.addGiftCard(cartId, wish);
    return wish !== undefined;
  } catch (error) {
    if (isRefused(error)) return false;
    throw error;
  }
}

/**
 * Opens a cart with the cards that a guest had chosen before signing in. If that fails halfway, the cart is given up
 * and the next try fills a new one, so that no card is bought twice. Calls meanwhile wait for the same cart.
 */
const openCart = singleFlight(
  async (product: GiftCardProductDetail, chosen: readonly ChosenCard[] | null) => {
    const cart = await GiftCardService.initGiftCardCart();
    if (!chosen) return { cart };
    const refused: string[] = [];
    for (const card of chosen) {
      if (!(await putIntoCart(cart.cartId, product, card))) refused.push(card.recipientName);
    }
    const cards = await GiftCardService.giftCardList(cart.cartId);
    const message = refused.map((name) => I18nService.t('giftCard:discardGiftCardInfo', { name })).join('\n');
    if (message) AlertHelper.error({ message });
    return { cart, cards };
  },
  // Not shared with a later purchase, nor with another shopper.
  (_, chosen) => chosen ?? shopperNow(),
);

/** Id of the cart of this purchase. The first card creates the cart. */
function* cartFor(): Generator<unknown, string, never> {
  const held = (yield select(GiftCardSelector.giftCardCart)) as GiftCardCart | null;
  if (held) return held.cartId;
  const chosen = (yield select(GiftCardSelector.chosenCards)) as ChosenCard[] | null;
  const former = (yield select(GiftCardSelector.formerCart)) as GiftCardCart | null;
  // Cards that may be ordered already must not be paid again.
  if (chosen && former) yield call(refuseWhileOrdered, former.cartId);
  const hasShopperChanged = yield* rememberShopper();
  const { cart, cards }: Awaited<ReturnType<typeof openCart>> = yield call(
    openCart,
    yield select(GiftCardSelector.giftCardProduct),
    chosen,
  );
  if (!(yield* hasShopperChanged())) yield put(GiftCardActions.cartOpened(cart, cards));
  return cart.cartId;
}

const fetchList = request(GiftCardActions.fetchGiftCardList, {
  *call({ cartId }): Generator<unknown, GiftCardListResponse, never> {
    const isEmpty: boolean = yield select(GiftCardSelector.isEmpty);
    const id: string = cartId || isEmpty ? needed(cartId, 'list') : yield* cartFor();
    return yield call(inTurn, () => GiftCardService.giftCardList(id));
  },
});

const noteChange = (_: unknown, change: UpdateGiftCard) => GiftCardActions.cardChanged(change);

const add = request(GiftCardActions.addGiftCard, {
  success: noteChange,
  *call({ data }): Generator<unknown, void, never> {
    const wish = needed(data, 'add');
    const cartId = yield* cartFor();
    const count: number = yield select(GiftCardSelector.giftCardTotalUnitCount);
    // A second press after a lost answer must not add the card twice.
    yield call(change, cartId, () =>
      addOnce(
        {
          wish: JSON.stringify([cartId, wish]),
          quantity: 1,
          seen: () => count,
          known: () => count,
          count: async () => (await GiftCardService.giftCardList(cartId)).totalUnitCount,
        },
        () => GiftCardService.addGiftCard(cartId, wish),
      ),
    );
  },
});

const update = request(GiftCardActions.updateGiftCard, {
  success: noteChange,
  async call({ data, cartEntryNumber }, state) {
    const wish = needed(data, 'update');
    const entry = needed(cartEntryNumber, 'update');
    const cartId = needed(GiftCardSelector.giftCardCart(state)?.cartId, 'update');
    await change(cartId, () => GiftCardService.updateGiftCard(cartId, entry, wish));
  },
});

const remove = request(GiftCardActions.deleteGiftCard, {
  success: noteChange,
  async call({ cartId, cartEntryNumber }) {
    const id = needed(cartId, 'delete');
    const entry = needed(cartEntryNumber, 'delete');
    await change(id, () => GiftCardService.deleteGiftCard(id, entry));
  },
});

/** Moves the chosen cards into a cart of the shopper, who can't open the guest's cart. */
function* keepCards(): Generator<unknown, void, boolean> {
  if (!(yield select(GiftCardSelector.isEmpty))) yield put(GiftCardActions.fetchGiftCardList({}));
}

function* takeRequests(): Generator {
  yield takeEvery(UserActions.loginUserSuccess, keepCards);
  yield takeLatest(GiftCardActions.fetchGiftCardList, fetchList);
  yield takeEvery(GiftCardActions.addGiftCard, add);
  yield takeEvery(GiftCardActions.updateGiftCard, update);
  yield takeEvery(GiftCardActions.deleteGiftCard, remove);
  // Some may be left of a purchase that has ended.
  yield* keepCards();
}

/** Cancels the requests of a purchase when it ends. */
export function* watchGiftCard(): Generator<unknown, void, Task> {
  while (true) {
    const requests = yield fork(takeRequests);
    yield take([
      GiftCardActions.forgetGiftCards,
      CommonActions.resetProductState,
      CommonActions.resetUserState,
    ]);
    yield cancel(requests);
  }
}
