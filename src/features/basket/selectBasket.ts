import { createSelector } from '@reduxjs/toolkit';
import type { Cart } from '@/features/cart/models/Cart';
import type { CartLine } from '@/features/cart/models/CartLine';
import { flattenEntries } from '@/features/cart/models/entrySections';
import type { RefusedArticles } from '@/features/cart/state/CartRequests';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { DISCONTINUED } from '@/features/orders/paymentFailures';
import { copyWith } from '@/models/model';
import { StockModel } from '@/models/StockModel';
import { getState } from '@/store/getState';
import { exceedsStock, listArticleIds } from './lines/lineFacts';

function markRefused(line: CartLine, refusedArticles: RefusedArticles): CartLine {
  const { product, entries } = line;
  if (line.hasEntries)
    return copyWith(line, { entries: entries.map((part) => markRefused(part, refusedArticles)) });
  const reason = listArticleIds(line)
    .map((id) => refusedArticles[id])
    .find(Boolean);
  const isWithdrawn = reason === DISCONTINUED;
  // With a smaller quantity, the rest can still be bought.
  const isOnlyShort = !isWithdrawn && line.totalStock > 0 && exceedsStock(line);
  if (!product || !reason || isOnlyShort) return line;
  const stock = copyWith(product.stock ?? new StockModel(), { isOutOfStock: true });
  return copyWith(line, { isWithdrawn, product: copyWith(product, { stock }) });
}

/** The basket, with refused articles marked as sold out or withdrawn, even if the cart still names a stock. */
export const selectBasket = createSelector(
  [CartSelector.getBasketData, CartSelector.getRefusedArticles],
  (basket: Cart | null, refusedArticles): Cart | null =>
    basket && Object.keys(refusedArticles).length > 0
      ? copyWith(basket, { entries: basket.entries.map((line) => markRefused(line, refusedArticles)) })
      : basket,
);

/** The lines of the basket as it is by now. */
export const getCurrentLines = (): CartLine[] => flattenEntries(selectBasket(getState())?.entries);
