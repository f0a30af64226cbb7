/*
 * Sends and checks the one-time code by which a shopper confirms an order. Both calls go through
 * withOrder, which finds the order and its code or refuses, and then translate the result of send
 * or check into a status word.
 */
import type { Context, Hono } from 'hono';
import { type CashCode, cashCodeOf } from '../../orders/cashCode';
import { findOrder } from '../../orders/orders';
import { readMobile } from '../../people/mobileNumbers';
import { RESEND_AFTER } from '../../people/oneTimeCodes';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsToken } from './access';
import { formOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

const SENT = {
  sent: 'COD_OTP_SENT',
  'too many': 'COD_RESEND_LIMIT_EXCEEDED',
  'confirmed before': 'COD_ALREADY_CONFIRMED',
};

const CHECKED = {
  right: 'COD_CONFIRMED',
  wrong: 'COD_WRONG_OTP',
  expired: 'COD_OTP_EXPIRED',
  'too many': 'COD_VERIFICATION_LIMIT_EXCEEDED',
  'confirmed before': 'COD_ALREADY_CONFIRMED',
};

/** Codes that confirm an order which is paid on delivery. */
export function orderCodeRoutes(app: Hono<SandboxEnv>): void {
  const withOrder =
    (answer: (c: Context<SandboxEnv>, code: CashCode) => Response | Promise<Response>) =>
    (c: Context<SandboxEnv>) => {
      const order = findOrder(c.var.world, c.req.param('order'));
      const isOwn = order?.owner === shopperOf(c)?.email;
      // The order is tested as well, because with neither an order nor a shopper both emails are
      // undefined and count as equal. Someone else's order, or one without a code, gets the same
      // 404 as an unknown one.
      const code = order && isOwn ? cashCodeOf(c.var.world, order) : undefined;
      return code ? answer(c, code) : refuse(c, 404, 'UnknownIdentifierError', 'There is no such order');
    };

  app.post(
    `${USER}/orders/:order/verify/mobile/otp`,
    needsToken,
    withOrder((c, code) => {
      const result = code.send();
      // There is a wait only after a code went out; the other results send 0.
      const resendExpiryCounterInSeconds = result === 'sent' ? RESEND_AFTER : 0;
      return c.json({ status: SENT[result], resendExpiryCounterInSeconds });
    }),
  );
  app.post(
    `${USER}/orders/:order/verify/mobile/verifyOtp`,
    needsToken,
    withOrder(async (c, code) => {
      const { otp = '', mobileNumber = '' } = await formOf(c);
      // A number that cannot be read is answered as a wrong code without calling check, so the
      // typed code is not looked at.
      return c.json({ status: CHECKED[readMobile(mobileNumber) ? code.check(otp) : 'wrong'] });
    }),
  );
}
