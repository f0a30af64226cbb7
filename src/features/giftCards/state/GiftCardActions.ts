import { ObjectMapper } from '@/models/ObjectMapper';
import type { RequestCallback } from '@/store/request';
import type {
  EntryNumber,
  GiftCardCart,
  GiftCardDenominations,
  GiftCardListResponse,
} from '../models/GiftCardCart';
import type { GiftCardProductDetail } from '../models/GiftCardProductDetail';

const PREFIX = 'GiftCard/';

const typesOf = <const Name extends string>(...names: Name[]): Record<Name, string> =>
  Object.fromEntries(names.map((name) => [name, PREFIX + name])) as Record<Name, string>;

export const GiftCardActionTypes = {
  PRODUCT: typesOf('FETCH', 'FETCH_SUCCESS', 'FETCH_FAILURE'),
  INITIALIZE: typesOf('INITIALIZE_CART_SUCCESS'),
  DENOMINATION: typesOf('FETCH_DENOMINATIONS', 'FETCH_DENOMINATIONS_SUCCESS', 'FETCH_DENOMINATIONS_FAILURE'),
  GIFTCARD: typesOf(
    'FORGET',
    'SHOWN_LOGIN',
    'FETCH_GIFTCARDS',
    'FETCH_GIFTCARDS_SUCCESS',
    'FETCH_GIFTCARDS_FAILURE',
    'ADD_GIFTCARD',
    'ADD_GIFTCARD_SUCCESS',
    'ADD_GIFTCARD_FAILURE',
    'UPDATE_GIFTCARD',
    'UPDATE_GIFTCARD_SUCCESS',
    'UPDATE_GIFTCARD_FAILURE',
    'DELETE_GIFTCARD',
    'DELETE_GIFTCARD_SUCCESS',
    'DELETE_GIFTCARD_FAILURE',
  ),
} as const;

const { PRODUCT, INITIALIZE, DENOMINATION, GIFTCARD } = GiftCardActionTypes;

/** One card with the shopper's choices. */
export interface GiftCardWish {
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

export interface ForProduct extends Answered {
  productCode?: string;
}
export interface ForCart extends Answered {
  cartId?: string;
}
export interface AddGiftCard extends Answered {
  data?: GiftCardWish;
}
export interface UpdateGiftCard extends Answered {
  cartEntryNumber?: EntryNumber;
  data?: GiftCardWish;
}
export interface DeleteGiftCard extends ForCart {
  cartEntryNumber?: EntryNumber;
}

const bare = (type: string) => () => ({ type });
const carry =
  <Payload>(type: string) =>
  (payload: Payload) => ({ type, payload });
const result =
  <Model extends object>(type: string) =>
  (model: Model) => ({ type, payload: ObjectMapper.serialize(model) });
const failure = (type: string) => (error: string) => ({ type, error });

/** The purchase of gift cards, from the choice of a design to the cart that is paid. */
export const GiftCardActions = {
  fetchGiftCardDetails: carry<ForProduct>(PRODUCT.FETCH),
  fetchGiftCardDetailSuccess: result<GiftCardProductDetail>(PRODUCT.FETCH_SUCCESS),
  fetchGiftCardDetailFailure: failure(PRODUCT.FETCH_FAILURE),

  initializeGiftCartSuccess: result<GiftCardCart>(INITIALIZE.INITIALIZE_CART_SUCCESS),

  fetchGiftCardDenominations: carry<ForProduct>(DENOMINATION.FETCH_DENOMINATIONS),
  fetchGiftCardDenominationSuccess: result<GiftCardDenominations>(DENOMINATION.FETCH_DENOMINATIONS_SUCCESS),
  fetchGiftCardDenominationFailure: failure(DENOMINATION.FETCH_DENOMINATIONS_FAILURE),

  /** The cards have been paid, so the next ones are a new purchase. */
  forgetGiftCards: bare(GIFTCARD.FORGET),
  setLoginShownInGiftCardFlow: bare(GIFTCARD.SHOWN_LOGIN),
  fetchGiftCardList: carry<ForCart>(GIFTCARD.FETCH_GIFTCARDS),
  fetchGiftCardListSuccess: result<GiftCardListResponse>(GIFTCARD.FETCH_GIFTCARDS_SUCCESS),
  fetchGiftCardListFailure: failure(GIFTCARD.FETCH_GIFTCARDS_FAILURE),
  addGiftCard: carry<AddGiftCard>(GIFTCARD.ADD_GIFTCARD),
  addGiftCardSuccess: bare(GIFTCARD.ADD_GIFTCARD_SUCCESS),
  addGiftCardFailure: failure(GIFTCARD.ADD_GIFTCARD_FAILURE),
  updateGiftCard: carry<UpdateGiftCard>(GIFTCARD.UPDATE_GIFTCARD),
  updateGiftCardSuccess: bare(GIFTCARD.UPDATE_GIFTCARD_SUCCESS),
  updateGiftCardFailure: failure(GIFTCARD.UPDATE_GIFTCARD_FAILURE),
  deleteGiftCard: carry<DeleteGiftCard>(GIFTCARD.DELETE_GIFTCARD),
  deleteGiftCardSuccess: bare(GIFTCARD.DELETE_GIFTCARD_SUCCESS),
  deleteGiftCardFailure: failure(GIFTCARD.DELETE_GIFTCARD_FAILURE),
};
