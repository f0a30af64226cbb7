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
  asked: readonly AskedLine[],
  language = 'en',
) {
  const lines = asked.flatMap(({ refId = '', codes }) =>
    codes.map((lineId) => {
      const found = find(lineId);
      const skus = found && (found.sku.sku === lineId ? [found.sku] : found.colour.skus);
      const pieces = (skus ?? []).reduce((sum, { sku }) => sum + stockOf(world, sku), 0);
      const isSent = Boolean(storeCode && found?.product.delivery.storeFulfilled && pieces > 0);
      return {
        refId,
        lineId,
        availability: isSent,
        availableQty: isSent ? Math.min(pieces, 5) : 0,
        formattedDeliveryDate: isSent ? (language === 'ar' ? 'اليوم' : 'Today') : '',
      };
    }),
  );
  return { success: true, lines };
}
