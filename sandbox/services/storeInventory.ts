import { find } from '../catalogue/catalogue';
import { stockOf } from '../stock/stock';
import type { World } from '../world';

interface AskedLine {
  refId?: string;
  codes: readonly string[];
}

/** Articles that a store can send at once. A colour's code stands for all its sizes. */
export function storeInventory(
  world: World,
  storeCode: string,
  requestedLines: readonly AskedLine[],
  language = 'en',
) {
  const lines = requestedLines.flatMap(({ refId = '', codes }) =>
    codes.map((lineId) => {
      const article = find(lineId);
      const skus = article && (article.sku.sku === lineId ? [article.sku] : article.colour.skus);
      const pieces = (skus ?? []).reduce((sum, { sku }) => sum + stockOf(world, sku), 0);
      const isSent = Boolean(storeCode && article?.product.delivery.storeFulfilled && pieces > 0);
      return {
        refId,
        lineId,
        availability: isSent,
        availableQty: isSent ? Math.min(pieces, 5) : 0,
        formattedDeliveryDate: isSent ? (language === 'ar' ? 'اليوم' : 'Today') : '',
      };
    }),
  );
  return { lines };
}
