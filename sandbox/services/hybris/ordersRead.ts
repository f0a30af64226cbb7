import type { Hono } from 'hono';
import { cartOfOrder } from '../../orders/cartOfOrder';
import { findOrder } from '../../orders/orders';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsShopper } from './access';
import { languageOf } from './calls';
import { orderRecord } from './orders/placeAnswer';
import { refuse } from './refuse';
import { USER } from './users';

/** Orders as their shoppers follow them. */
export function orderRoutes(app: Hono<SandboxEnv>): void {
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
