import type { Task } from 'redux-saga';
import { call, cancel, fork, put, select, take, takeEvery, takeLatest } from 'redux-saga/effects';
import type { RootState } from '@/app/store/createStore';
import { addOnce } from '@/features/cart/services/unansweredAdds';
import { I18nService } from '@/i18n/I18nService';
import { CommonActionTypes } from '@/store/CommonActions';
import { request } from '@/store/request';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { singleFlight } from '@/utils/singleFlight';
import type { GiftCardCart } from '../models/GiftCardCart';
import { GiftCardRepository } from '../services/GiftCardRepository';
import {
  type AddGiftCard,
  type DeleteGiftCard,
  type ForCart,
  type ForProduct,
  GiftCardActions,
  GiftCardActionTypes,
  type UpdateGiftCard,
} from './GiftCardActions';
import { GiftCardSelector } from './GiftCardSelector';

const { PRODUCT, DENOMINATION, GIFTCARD } = GiftCardActionTypes;

/** Rejects a missing value with a general text; the log names it. */
function needed<Item>(item: Item | undefined, where: string): Item {
  if (item !== undefined && item !== '') return item;
  Logger.warn(`payload issue in ${where} api`);
  throw new Error(I18nService.t('common:genericError'));
}

/** Changes run one by one, because each may renumber the cards. */
const inTurn = changeQueue();

const fetchProduct = request({
  name: 'Gift card',
  isPublic: true,
  call: async ({ productCode }: ForProduct) =>
    GiftCardRepository.giftCardDetail(needed(productCode, 'fetch details')),
  success: GiftCardActions.fetchGiftCardDetailSuccess,
  failure: GiftCardActions.fetchGiftCardDetailFailure,
});

const fetchDenominations = request({
  name: 'Amounts of a gift card',
  isPublic: true,
  call: async ({ productCode }: ForProduct) =>
    GiftCardRepository.fetchDenomination(needed(productCode, 'denomination')),
  success: GiftCardActions.fetchGiftCardDenominationSuccess,
  failure: GiftCardActions.fetchGiftCardDenominationFailure,
});

const fetchList = request({
  name: 'Chosen gift cards',
  call: async ({ cartId }: ForCart) => {
    const id = needed(cartId, 'list');
    return inTurn(() => GiftCardRepository.giftCardList(id));
  },
  success: GiftCardActions.fetchGiftCardListSuccess,
  failure: GiftCardActions.fetchGiftCardListFailure,
});

/** Two cards that are added at once share the new cart. */
const openCart = singleFlight(() => GiftCardRepository.initGiftCardCart());

/** The cart of this purchase. The first card makes it. */
function* cartFor(): Generator<unknown, string, unknown> {
  const held = (yield select(GiftCardSelector.giftCardCart)) as GiftCardCart | null;
  if (held) return held.cartId;
  const cart = (yield call(openCart)) as GiftCardCart;
  yield put(GiftCardActions.initializeGiftCartSuccess(cart));
  return cart.cartId;
}

const add = request({
  name: 'Adding a gift card',
  *call({ data }: AddGiftCard): Generator<unknown, void, never> {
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
          count: async () => (await GiftCardRepository.giftCardList(cartId)).totalUnitCount,
        },
        () => GiftCardRepository.addGiftCard(cartId, wish),
      ),
    );
  },
  success: GiftCardActions.addGiftCardSuccess,
  failure: GiftCardActions.addGiftCardFailure,
});

const update = request({
  name: 'Changing a gift card',
  async call({ data, cartEntryNumber }: UpdateGiftCard, state: RootState) {
    const wish = needed(data, 'update');
    const entry = needed(cartEntryNumber, 'update');
    const cartId = needed(GiftCardSelector.giftCardCart(state)?.cartId, 'update');
    await inTurn(() => GiftCardRepository.updateGiftCard(cartId, entry, wish));
  },
  success: GiftCardActions.updateGiftCardSuccess,
  failure: GiftCardActions.updateGiftCardFailure,
});

const remove = request({
  name: 'Taking out a gift card',
  async call({ cartId, cartEntryNumber }: DeleteGiftCard) {
    const id = needed(cartId, 'delete');
    const entry = needed(cartEntryNumber, 'delete');
    await inTurn(() => GiftCardRepository.deleteGiftCard(id, entry));
  },
  success: GiftCardActions.deleteGiftCardSuccess,
  failure: GiftCardActions.deleteGiftCardFailure,
});

function* takeRequests(): Generator {
  yield takeLatest(PRODUCT.FETCH, fetchProduct);
  yield takeLatest(DENOMINATION.FETCH_DENOMINATIONS, fetchDenominations);
  yield takeLatest(GIFTCARD.FETCH_GIFTCARDS, fetchList);
  yield takeEvery(GIFTCARD.ADD_GIFTCARD, add as never);
  yield takeEvery(GIFTCARD.UPDATE_GIFTCARD, update);
  yield takeEvery(GIFTCARD.DELETE_GIFTCARD, remove);
}

/** Cancels the requests of a purchase when it ends. */
export function* watchGiftCard(): Generator<unknown, void, Task> {
  while (true) {
    const requests = yield fork(takeRequests);
    yield take([GIFTCARD.FORGET, CommonActionTypes.RESET_PRODUCT_STATE, CommonActionTypes.RESET_USER_STATE]);
    yield cancel(requests);
  }
}
