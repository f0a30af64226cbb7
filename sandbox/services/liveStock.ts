import { find } from '../catalogue/catalogue';
import { choice, service } from '../service';
import { stockOf } from '../stock/stock';
import { STOCK_KEY } from './hybris/productsFacts';

interface Line {
  lineId?: string;
  itemId?: string;
}

/** The present stock of products that are sold elsewhere too. The answer's lines come in any order. */
export const liveStock = service(
  'stock',
  'Live stock',
  [choice('elsewhere', 'Sold elsewhere meanwhile', 'nothing', 'all but one', 'everything')],
  (app) => {
    app.post('/availability', async (c) => {
      if (c.req.header('authorization') !== `Bearer ${STOCK_KEY}`)
        return c.json({ error: 'unauthorized' }, 401);
      const { lines = [] } = await c.req.json<{ lines?: Line[] }>();
      const limits = { nothing: Number.POSITIVE_INFINITY, 'all but one': 1, everything: 0 };
      const most = limits[c.var.setting('elsewhere') as keyof typeof limits];
      return c.json({
        lines: lines
          .map(({ lineId, itemId = '' }) => {
            // It counts for several shops, and knows no code with a shop's letters.
            const item = /^\d+$/.test(itemId) ? find(itemId) : undefined;
            const isArticle = item && [item.sku.sku, item.sku.barcode].includes(itemId);
            const articles = isArticle ? [item.sku] : (item?.colour.skus ?? []);
            const pieces = articles.reduce((sum, { sku }) => sum + stockOf(c.var.world, sku), 0);
            return { lineId, networkAvailabilities: [{ totalAvailableQuantity: Math.min(pieces, most) }] };
          })
          .reverse(),
      });
    });
  },
);
