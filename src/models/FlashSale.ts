import { flag, model, number } from './model';

export class FlashSaleData extends model('FlashSaleData', { flashSaleQty: number(), flashSale: flag() }) {}

/** How many pieces a flash sale began with, and how many are left. */
export class FlashSaleDataProgressBar extends model('FlashSaleDataProgressBar', {
  initialQty: number(),
  remainingQty: number(),
}) {}
