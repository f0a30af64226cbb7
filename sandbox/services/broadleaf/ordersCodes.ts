import type { Context, Hono } from 'hono';
import { opensCart } from '../../cart/guestCartTokens';
import { type CashOrder, cashOrdersOf, orderCodeOf } from '../../orders/cashOrders';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { REFUSED } from './customersCodes';
import { refuse } from './refuse';

/** The shopper's own; a guest's by the token of the cart that it was. */
function mayOpen(c: Context<SandboxEnv>, { owner, cart = '' }: CashOrder): boolean {
  return owner ? owner === shopperOf(c)?.id : opensCart(c.var.world, c.req.header('x-guest-token'), cart);
}

/** Codes that confirm an order which is paid on delivery. */
export function orderCodeRoutes(app: Hono<SandboxEnv>): void {
  const path = '/api/checkout/orders/:order/otp';
  const withOrder =
    (answer: (c: Context<SandboxEnv>, order: CashOrder) => Response | Promise<Response>) =>
    (c: Context<SandboxEnv>) => {
      const order = cashOrdersOf(c.var.world).get(c.req.param('order') ?? '');
      return order && mayOpen(c, order) ? answer(c, order) : refuse(c, 404, 'ORDER_NOT_FOUND');
    };

  app.get(
    path,
    withOrder((c, order) => {
      if (orderCodeOf(c.var.world, order).send() !== 'too many') return c.json({ success: true });
      const errorDetail = 'No more codes for this order';
      return c.json({ success: false, errorCode: 'RESEND_LIMIT_EXCEEDED', errorDetail });
    }),
  );
  app.post(
    path,
    withOrder(async (c, order) => {
      const { otp = '' } = await c.req.json<{ otp?: string }>();
      const result = orderCodeOf(c.var.world, order).check(otp);
      const isConfirmed = result === 'right' || result === 'confirmed before';
      return c.json(isConfirmed ? { success: true } : { success: false, ...REFUSED[result] });
    }),
  );
}
