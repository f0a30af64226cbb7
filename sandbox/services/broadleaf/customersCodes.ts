/*
 * Sends one-time codes by text message and checks them. The routes differ mainly in where the
 * number comes from: ownNumber takes it from the account, numberIn from the body, and others from
 * the query. They hand it to send, sendToHuman or check, which hold the shared steps. Codes are
 * sent and checked by the whole number, so a check must name the same number as the request that
 * sent the code.
 */
import type { Context, Hono } from 'hono';
import { wholeMobileOf } from '../../people/accounts';
import { type MobileNumber, readMobile } from '../../people/mobileNumbers';
import { type CodeCheck, codesOf } from '../../people/oneTimeCodes';
import { redeemProof } from '../../people/proofs';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsContext } from './access';
import { CUSTOMER, needsCustomer } from './customers';
import { refuse } from './refuse';

const CODES = '/api/customer';

interface Body {
  mobileNumber?: string;
  otp?: string;
  phone?: { phoneNumber?: string };
  'g-recaptcha-response'?: string;
  action?: string;
}

/**
 * The type covers each result except "right", so a new kind of failure in CodeCheck does not
 * compile until it has an answer here.
 */
export const REFUSED: Record<Exclude<CodeCheck, 'right'>, { errorCode: string; errorDetail: string }> = {
  wrong: { errorCode: 'WRONG_OTP', errorDetail: 'The code is wrong' },
  expired: { errorCode: 'OTP_EXPIRED', errorDetail: 'The code has expired' },
  'too many': { errorCode: 'VERIFICATION_LIMIT_EXCEEDED', errorDetail: 'Too many wrong codes' },
};

const ownNumber = (c: Context<SandboxEnv>) => readMobile(wholeMobileOf(shopperOf(c)!));
/** In a customer's record, `phone` is the number to confirm, and `mobileNumber` the one that is valid until then. */
const numberIn = ({ mobileNumber, phone }: Body) => readMobile(phone ? phone.phoneNumber : mobileNumber);

const LIMIT = 'RESEND_LIMIT_EXCEEDED';

/**
 * Reaching the limit is not an HTTP error: the call still answers 200, with a false success. Gift
 * cards report the outcome in status, the other routes in errorCode.
 */
function send(c: Context<SandboxEnv>, number?: MobileNumber, isForGift = false) {
  if (!number) return refuse(c, 400, 'PHONE_INVALID', 'The number is not complete');
  const success = codesOf(c.var.world).send(number.whole);
  if (isForGift) return c.json({ success, status: success ? 'OTP_SENT' : LIMIT });
  if (success) return c.json({ success });
  return c.json({ success, errorCode: LIMIT, errorDetail: 'No more codes for this number today' });
}

const sendToHuman = async (c: Context<SandboxEnv>, numberOf: (body: Body) => MobileNumber | undefined) => {
  const body = await c.req.json<Body>();
  // The proof comes before the number, so a refused proof gives 403 even if the number is
  // incomplete as well.
  const isAllowed = redeemProof(c.var.world, body['g-recaptcha-response'], body.action);
  return isAllowed ? send(c, numberOf(body)) : refuse(c, 403, 'RECAPTCHA_REFUSED');
};

const check = async (c: Context<SandboxEnv>, numberOf: (body: Body) => MobileNumber | undefined) => {
  const body = await c.req.json<Body>();
  const number = numberOf(body);
  if (!number) return refuse(c, 400, 'PHONE_INVALID', 'The number is not complete');
  const result = codesOf(c.var.world).check(number.whole, body.otp ?? '');
  // A failed check also answers 200, so clients must read success instead of the status.
  return c.json(result === 'right' ? { success: true } : { success: false, ...REFUSED[result] });
};

/** Codes by text message: to a customer, to any number, and for gift cards. */
export function customerCodeRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${CUSTOMER}/otp`, needsCustomer, (c) => send(c, ownNumber(c)));
  app.post(`${CUSTOMER}/otp`, needsCustomer, (c) => sendToHuman(c, () => ownNumber(c)));
  app.post(`${CUSTOMER}/otp/check`, needsCustomer, async (c) => {
    const answer = await check(c, () => ownNumber(c));
    // Reading a response uses up its body, so a clone is read and the original is returned intact.
    const { success } = await answer.clone().json();
    // Of the checks here only this one marks a number as verified, since it alone is certain to
    // have checked the account's own number.
    if (success) shopperOf(c)!.mobile.verified = true;
    return answer;
  });

  app.get(`${CODES}/mobile-otp`, needsContext, (c) => send(c, readMobile(c.req.query('mobileNumber'))));
  app.post(`${CODES}/mobile-otp`, needsContext, (c) => sendToHuman(c, numberIn));
  app.post(`${CODES}/mobile-otp/check`, needsContext, (c) => check(c, numberIn));

  app.put(`${CUSTOMER}/gift-card-otp`, needsCustomer, async (c) =>
    send(c, numberIn(await c.req.json()), true),
  );
  app.put(`${CUSTOMER}/gift-card-otp/check`, needsCustomer, (c) => check(c, numberIn));
  app.get(`${CODES}/gift-card-otp`, (c) => send(c, readMobile(c.req.query('mobileNumber')), true));
  app.post(`${CODES}/gift-card-otp/check`, (c) => check(c, numberIn));
}
