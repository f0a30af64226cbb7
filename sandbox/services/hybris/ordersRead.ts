import type { Hono } from 'hono';
import { cartOfOrder } from '../../orders/cartOfOrder';
import { findOrder, ordersOf } from '../../orders/orders';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsShopper } from './access';
import { languageOf } from './calls';
import { orderRecord } from './orders/placeAnswer';
import { refuse } from './refuse';
import { USER } from './users';

/** Orders as their shoppers follow them. */
export function orderRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${USER}/orders`, needsShopper, (c) => {
    const { world } = c.var;
    const place = { world, language: languageOf(c), url: c.req.url };
    const size = Number(c.req.query('pageSize') ?? 20);
    const from = Number(c.req.query('currentPage') ?? 0) * size;
    const orders = ordersOf(world, shopperOf(c)?.email ?? '').filter(({ source }) => source === 'hybris');
    return c.json({
      orders: orders.slice(from, from + size).map((one) => orderRecord(place, cartOfOrder(world, one), one)),
      pagination: { totalResults: orders.length },
    });
  });

  app.get(`${USER}/orders/:order`, needsShopper, (c) => {
    const { world } = c.var;
    const order = findOrder(world, c.req.param('order'));
    if (!order || order.email !== shopperOf(c)?.email) {
      return refuse(c, 404, 'UnknownIdentifierError', 'There is no such order');
    }
    const place = { world, language: languageOf(c), url: c.req.url };
    return c.json(orderRecord(place, cartOfOrder(world, order), order));
  });
}
