/*
 * Serves the list of a shopper's orders and the details of one. Both keep to orders from this
 * service and the country of the request, and both ask isReadable whether the world lets them be
 * read. Details are built by turning the order back into a cart, from which orderRecord makes the
 * same kind of record that placing an order returns.
 */
import type { Hono } from 'hono';
import { cartOfOrder } from '../../orders/cartOfOrder';
import { isReadable } from '../../orders/isReadable';
import { findOrder, ordersOf } from '../../orders/orders';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsShopper } from './access';
import { countryOf, languageOf } from './calls';
import { historyRecord, isWithin } from './orders/historyRecord';
import { fieldsBesideOrder, orderRecord } from './orders/placeAnswer';
import { refuse } from './refuse';
import { USER } from './users';

/** The shopper's orders. Each country's shop lists only its own. */
export function orderRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${USER}/orders`, needsShopper, (c) => {
    const { world } = c.var;
    const place = { world, language: languageOf(c), url: c.req.url };
    const { pageSize = '20', currentPage = '1', orderRefineCode: months = '1' } = c.req.query();
    const size = Number(pageSize);
    // Pages count from 1: page 3 with a size of 20 starts at index 40 and ends before 60.
    const from = (Number(currentPage) - 1) * size;
    // Filters run before the slice, so that a page is filled from matching orders and not thinned
    // out afterwards. Without orderRefineCode the period is 1.
    const orders = ordersOf(world, shopperOf(c)?.email ?? '')
      .filter(({ source, country }) => source === 'hybris' && country === countryOf(c))
      .filter(isWithin(Number(months)))
      .filter(isReadable(world, 'list'))
      .slice(from, from + size);
    // The back end leaves an empty list out.
    return c.json(
      orders.length > 0 ? { orderHistoryDataList: orders.map((order) => historyRecord(place, order)) } : {},
    );
  });

  app.get(`${USER}/orders/:order`, needsShopper, (c) => {
    const { world } = c.var;
    const order = findOrder(world, c.req.param('order'));
    const isHere = order?.source === 'hybris' && order.country === countryOf(c);
    // A missing order makes isHere false too, so unknown, foreign and other people's orders share
    // one answer.
    if (!isHere || order.email !== shopperOf(c)?.email) {
      return refuse(c, 404, 'UnknownIdentifierError', 'There is no such order');
    }
    // Comes after the ownership test, so its message, which names the order number, reaches only
    // the owner. Even numbers give 400 and odd ones 404, so one order keeps its status.
    if (!isReadable(world, 'order')(order)) {
      // The back end has two ways to say so.
      const status = Number(order.number) % 2 === 0 ? 400 : 404;
      return refuse(c, status, 'UnknownIdentifierError', `Order with code ${order.number} not found`);
    }
    const place = { world, language: languageOf(c), url: c.req.url };
    const cart = cartOfOrder(world, order);
    // The points are taken out of the record so that they are sent under one name only, which
    // depends on the form.
    const { totalLoyaltyPoints, ...record } = orderRecord(place, cart, order);
    const points = inSecondForm(world) ? { loyaltyPointsEarned: totalLoyaltyPoints } : { totalLoyaltyPoints };
    return c.json({ ...fieldsBesideOrder(world, cart), ...record, ...points });
  });
}
