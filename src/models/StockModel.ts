import { flag, model, number, text } from './model';

export class StockModel extends model(
  'StockModel',
  {
    stockLevel: number().withSetter(),
    isOutOfStock: flag().withSetter(),
    stockLevelStatus: text(),
  },
  ['stockLevel', 'stockLevelStatus'],
) {}
