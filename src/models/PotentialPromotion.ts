import { flag, model, number, one, text, texts } from './model';

class FlashSaleData extends model('FlashSaleData', { flashSaleQty: number(), flashSale: flag() }) {}

/** A promotion that a product could get. */
export class PotentialPromotion extends model('PotentialPromotion', {
  code: text(),
  title: text(),
  description: text(),
  promotionType: text(),
  browseUrl: text(),
  couldFireMessages: texts(),
  percentageDiscount: number(),
  flashSale: one(() => FlashSaleData).orNothing(),
}) {}
