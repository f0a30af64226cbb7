/*
 * Reads the gift cards used on a cart, each with its amount as a `Price`.
 */
import { list, model, one, text } from '@/models/model';
import { Price } from '@/models/Price';

class GiftCard extends model('GiftCard', {
  id: text(),
  cardNumber: text(),
  amount: one(() => Price),
}) {}

export class AppliedGiftCard extends model('AppliedGiftCard', { giftCards: list(() => GiftCard) }) {}
