/*
 * Lets a signed-in shopper list, open, cancel and return Kuwaiti orders with the source "hybris".
 * Each route first passes needsOwnEmail, then hybrisOrdersOf narrows the shopper's orders by
 * source and country. Routes for a single order also go through withOrder, which turns the order
 * number into an order and the handler's plain object into JSON.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono';
import { cartOfOrder } from '../../orders/cartOfOrder';
import type { Order } from '../../orders/Order';
import { findOrder, ordersOf } from '../../orders/orders';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { cancelOrReturn, type Line, piecesOf } from '../hybris/orders/cancelOrReturn';
import { historyRecord } from '../hybris/orders/historyRecord';
import { orderRecord } from '../hybris/orders/placeAnswer';
import { codeOf } from '../hybris/wayCodes';
import { refundOptions } from '../returnCalls';
import { refuse } from './refuse';

const HYBRIS_ORDERS = '/api/customer/hybris-orders';

/** These calls find orders by e-mail address, and accept only the shopper's own. */
const needsOwnEmail: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  // The address in the query must equal the shopper's exactly, capitals included. A request
  // without an address is refused with 403, too.
  const shopper = shopperOf(c);
  if (!shopper) return refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');
  return c.req.query('email') === shopper.email
    ? next()
    : refuse(c, 403, 'FORBIDDEN', 'Somebody else’s orders');
};

/**
 * Anything but "ar" gives English, also when no language is sent.
 */
const placeOf = (c: Context<SandboxEnv>) => ({
  world: c.var.world,
  language: c.req.query('lang') === 'ar' ? ('ar' as const) : ('en' as const),
  url: c.req.url,
});

/** Orders of the Kuwaiti shop that were placed at the Hybris back end. */
export function foreignOrderRoutes(app: Hono<SandboxEnv>): void {
  // The e-mail is read without a check, so needsOwnEmail has to run first on each route that uses
  // this.
  const hybrisOrdersOf = (c: Context<SandboxEnv>) =>
    ordersOf(c.var.world, shopperOf(c)!.email).filter(
      ({ source, country }) => source === 'hybris' && country === 'kw',
    );

  app.get(HYBRIS_ORDERS, needsOwnEmail, (c) =>
    c.json({ orderHistoryDataList: hybrisOrdersOf(c).map((order) => historyRecord(placeOf(c), order)) }),
  );
  const withOrder =
    (answer: (c: Context<SandboxEnv>, order: Order) => object | Promise<object>) =>
    async (c: Context<SandboxEnv>) => {
      const order = findOrder(c.var.world, c.req.param('order'));
      // The comparison is by identity: findOrder and ordersOf have to give the same object for an
      // order. An order of another shopper, country or source ends here as not found.
      if (!order || !hybrisOrdersOf(c).includes(order)) return refuse(c, 404, 'ORDER_NOT_FOUND');
      return c.json(await answer(c, order));
    };
  app.get(
    `${HYBRIS_ORDERS}/:order`,
    needsOwnEmail,
    withOrder((c, order) => orderRecord(placeOf(c), cartOfOrder(c.var.world, order), order)),
  );
  // Just the exact text "true" asks for a return; a missing or different value cancels.
  app.post(
    `${HYBRIS_ORDERS}/:order/cancelreturn`,
    needsOwnEmail,
    withOrder(async (c, order) =>
      cancelOrReturn(c.var.world, order, c.req.query('isReturn') === 'true', await c.req.json()),
    ),
  );
  app.post(
    `${HYBRIS_ORDERS}/:order/refundoptions`,
    needsOwnEmail,
    withOrder(async (c, order) => {
      // Without itemData, piecesOf gets undefined and has to cope with it.
      const { itemData } = await c.req.json<{ itemData?: Line[] }>();
      return refundOptions(c.var.world, order, piecesOf(itemData), codeOf);
    }),
  );
}
