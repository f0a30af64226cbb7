import { flagOf } from '@/utils/flagOf';
import { flag, model, number } from './model';

export class StockModel extends model('StockModel', {
  /** Infinity where the pieces aren't counted, as for what is made to order. */
  stockLevel: number(),
  isOutOfStock: flag(),
}) {
  static readonly unify = ({ stockLevel, isOutOfStock, stockLevelStatus }: Record<string, unknown>) => {
    const isSoldOut = flagOf(isOutOfStock) ?? stockLevelStatus === 'outOfStock';
    return { stockLevel: stockLevel ?? (isSoldOut ? 0 : Infinity), isOutOfStock: isSoldOut };
  };
}
