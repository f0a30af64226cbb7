import { flag, model, number } from './model';

export class FlashSaleData extends model('FlashSaleData', { flashSaleQty: number(), flashSale: flag() }) {}
