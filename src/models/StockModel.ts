import { flagOf } from '@/utils/flagOf';
import { flag, model, number } from './model';

/** Stands for the stock of what nobody counts, such as goods made to order. */
const UNCOUNTED = 20;

export class StockModel extends model('StockModel', {
  stockLevel: number(),
  isOutOfStock: flag(),
}) {
  static readonly unify = ({ stockLevel, isOutOfStock, stockLevelStatus }: Record<string, unknown>) => {
    const isSoldOut = flagOf(isOutOfStock) ?? stockLevelStatus === 'outOfStock';
    return { stockLevel: stockLevel ?? (isSoldOut ? 0 : UNCOUNTED), isOutOfStock: isSoldOut };
  };
}

/** Pieces left. An answer that says nothing of the stock doesn't mean that there is none. Oversold goods have less than 0. */
export const piecesLeft = (stock?: StockModel): number => Math.max(0, stock?.stockLevel ?? UNCOUNTED);
