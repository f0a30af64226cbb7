import type { Task } from 'redux-saga';
import { call, cancel, fork, put, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { addOnce } from '@/features/cart/services/unansweredAdds';
import { UserActions } from '@/features/session/state/UserActions';
import { I18nService } from '@/i18n/I18nService';
import { CommonActions } from '@/store/CommonActions';
import { messageOf, request } from '@/store/request';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import type { GiftCardCart, GiftCardEntry } from '../models/GiftCardCart';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { amountsOf } from '../services/amountsOf';
import { GiftCardService } from '../services/GiftCardService';
import { GiftCardActions } from './GiftCardActions';
import { GiftCardSelector } from './GiftCardSelector';

/** Rejects a missing value with a general text; the log names it. */
function needed<Item>(item: Item | undefined, where: string): Item {
  if (item !== undefined && item !== '') return item;
  Logger.warn(`payload issue in ${where} api`);
  throw new Error(I18nService.t('common:genericError'));
}

/** Changes run one by one, because each may renumber the cards. */
const inTurn = changeQueue();

const fetchList = request(GiftCardActions.fetchGiftCardList, {
  call: async ({ cartId }) => {
    const id = needed(cartId, 'list');
    return inTurn(() => GiftCardService.giftCardList(id));
  },
});

/** Two cards that are added at once share the new cart. */
const openCart = singleFlight(() => GiftCardService.initGiftCardCart());

/** The cart of this purchase. The first card makes it. */
function* cartFor(): Generator<unknown, string, unknown> {
  const held = (yield select(GiftCardSelector.giftCardCart)) as GiftCardCart | null;
  if (held) return held.cartId;
  const cart = (yield call(openCart)) as GiftCardCart;
  yield put(GiftCardActions.cartOpened(cart));
  return cart.cartId;
}

const add = request(GiftCardActions.addGiftCard, {
  *call({ data }): Generator<unknown, void, never> {
    const wish = needed(data, 'add');
    const cartId: string = yield call(cartFor);
    const count: number = yield select(GiftCardSelector.giftCardTotalUnitCount);
    // A second press after a lost answer must not add the card twice.
    yield call(inTurn, () =>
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
  async call({ data, cartEntryNumber }, state) {
    const wish = needed(data, 'update');
    const entry = needed(cartEntryNumber, 'update');
    const cartId = needed(GiftCardSelector.giftCardCart(state)?.cartId, 'update');
    await inTurn(() => GiftCardService.updateGiftCard(cartId, entry, wish));
  },
});

const remove = request(GiftCardActions.deleteGiftCard, {
  async call({ cartId, cartEntryNumber }) {
    const id = needed(cartId, 'delete');
    const entry = needed(cartEntryNumber, 'delete');
    await inTurn(() => GiftCardService.deleteGiftCard(id, entry));
  },
});

async function copyCards(
  cartId: string,
  product: GiftCardProductDetail,
  entries: readonly GiftCardEntry[],
): Promise<void> {
  for (const { skinCode, basePrice, recipientName, recipientEmail, message } of entries) {
    const amounts = await amountsOf(product, skinCode);
    const amount = amounts.find(({ denomination }) => denomination.value === basePrice.value);
    const productCode = needed(amount?.productCode, 'add');
    const wish = { productCode, skinCode, recipientName, recipientEmail, message };
    await GiftCardService.addGiftCard(cartId, wish);
  }
}

/** A guest who signs in goes on with the chosen cards, in a cart of the shopper's own. */
function* keepCards(): Generator<unknown, void, unknown> {
  const product = (yield select(GiftCardSelector.giftCardProduct)) as GiftCardProductDetail | null;
  const entries = (yield select(GiftCardSelector.giftCardList)) as GiftCardEntry[] | null;
  if (!product || !entries?.length) return;
  try {
    const cart = (yield call(openCart)) as GiftCardCart;
    try {
      yield call(inTurn, () => copyCards(cart.cartId, product, entries));
    } finally {
      yield put(GiftCardActions.cartOpened(cart));
      yield put(GiftCardActions.fetchGiftCardList({ cartId: cart.cartId }));
    }
  } catch (error) {
    AlertHelper.error({ message: messageOf(error) });
  }
}

function* takeRequests(): Generator {
  yield takeEvery(UserActions.loginUserSuccess, keepCards);
  yield takeLatest(GiftCardActions.fetchGiftCardList, fetchList);
  yield takeEvery(GiftCardActions.addGiftCard, add);
  yield takeEvery(GiftCardActions.updateGiftCard, update);
  yield takeEvery(GiftCardActions.deleteGiftCard, remove);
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
