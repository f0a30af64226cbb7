import { flag, model, number, text } from './model';

export class StockModel extends model(
  'StockModel',
  {
    stockLevel: number(),
    isOutOfStock: flag(),
    stockLevelStatus: text(),
  },
  ['stockLevel', 'stockLevelStatus'],
) {}
