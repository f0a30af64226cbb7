import { FlashSaleData } from './FlashSale';
import { model, number, one, text, values } from './model';

/** A promotion that a product could get. */
export class PotentialPromotion extends model('PotentialPromotion', {
  code: text(),
  title: text(),
  description: text(),
  promotionType: text(),
  browseUrl: text(),
  couldFireMessages: values(),
  // A saving of 0 is shown to the shopper; below 0 there is none.
  savedAmount: number(-1),
  percentageDiscount: number(),
  flashSale: one(() => FlashSaleData).orNothing(),
}) {}
