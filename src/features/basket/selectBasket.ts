import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/app/store/createStore';
import type { Cart } from '@/features/cart/models/Cart';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { copyWith } from '@/models/model';
import { StockModel } from '@/models/StockModel';
import { exceedsStock } from './lines/lineFacts';

const codeOf = ({ product }: CartLine): string => product?.code ?? '';

/** A refused line has sold out, unless only its quantity was too high. */
const hasSoldOut = (line: CartLine, refusedCodes: readonly string[]): boolean =>
  refusedCodes.includes(codeOf(line)) && !(line.totalStock > 0 && exceedsStock(line));

function markSoldOut(line: CartLine, refusedCodes: readonly string[]): CartLine {
  const { product, entries } = line;
  if (line.hasEntries)
    return copyWith(line, { entries: entries.map((part) => markSoldOut(part, refusedCodes)) });
  if (!product || !hasSoldOut(line, refusedCodes)) return line;
  const stock = copyWith(product.stock ?? new StockModel(), { isOutOfStock: true });
  return copyWith(line, { product: copyWith(product, { stock }) });
}

/** Codes of refused articles that have sold out. Of the others, fewer pieces can still be bought. */
export function soldOutCodes(state: RootState): string[] {
  const refusedCodes = CartSelector.getOutOfStockProducts(state);
  const lines = flattenEntries(CartSelector.getBasketData(state)?.entries);
  return lines.filter((line) => hasSoldOut(line, refusedCodes)).map(codeOf);
}

/** The basket, with refused articles marked as sold out, even if the cart still names a stock. */
export const selectBasket = createSelector(
  [CartSelector.getBasketData, CartSelector.getOutOfStockProducts],
  (basket: Cart | null, refusedCodes): Cart | null =>
    basket && refusedCodes.length > 0
      ? copyWith(basket, { entries: basket.entries.map((line) => markSoldOut(line, refusedCodes)) })
      : basket,
);
