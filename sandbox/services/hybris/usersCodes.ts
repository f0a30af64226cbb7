import type { Context, Hono } from 'hono';
import { accountsOf, isMobileTaken, takeMobile, wholeMobileOf } from '../../people/accounts';
import { readMobile } from '../../people/mobileNumbers';
import { type CodeCheck, codesOf, RESEND_AFTER } from '../../people/oneTimeCodes';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsShopper, needsToken } from './access';
import { formOf } from './calls';
import { refuse } from './refuse';
import { USER } from './users';

const SITE = '/:version{v[23]}/:site/:language';

const REFUSED: Record<Exclude<CodeCheck, 'right'>, string> = {
  wrong: 'WRONG_OTP',
  expired: 'OTP_EXPIRED',
  'too many': 'VERIFICATION_LIMIT_EXCEEDED',
};

/** The loyalty programme's answer about a number. */
function membershipOf(c: Context<SandboxEnv>, whole: string) {
  const member = accountsOf(c.var.world).find((account) => wholeMobileOf(account) === whole);
  return {
    accountEnquiryStatus: member?.loyalty.lookup ?? 'NO_ACCOUNT',
    mobileNumber: whole,
    displayName: member?.firstName ?? '',
  };
}

async function send(c: Context<SandboxEnv>) {
  const { mobileNumber, affirmedRequest, isGiftCardPurchase } = await formOf(c);
  const number = readMobile(mobileNumber);
  if (!number) return refuse(c, 400, 'ValidationError', 'The number is not complete');
  const account = shopperOf(c);
  const isOthers = account && !isGiftCardPurchase && isMobileTaken(c.var.world, number, account);
  if (isOthers && affirmedRequest !== 'true') return c.json({ status: 'MOBILE_NUMBER_ALREADY_USED' });
  const isSent = codesOf(c.var.world).send(number.whole);
  return c.json({
    status: isSent ? 'OTP_SENT' : 'RESEND_LIMIT_EXCEEDED',
    resendExpiryCounterInSeconds: isSent ? RESEND_AFTER : 0,
  });
}

async function check(c: Context<SandboxEnv>) {
  const { mobileNumber, otp = '', isGiftCardPurchase } = await formOf(c);
  const number = readMobile(mobileNumber);
  if (!number) return refuse(c, 400, 'ValidationError', 'The number is not complete');
  const result = codesOf(c.var.world).check(number.whole, otp);
  if (result !== 'right') return c.json({ status: REFUSED[result] });
  if (isGiftCardPurchase) return c.json({ status: 'COD_VERIFIED' });
  const account = shopperOf(c);
  if (account) takeMobile(c.var.world, number, account);
  return c.json({
    status: 'CONFIRMED',
    loyaltyUpdate: account?.loyalty.state === 'LINKED',
    loyaltyAccountInfo: membershipOf(c, number.whole),
  });
}

/** Moves a proven number here from another account. */
async function moveNumber(c: Context<SandboxEnv>) {
  const number = readMobile((await formOf(c)).mobileNumber);
  if (!number || !codesOf(c.var.world).wasAccepted(number.whole)) return c.json({ status: 'OTP_EXPIRED' });
  takeMobile(c.var.world, number, shopperOf(c)!);
  return c.json({ status: 'COD_VERIFIED' });
}

async function checkDevice(c: Context<SandboxEnv>) {
  const { mobileNumber, otp = '' } = await formOf(c);
  const result = codesOf(c.var.world).check(readMobile(mobileNumber)?.whole ?? '', otp);
  if (result !== 'right') return c.json({ status: REFUSED[result] });
  shopperOf(c)!.account.deviceVerified = true;
  return c.json({ status: 'DEVICE_ID_VERIFIED' });
}

/** Codes by text message, for shoppers and guests. */
export function codeRoutes(app: Hono<SandboxEnv>): void {
  for (const [base, access] of [
    [SITE, needsToken],
    [USER, needsShopper],
  ] as const) {
    app.post(`${base}/verify/mobile/otp`, access, send);
    app.post(`${base}/verify/mobile/verifyOtp`, access, check);
  }
  app.post(`${USER}/mobile/forceupdate`, needsShopper, moveNumber);
  // A number moves only once the shopper has agreed, so there is nothing to undo.
  app.post(`${USER}/mobile/cancelupdate`, needsShopper, (c) => c.json({}));
  app.post(`${USER}/verify/device/verifyOtp`, needsShopper, checkDevice);
}
