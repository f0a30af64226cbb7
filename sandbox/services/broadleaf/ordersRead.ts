/*
 * Gives a signed-in shopper the list of their Broadleaf orders, and single orders by number. Both
 * routes shape an order with orderRecord and leave out what isReadable rejects, asking it about
 * "list" in one and "order" in the other. An order of another shopper or source is answered as if
 * it didn't exist.
 */
import type { Hono } from 'hono';
import { isReadable } from '../../orders/isReadable';
import { findOrder, ordersOf } from '../../orders/orders';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { isWithin } from '../hybris/orders/historyRecord';
import { orderRecord } from './orders/orderRecord';
import { priceContextOf } from './priceContext';
import { refuse } from './refuse';

/** Orders that were placed with Broadleaf. Those of Hybris and Magento have paths of their own. */
export function orderRoutes(app: Hono<SandboxEnv>): void {
  app.get('/api/order-operations/orders', (c) => {
    const { world } = c.var;
    const shopper = shopperOf(c);
    if (!shopper) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
    const place = { world, language: priceContextOf(c).language, url: c.req.url };
    // The offset counts orders, not pages: offset 20 with size 20 gives the 21st to the 40th.
    const from = Number(c.req.query('offset') ?? 0);
    const size = Number(c.req.query('size') ?? 20);
    // All filters run before the page is cut, so an order that is left out doesn't make a page
    // shorter. An offset past the end gives an empty list.
    const orders = ordersOf(world, shopper.email)
      .filter(({ source }) => source === 'broadleaf')
      .filter(isWithin(Number(c.req.query('months') ?? 240)))
      .filter(isReadable(world, 'list'));
    return c.json({ content: orders.slice(from, from + size).map((one) => orderRecord(place, one)) });
  });

  app.get('/api/order-operations/orders/:order', (c) => {
    const { world } = c.var;
    const shopper = shopperOf(c);
    if (!shopper) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
    const order = findOrder(world, c.req.param('order'));
    const isOwn = order?.source === 'broadleaf' && order.email === shopper.email;
    // The order of the two tests matters: isReadable is called just for an order that was found
    // and is the shopper's.
    if (!isOwn || !isReadable(world, 'order')(order)) return refuse(c, 404, 'ORDER_NOT_FOUND');
    const place = { world, language: priceContextOf(c).language, url: c.req.url };
    return c.json(orderRecord(place, order));
  });
}
