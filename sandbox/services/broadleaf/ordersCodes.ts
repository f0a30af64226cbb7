/*
 * Sends and checks the codes that confirm an order, with one path for both: GET sends a code, POST
 * checks the one that was typed. Both handlers run inside withOrder, which finds the order, asks
 * mayOpen about the caller and fetches the cash code. An unknown order, somebody else's order and
 * an order without a code all get the same 404, so the answer doesn't tell them apart.
 */
import type { Context, Hono } from 'hono';
import { opensCart } from '../../cart/guestCartTokens';
import { type CashCode, cashCodeOf } from '../../orders/cashCode';
import type { Order } from '../../orders/Order';
import { findOrder } from '../../orders/orders';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { REFUSED } from './customersCodes';
import { refuse } from './refuse';

/** A shopper may open the own orders, a guest needs the token of the cart that was ordered. */
function mayOpen(c: Context<SandboxEnv>, { owner, cart }: Order): boolean {
  // The two ways in don't mix: a guest token can't open an order that has an owner, and signing in
  // alone doesn't open one without.
  return owner ? owner === shopperOf(c)?.email : opensCart(c.var.world, c.req.header('x-guest-token'), cart);
}

/** Codes that confirm an order which is paid on delivery. */
export function orderCodeRoutes(app: Hono<SandboxEnv>): void {
  const path = '/api/checkout/orders/:order/otp';
  const withOrder =
    (answer: (c: Context<SandboxEnv>, code: CashCode) => Response | Promise<Response>) =>
    (c: Context<SandboxEnv>) => {
      const order = findOrder(c.var.world, c.req.param('order'));
      const code = order && mayOpen(c, order) ? cashCodeOf(c.var.world, order) : undefined;
      return code ? answer(c, code) : refuse(c, 404, 'ORDER_NOT_FOUND');
    };

  app.get(
    path,
    withOrder((c, code) => {
      if (code.send() !== 'too many') return c.json({ success: true });
      const errorDetail = 'No more codes for this order';
      return c.json({ success: false, errorCode: 'RESEND_LIMIT_EXCEEDED', errorDetail });
    }),
  );
  app.post(
    path,
    withOrder(async (c, code) => {
      const { otp = '' } = await c.req.json<{ otp?: string }>();
      const result = code.check(otp);
      // A code that was confirmed before counts as right, so sending the same form twice is no
      // error. Each other result must have a record in REFUSED, whose fields are spread into the
      // answer.
      const isConfirmed = result === 'right' || result === 'confirmed before';
      return c.json(isConfirmed ? { success: true } : { success: false, ...REFUSED[result] });
    }),
  );
}
