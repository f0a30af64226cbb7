/*
 * Registers the shopper's loyalty programme routes under one base path and turns functions of the
 * memberships module into HTTP answers. Steps towards a membership that run through linking are
 * performed first and then answered with the fresh member record, or with the programme's refusal.
 * The handlers read the account with shopperOf(c)!, so needsShopper has to stand before them in
 * each route.
 */
import type { Context, Hono } from 'hono';
import {
  checkLinkCode,
  claimFound,
  claimMembership,
  createMembership,
  dropLink,
  linkMembership,
  ProgrammeRefusal,
  sendLinkCode,
} from '../../loyalty/memberships';
import { pagesAt } from '../../pages/address';
import { type Account, wholeMobileOf } from '../../people/accounts';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { hybrisMember } from '../memberRecord';
import { needsShopper } from './access';
import { countryOf, formOf } from './calls';
import { USER } from './users';

const DIGITS = 4;

/** Refusals of the programme have status 200, and include the present membership. */
const linking =
  (step: (c: Context<SandboxEnv>, account: Account) => unknown) => async (c: Context<SandboxEnv>) => {
    const account = shopperOf(c)!;
    try {
      // The await keeps a rejected async step inside this try and holds the record back until the
      // step is done; without it a refusal would bypass the catch.
      await step(c, account);
      return c.json(hybrisMember(c.var.world, account, countryOf(c)));
    } catch (error) {
      if (!(error instanceof ProgrammeRefusal)) throw error;
      // The state is read after the failure and straight from the account, as building the member
      // record could raise the refusal again.
      const { state } = account.loyalty;
      const { message } = error;
      return c.json({
        error: { message, reason: message },
        memberLinkingStatus: state,
        memberStatus: state,
      });
    }
  };

/** The membership of the loyalty programme, and the steps to one. */
export function loyaltyRoutes(app: Hono<SandboxEnv>): void {
  const base = `${USER}/loyalty`;
  app.get(base, needsShopper, (c) => c.json(hybrisMember(c.var.world, shopperOf(c)!, countryOf(c))));

  const link = (mode: 'CARD' | 'MOBILE') =>
    linking(async (c, account) => {
      // The older version has them in the body.
      const fields = c.req.param('version') === 'v3' ? c.req.query() : await formOf(c);
      const { cardOrMobileNumber = '', linkType, qvdType } = fields;
      // linkType wins, and qvdType counts only if linkType is absent. So linkCard needs CN and
      // linkLoyaltyAccount needs MN: a card call with MN is refused before linkMembership runs, as
      // is one with neither field.
      if ((linkType ?? qvdType) !== (mode === 'CARD' ? 'CN' : 'MN')) {
        throw new ProgrammeRefusal('loyalty.exception.unknown');
      }
      linkMembership(c.var.world, account, mode, cardOrMobileNumber);
    });
  app.post(`${base}/linkLoyaltyAccount`, needsShopper, link('MOBILE'));
  app.post(`${base}/linkCard`, needsShopper, link('CARD'));
  app.post(
    `${base}/requestOTP`,
    needsShopper,
    linking((c, account) => {
      // Only the presence of verifyThrough is checked; its value isn't passed on.
      if (!c.req.query('verifyThrough')) throw new ProgrammeRefusal('loyalty.exception.unknown');
      sendLinkCode(c.var.world, account, DIGITS);
    }),
  );
  app.post(
    `${base}/verifyOTP`,
    needsShopper,
    linking(async (c, account) => checkLinkCode(c.var.world, account, (await formOf(c)).otpValue ?? '')),
  );
  app.post(
    `${base}/claimLoyaltyAccount`,
    needsShopper,
    linking((c, account) => claimMembership(c.var.world, account)),
  );
  app.post(
    `${base}/createLoyaltyAccount`,
    needsShopper,
    linking((c, account) => {
      // An empty mobileNumber passes, since only a missing one is undefined; the number itself
      // isn't handed to createMembership.
      if (c.req.query('mobileNumber') === undefined) throw new ProgrammeRefusal('loyalty.exception.unknown');
      createMembership(c.var.world, account);
    }),
  );
  app.post(`${base}/resetLoyaltyCard`, needsShopper, (c) => {
    dropLink(c.var.world, shopperOf(c)!);
    return c.json({});
  });

  app.get(`${base}/lookup`, needsShopper, (c) => {
    const account = shopperOf(c)!;
    const { lookup, cardNumber } = account.loyalty;
    // Without a mobile number the enquiry counts as NO_ACCOUNT whatever lookup says, and the
    // spread of false below then leaves out the names and the card number.
    const isFound = lookup !== 'NO_ACCOUNT' && account.mobile.number !== '';
    return c.json({
      accountEnquiryResult: isFound ? lookup : 'NO_ACCOUNT',
      mobileNumber: wholeMobileOf(account),
      ...(isFound && {
        firstName: account.firstName,
        displayName: `${account.firstName} ${account.lastName}`,
        cardNumber,
      }),
    });
  });
  app.post(`${base}/createLoyaltyAccountAsync`, needsShopper, (c) => {
    createMembership(c.var.world, shopperOf(c)!);
    return c.json({ accountCreationInitiated: true });
  });
  app.post(`${base}/claim`, needsShopper, (c) =>
    c.json({ linkingSuccessful: claimFound(c.var.world, shopperOf(c)!) }),
  );

  app.get(`${base}/loyaltyPassUrl`, needsShopper, (c) => {
    const { loyalty } = shopperOf(c)!;
    const url = `${pagesAt(c.req.url)}/shop/passes/${loyalty.cardNumber}.pkpass`;
    return c.json({ loyaltyApplePassUrl: url });
  });
}
