import type { Task } from 'redux-saga';
import { call, cancel, fork, put, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { isFinalRefusal } from '@/api/classifyFailure';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { isReadCartMissing } from '@/features/cart/missingCart';
import { readLatest } from '@/features/cart/services/readLatest';
import { throwIfCartLocked } from '@/features/cart/services/throwIfCartLocked';
import { sendUnlessAdded } from '@/features/cart/services/unansweredAdds';
import { UserActions } from '@/features/session/state/UserActions';
import { I18nService } from '@/i18n/I18nService';
import { copyWith } from '@/models/model';
import { CommonActions } from '@/store/CommonActions';
import { getState } from '@/store/getState';
import { request } from '@/store/request';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import { keepOrder } from '@/utils/keepOrder';
import { wordsOf } from '@/utils/matchesSearch';
import { singleFlight } from '@/utils/singleFlight';
import type { EntryNumber, GiftCardCart, GiftCardEntry, GiftCardListResponse } from '../models/GiftCardCart';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { GiftCardService } from '../services/GiftCardService';
import { loadAmounts } from '../services/loadAmounts';
import { type CardChange, GiftCardActions, type NewGiftCard } from './GiftCardActions';
import { GiftCardSelector } from './GiftCardSelector';

/** Changes run one by one, because each may renumber the cards. */
const inTurn = changeQueue();

const changeCartUnlessLocked = (cartId: string, change: () => Promise<unknown>): Promise<unknown> =>
  inTurn(async () => {
    await throwIfCartLocked(cartId);
    return change();
  });

type ChosenCard = GiftCardEntry | NewGiftCard;

const countCards = () => GiftCardSelector.chosenCards(getState())?.length ?? 0;

/** The cards' recipients and messages in any order. Back ends tidy up what was typed. */
const describeCards = (cards: readonly ChosenCard[] | null): string =>
  (cards ?? [])
    .map((card) => wordsOf([card.recipientName, card.recipientEmail, card.message].join(' ')).join(' '))
    .sort()
    .join();

/** The cards as they are after the last change. With older numbers, the next one could hit another card. */
const loadCardList = (cartId: string): Promise<GiftCardListResponse> =>
  readLatest(
    () => GiftCardService.loadCardList(cartId),
    ({ giftCardEntries }) =>
      describeCards(giftCardEntries) === describeCards(GiftCardSelector.chosenCards(getState())),
  );

/** The request to buy a listed card once more; nothing when it is no longer sold. */
async function copyCardEntry(
  product: GiftCardProductDetail,
  { skinCode, basePrice, recipientName, recipientEmail, message }: GiftCardEntry,
): Promise<NewGiftCard | undefined> {
  const amounts = await loadAmounts(product, skinCode);
  const amount = amounts.find(({ denomination }) => denomination.value === basePrice.value);
  return amount && { productCode: amount.productCode, skinCode, recipientName, recipientEmail, message };
}

/** Adds a card to a new cart. False when the back end refuses it, or the card is no longer sold. */
async function tryToAddCard(
  cartId: string,
  product: GiftCardProductDetail,
  card: ChosenCard,
): Promise<boolean> {
  try {
    const newCard = 'productCode' in card ? card : await copyCardEntry(product, card);
    if (newCard) await GiftCardService.addGiftCard(cartId, newCard);
    return newCard !== undefined;
  } catch (error) {
    if (isFinalRefusal(error)) return false;
    throw error;
  }
}

/** Some shops give a member the last cart again, with cards that were given up or are about to be added once more. */
async function emptyCart(cartId: string): Promise<void> {
  const { giftCardEntries } = await GiftCardService.loadCardList(cartId);
  if (giftCardEntries.length > 0) await throwIfCartLocked(cartId);
  // From the end, because a removal may renumber the cards behind it.
  const numbers = giftCardEntries.map(({ cartEntryNumber }) => cartEntryNumber);
  for (const number of numbers.sort((one, other) => Number(other) - Number(one)))
    await GiftCardService.deleteGiftCard(cartId, number);
}

/**
 * Creates a cart with the cards that a guest had chosen before signing in. If that fails halfway, the next try begins
 * anew, so that no card is bought twice. Calls meanwhile wait for the same cart.
 */
const createCart = singleFlight(
  async (product: GiftCardProductDetail, cardsToAdd: readonly ChosenCard[] | null) => {
    const cart = await GiftCardService.createCart();
    await emptyCart(cart.cartId);
    if (!cardsToAdd) return { cart };
    const refusedNames: string[] = [];
    for (const card of cardsToAdd) {
      if (!(await tryToAddCard(cart.cartId, product, card))) refusedNames.push(card.recipientName);
    }
    const cards = await GiftCardService.loadCardList(cart.cartId);
    const message = refusedNames
      .map((name) => I18nService.t('giftCard:discardGiftCardInfo', { name }))
      .join('\n');
    if (message) AlertHelper.error({ message });
    return { cart, cards };
  },
  // Not shared with a later purchase, nor with another shopper.
  (_, cardsToAdd) => cardsToAdd ?? shopperNow(),
);

/** Returns the id of this purchase's cart. The first card creates it. */
function* getOrCreateCart(): Generator<unknown, string, never> {
  const openedCart = (yield select(GiftCardSelector.giftCardCart)) as GiftCardCart | null;
  if (openedCart) return openedCart.cartId;
  const chosenCards = (yield select(GiftCardSelector.chosenCards)) as ChosenCard[] | null;
  const formerCart = (yield select(GiftCardSelector.formerCart)) as GiftCardCart | null;
  // Cards that may be ordered already must not be paid again.
  if (chosenCards && formerCart) yield call(throwIfCartLocked, formerCart.cartId);
  const hasShopperChanged = rememberShopperNow();
  const { cart, cards }: Awaited<ReturnType<typeof createCart>> = yield call(
    createCart,
    yield select(GiftCardSelector.giftCardProduct),
    chosenCards,
  );
  if (!hasShopperChanged()) yield put(GiftCardActions.cartOpened(cart, cards));
  return cart.cartId;
}

/** Sends a request for this purchase's cart. If that is gone, a new one gets its cards, and the request. */
function* callWithCart<Answer>(send: (cartId: string) => Promise<Answer>): Generator<unknown, Answer, never> {
  const hasShopperChanged = rememberShopperNow();
  const cartId = yield* getOrCreateCart();
  try {
    return yield call(send, cartId);
  } catch (error) {
    if (!isReadCartMissing(error) || hasShopperChanged()) throw error;
    // The refusal may concern the card that was to be added.
    const isCartMissing: boolean = yield call(() =>
      GiftCardService.loadCardList(cartId).then(() => false, isReadCartMissing),
    );
    if (!isCartMissing) throw error;
  }
  yield put(GiftCardActions.cartExpired());
  return yield call(send, yield* getOrCreateCart());
}

const refusal = () => new Error(I18nService.t('common:genericError'));

const loadOrCreateCart = request(GiftCardActions.loadOrCreateCart, {
  *call(): Generator<unknown, GiftCardListResponse, never> {
    if (yield select(GiftCardSelector.isEmpty)) throw refusal();
    const list = yield* callWithCart((cartId) => inTurn(() => loadCardList(cartId)));
    const shownCards = GiftCardSelector.giftCardList(getState()) ?? [];
    const giftCardEntries = keepOrder(list.giftCardEntries, shownCards, (card) => card.cartEntryNumber);
    return copyWith(list, { giftCardEntries });
  },
});

const toCardChangedAction = (_: unknown, change: CardChange) => GiftCardActions.cardChanged(change);

const addCard = request(GiftCardActions.addGiftCard, {
  success: toCardChangedAction,
  *call({ data }): Generator<unknown, void, never> {
    // A second press after a lost response must not add the card twice.
    yield* callWithCart((cartId) =>
      changeCartUnlessLocked(cartId, () =>
        sendUnlessAdded(
          {
            key: JSON.stringify([cartId, data]),
            quantity: 1,
            getCartId: () => cartId,
            countShownPieces: countCards,
            reloadAndCountPieces: async () =>
              (await GiftCardService.loadCardList(cartId)).giftCardEntries.length,
          },
          () => GiftCardService.addGiftCard(cartId, data),
        ),
      ),
    );
  },
});

/** A card without a number is refused: any other card could be hit. */
async function changeCard(
  cartEntryNumber: EntryNumber,
  change: (cartId: string) => Promise<void>,
): Promise<void> {
  const cart = GiftCardSelector.giftCardCart(getState());
  if (!cart || cartEntryNumber === '') throw refusal();
  await changeCartUnlessLocked(cart.cartId, () => change(cart.cartId));
}

const updateCard = request(GiftCardActions.updateGiftCard, {
  success: toCardChangedAction,
  call: ({ data, cartEntryNumber }) =>
    changeCard(cartEntryNumber, (cartId) => GiftCardService.updateGiftCard(cartId, cartEntryNumber, data)),
});

const removeCard = request(GiftCardActions.deleteGiftCard, {
  success: toCardChangedAction,
  call: ({ cartEntryNumber }) =>
    changeCard(cartEntryNumber, (cartId) => GiftCardService.deleteGiftCard(cartId, cartEntryNumber)),
});

/** Copies the chosen cards into a cart of the shopper, who can't open the guest's cart. */
function* moveCardsToNewCart(): Generator<unknown, void, boolean> {
  if (!(yield select(GiftCardSelector.isEmpty))) yield put(GiftCardActions.loadOrCreateCart({}));
}

function* takeRequests(): Generator {
  yield takeEvery(UserActions.loginUserSuccess, moveCardsToNewCart);
  yield takeLatest(GiftCardActions.loadOrCreateCart, loadOrCreateCart);
  yield takeEvery(GiftCardActions.addGiftCard, addCard);
  yield takeEvery(GiftCardActions.updateGiftCard, updateCard);
  yield takeEvery(GiftCardActions.deleteGiftCard, removeCard);
  // Some may be left of a purchase that has ended.
  yield* moveCardsToNewCart();
}

/** Cancels the requests of a purchase when it ends. */
export function* watchGiftCard(): Generator<unknown, void, Task> {
  while (true) {
    const requests = yield fork(takeRequests);
    yield take([GiftCardActions.forgetGiftCards, CommonActions.resetUserState]);
    yield cancel(requests);
  }
}
