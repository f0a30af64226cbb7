import { createSelector } from '@reduxjs/toolkit';
import type { ModelClass } from '@/models/model';
import { ObjectMapper } from '@/models/ObjectMapper';
import { GiftCardCart, GiftCardDenominations, GiftCardListResponse } from '../models/GiftCardCart';
import { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import { type GiftCardPlace, type GiftCardState, initialGiftCardState } from './giftCardReducer';

interface State {
  giftCard?: GiftCardState;
}

const sliceOf = ({ giftCard = initialGiftCardState }: State): GiftCardState => giftCard;

type Kept = 'giftCardProduct' | 'cart' | 'denominations' | 'giftCards';

const read = <M extends object>(place: Kept, type: ModelClass<M>) =>
  createSelector(
    (state: State) => sliceOf(state)[place],
    (json) => (json ? ObjectMapper.deserialize(type, json) : null),
  );
const errorOf = (place: GiftCardPlace) => (state: State) => sliceOf(state).error[place] ?? '';
const isLoading = (place: GiftCardPlace) => (state: State) => sliceOf(state).loaders[place] ?? false;

const denominations = read('denominations', GiftCardDenominations);
const giftCards = read('giftCards', GiftCardListResponse);

/** The purchase of gift cards. */
export const GiftCardSelector = {
  giftCardProduct: read('giftCardProduct', GiftCardProductDetail),
  giftCardProductError: errorOf('giftCardProduct'),
  giftCardProductLoading: isLoading('giftCardProduct'),
  giftCardCart: read('cart', GiftCardCart),
  hasShownLoginInGiftCardFlow: (state: State) => sliceOf(state).shownLoginInFlow,

  giftCardDenominations: (state: State) => denominations(state)?.getDenominationList ?? null,
  giftCardDenominationError: errorOf('denominations'),
  giftCardDenominationLoading: isLoading('denominations'),

  giftCardList: (state: State) => giftCards(state)?.giftCardEntries ?? null,
  giftCardListError: errorOf('giftCards'),
  giftCardListLoading: isLoading('giftCards'),
  giftCardMaxLimit: (state: State) => giftCards(state)?.giftCardCartEntryLimit ?? 0,
  giftCardTotalUnitCount: (state: State) => giftCards(state)?.totalUnitCount ?? 0,
  giftCardSubTotal: (state: State) => giftCards(state)?.subTotal.value ?? 0,
  giftCardTotal: (state: State) => giftCards(state)?.totalPrice.value ?? 0,
  /** Cashback for the wallet; nothing for shoppers without one. */
  giftCardTotalCashback: (state: State) => giftCards(state)?.totalCashback ?? 0,
  isOvantiPay: (state: State) => giftCards(state)?.isOvantiPay === true,
};
