import { flag, model, number } from './model';

export class StockModel extends model('StockModel', {
  stockLevel: number(),
  isOutOfStock: flag(),
}) {}
