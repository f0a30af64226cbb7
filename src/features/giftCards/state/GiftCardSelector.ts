import { createSelector } from '@reduxjs/toolkit';
import { type ModelClass, readModel } from '@/models/model';
import { GiftCardCart, GiftCardListResponse } from '../models/GiftCardCart';
import { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { type GiftCardState, initialGiftCardState } from './giftCardReducer';

interface State {
  giftCard?: GiftCardState;
}

const sliceOf = ({ giftCard = initialGiftCardState }: State): GiftCardState => giftCard;

type ModelField = 'giftCardProduct' | 'cart' | 'formerCart' | 'giftCards';

const selectModel = <M extends object>(field: ModelField, type: ModelClass<M>) =>
  createSelector(
    (state: State) => sliceOf(state)[field],
    (json) => (json ? readModel(type, json) : null),
  );

const giftCards = selectModel('giftCards', GiftCardListResponse);
const cart = selectModel('cart', GiftCardCart);
const formerCart = selectModel('formerCart', GiftCardCart);

/** The cards as they lie in the cart, with what has changed since the list was read. */
const chosenCards = createSelector(
  giftCards,
  (state: State) => sliceOf(state).unreadChanges,
  (list, unreadChanges) => {
    // Of each card the last change counts. New ones have no number yet.
    const changes = new Map(unreadChanges.map((change) => [change.cartEntryNumber ?? change, change.data]));
    const unchanged = list?.giftCardEntries.filter((card) => !changes.has(card.cartEntryNumber)) ?? [];
    const cards = [...unchanged, ...[...changes.values()].flatMap((data) => data ?? [])];
    return cards.length > 0 ? cards : null;
  },
);

/** The purchase of gift cards. */
export const GiftCardSelector = {
  giftCardProduct: selectModel('giftCardProduct', GiftCardProductDetail),
  giftCardCart: cart,
  /** The cart from before the sign-in. Its order may still come. */
  formerCart,
  chosenCards,
  /** True when there is neither a cart nor a card that waits for a new one. */
  isEmpty: (state: State) => !sliceOf(state).cart && !chosenCards(state),
  sender: (state: State) => sliceOf(state).sender,
  isSenderProved: (state: State) => sliceOf(state).isSenderProved,
  hasShownLoginInGiftCardFlow: (state: State) => sliceOf(state).shownLoginInFlow,

  giftCardList: (state: State) => giftCards(state)?.giftCardEntries ?? null,
  giftCardListError: (state: State) => sliceOf(state).error.giftCards ?? '',
  giftCardListLoading: (state: State) => sliceOf(state).loaders.giftCards ?? false,
  giftCardMaxLimit: (state: State) => giftCards(state)?.giftCardCartEntryLimit ?? 0,
  giftCardSubTotal: (state: State) => giftCards(state)?.subTotal.value ?? 0,
  /** No code lowers the price of gift cards, so that either sum is the whole. */
  giftCardTotal: (state: State) =>
    giftCards(state)?.totalPrice.value || GiftCardSelector.giftCardSubTotal(state),
  /** Cashback for the wallet; nothing for shoppers without one. */
  giftCardTotalCashback: (state: State) => giftCards(state)?.totalCashback ?? 0,
  hasLinkedWallet: (state: State) => giftCards(state)?.isOvantiPay === true,
};
