import { any, list, model, number, one, text } from '@/models/model';
import { Price } from '@/models/Price';

/** The cart in which gift cards are bought, apart from the basket. */
export class GiftCardCart extends model('GiftCardCart', { cartId: text() }) {}

/** The back end's id for a card in the cart: its place, or a name. */
export type EntryNumber = number | string;

/** One card in the cart. */
export class GiftCardEntry extends model('GiftCardEntry', {
  recipientName: text(),
  recipientEmail: text(),
  message: text(),
  basePrice: one(() => Price),
  skinCode: text(),
  cartEntryNumber: any<EntryNumber>(() => ''),
}) {}

export class GiftCardListResponse extends model('GiftCardListResponse', {
  giftCardEntries: list(() => GiftCardEntry),
  subTotal: one(() => Price),
  totalPrice: one(() => Price),
  /** The most cards that the cart takes. */
  giftCardCartEntryLimit: number(),
  totalCashback: number(),
  isOvantiPay: any<boolean | undefined>(),
}) {}
