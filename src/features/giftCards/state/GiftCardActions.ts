import { createAction } from '@reduxjs/toolkit';
import { writeModel } from '@/models/model';
import type { RequestCallback } from '@/store/request';
import { requestAction } from '@/store/requestAction';
import type { EntryNumber, GiftCardCart, GiftCardListResponse } from '../models/GiftCardCart';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';
import type { Sender } from '../services/GiftCardServiceTypes';

/** One card with the shopper's choices. */
export interface NewGiftCard {
  /** Code of the card in its amount. */
  productCode: string;
  /** The design. */
  skinCode: string;
  recipientName: string;
  recipientEmail: string;
  message: string;
}

interface Answered {
  /** Called once with the result. */
  callback?: RequestCallback;
}

/** A card that was added, changed or, without data, removed. New ones have no number yet. */
export interface CardChange {
  cartEntryNumber?: EntryNumber;
  data?: NewGiftCard;
}

const PREFIX = 'GiftCard/';

/** The purchase of gift cards, from the choice of a design to the cart that is paid. */
export const GiftCardActions = {
  /** The gift card whose designs the list shows, and from which further cards are chosen. */
  productChosen: createAction(`${PREFIX}PRODUCT_CHOSEN`, (product: GiftCardProductDetail) => ({
    payload: writeModel(product),
  })),
  /** The cart of this purchase was opened, with the cards that it already has. */
  cartOpened: createAction(`${PREFIX}CART_OPENED`, (cart: GiftCardCart, cards?: GiftCardListResponse) => ({
    payload: { cart: writeModel(cart), giftCards: cards ? writeModel(cards) : null },
  })),
  /** The back end no longer knows the cart. Its cards wait for the next one. */
  cartExpired: createAction(`${PREFIX}CART_EXPIRED`),
  /** The next look at the list shows the change. */
  cardChanged: createAction(`${PREFIX}CARD_CHANGED`, ({ cartEntryNumber, data }: CardChange) => ({
    payload: { cartEntryNumber, data },
  })),
  senderTyped: createAction<Sender>(`${PREFIX}SENDER_TYPED`),
  senderProved: createAction<boolean>(`${PREFIX}SENDER_PROVED`),
  /** The cards of a cart have been paid; without its id, those of the present one. */
  forgetGiftCards: createAction<string | undefined>(`${PREFIX}FORGET`),
  setLoginShownInGiftCardFlow: createAction(`${PREFIX}SHOWN_LOGIN`),
  /** Without a cart, the chosen cards are put into a new one first. */
  loadOrCreateCart: requestAction<Answered, GiftCardListResponse>(`${PREFIX}FETCH_GIFTCARDS`),
  addGiftCard: createAction<Answered & { data: NewGiftCard }>(`${PREFIX}ADD_GIFTCARD`),
  updateGiftCard: createAction<Answered & Required<CardChange>>(`${PREFIX}UPDATE_GIFTCARD`),
  deleteGiftCard: createAction<Answered & { cartEntryNumber: EntryNumber }>(`${PREFIX}DELETE_GIFTCARD`),
};
