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
  percentageDiscount: number(),
  flashSale: one(() => FlashSaleData).orNothing(),
}) {}
