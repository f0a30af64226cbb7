import { flag, model, number, one } from '@/models/model';
import { Price } from '@/models/Price';
import { ProductDetail } from '@/models/ProductDetail';

/** The line that a change of the cart was about. */
export class Entry extends model('Entry', {
  entryNumber: number(),
  multiProductPromotion: flag(),
  potentialPromotion: flag(),
  updateable: flag(),
  promotionApplied: flag(),
  quantity: number(),
  totalPrice: one(() => Price),
  basePrice: one(() => Price),
  product: one(() => ProductDetail),
}) {}
