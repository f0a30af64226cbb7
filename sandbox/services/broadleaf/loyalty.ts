/*
 * Serves loyalty memberships and the programme's wallet. The steps that create, link, confirm or
 * claim a membership run through step, which performs the change on the account and then builds
 * the answer, or turns a refusal of the programme into an answer of its own. The wallet routes
 * hang under the customer service's path and have their own guards, of which the one for the
 * customer has to run before the one for the wallet.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono';
import {
  checkLinkCode,
  claimFound,
  claimMembership,
  createMembership,
  dropLink,
  isMember,
  linkMembership,
  ProgrammeRefusal,
  sendLinkCode,
} from '../../loyalty/memberships';
import { creditVoucher } from '../../loyalty/walletVouchers';
import { type Account, findAccount, wholeMobileOf } from '../../people/accounts';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { shopperOf, tokenOf } from '../caller';
import { memberRecord } from '../memberRecord';
import { brandCredits, pendingCashback, priceIn, SOON, walletMovements, walletRecord } from '../walletRecord';
import { CUSTOMER, needsCustomer } from './customers';
import { refuse } from './refuse';

const LOYALTY = '/api/loyalty';
const DIGITS = 5;

/**
 * Asks only for a signed-in shopper, not for a membership, because the routes that create or link
 * one stand behind it too.
 */
export const needsMember: MiddlewareHandler<SandboxEnv> = async (c, next) =>
  shopperOf(c) ? next() : refuse(c, 401, 'UNAUTHORIZED', 'Sign in first');

/**
 * Needs a guard in front, since it takes the shopper for granted. The country comes from the
 * caller's token and may be absent.
 */
const memberDataOf = (c: Context<SandboxEnv>) =>
  memberRecord(c.var.world, shopperOf(c)!, tokenOf(c)?.country);

/** The programme's refusals come in an answer with status 200. */
const step =
  (
    take: (c: Context<SandboxEnv>, account: Account) => unknown,
    answer: (c: Context<SandboxEnv>) => object = memberDataOf,
  ) =>
  async (c: Context<SandboxEnv>) => {
    const account = shopperOf(c)!;
    try {
      // The await is needed even though some steps are synchronous: without it a refusal from an
      // asynchronous step, such as linking, would escape the catch. The answer is built
      // afterwards, so it shows the changed state.
      await take(c, account);
      return c.json(answer(c));
    } catch (error) {
      // Errors of another kind are not answers of the programme and go on to the caller.
      if (!(error instanceof ProgrammeRefusal)) throw error;
      const { message } = error;
      // In the second form, a refused request to send a code gets status 400. The path
      // ".../otp/check" doesn't end in "/otp", so a wrong code is still answered with 200.
      if (inSecondForm(c.var.world) && c.req.path.endsWith('/otp')) {
        return c.json({ errorCode: message }, 400);
      }
      return c.json({ error: { message }, memberLinkingStatus: account.loyalty.state });
    }
  };

/** The loyalty service: memberships, and the steps to one. */
export function loyaltyRoutes(app: Hono<SandboxEnv>): void {
  const member = `${LOYALTY}/member`;
  app.get(member, needsMember, (c) => c.json(memberDataOf(c)));
  app.post(
    member,
    needsMember,
    step((c, account) => createMembership(c.var.world, account)),
  );
  app.post(
    `${member}/link`,
    needsMember,
    step(async (c, account) => {
      // Only the kind "CN" means a card number. Every other value, and a missing one, is treated
      // as a mobile number.
      const { kind, number = '' } = await c.req.json<{ kind?: string; number?: string }>();
      linkMembership(c.var.world, account, kind === 'CN' ? 'CARD' : 'MOBILE', number);
    }),
  );
  app.delete(`${member}/link`, needsMember, (c) => {
    dropLink(c.var.world, shopperOf(c)!);
    return c.json({});
  });
  // Returns an answer function for step. The second form gets the member data, the first only a
  // fixed word such as OTP_SENT.
  const status = (name: string) => (c: Context<SandboxEnv>) =>
    inSecondForm(c.var.world) ? memberDataOf(c) : { error: null, status: name };
  app.post(
    `${member}/otp`,
    needsMember,
    step((c, account) => sendLinkCode(c.var.world, account, DIGITS), status('OTP_SENT')),
  );
  app.post(
    `${member}/otp/check`,
    needsMember,
    step(
      (c, account) => checkLinkCode(c.var.world, account, c.req.query('otpValue') ?? ''),
      status('CONFIRMED'),
    ),
  );
  app.post(
    `${member}/claim`,
    needsMember,
    step(
      (c, account) => claimMembership(c.var.world, account),
      (c) => ({ loyaltyMemberData: memberDataOf(c) }),
    ),
  );
  app.post(
    `${member}/claim-found`,
    needsMember,
    step((c, account) => {
      // claimFound reports failure by its result instead of throwing. Throwing here lets step
      // answer it like the other refusals.
      if (!claimFound(c.var.world, account)) throw new ProgrammeRefusal('loyalty.exception.unknown');
    }),
  );
  app.post(`${member}/tier-onboarding`, needsMember, (c) => {
    shopperOf(c)!.loyalty.onboardingDue = false;
    return c.body(null, 204);
  });

  app.get(`${LOYALTY}/members`, (c) => {
    const account = findAccount(c.var.world, c.req.query('mobileNumber'));
    // An account can exist and still count as not found, if its lookup state says NO_ACCOUNT.
    if (!account || account.loyalty.lookup === 'NO_ACCOUNT') return refuse(c, 404, 'MEMBER_NOT_FOUND');
    return c.json({
      mobileNumber: wholeMobileOf(account),
      displayName: `${account.firstName} ${account.lastName}`,
      ecomLinked: isMember(account) || account.loyalty.lookup === 'LINKED_ACCOUNT',
    });
  });
}

/** The loyalty programme's wallet, which belongs to the customer service. */
export function programmeWalletRoutes(app: Hono<SandboxEnv>): void {
  const wallet = `${CUSTOMER}/wallet`;
  // Must come after needsCustomer in a route, as it reads the wallet of a shopper it assumes to be
  // there.
  const needsWallet: MiddlewareHandler<SandboxEnv> = async (c, next) =>
    shopperOf(c)!.wallet.state === 'none'
      ? refuse(c, 404, 'WALLET_NOT_FOUND', 'user.wallet.not.exists')
      : next();
  const walletOf = (c: Context<SandboxEnv>) => {
    const account = shopperOf(c)!;
    // Without noOfDays the period is SOON, the default shared with the wallet record.
    const days = Number(c.req.query('noOfDays') ?? SOON);
    return { ...walletRecord(c.var.world, account, days), ...brandCredits(c.var.world, account) };
  };
  app.get(wallet, needsCustomer, needsWallet, (c) => c.json(walletOf(c)));
  app.get(`${wallet}/transactions`, needsCustomer, (c) => {
    // Query values arrive as text, hence the conversion below. The defaults ask for twelve months
    // and page 0.
    const { durationInMonths = 12, pageNumber = 0 } = c.req.query();
    return c.json(walletMovements(c.var.world, shopperOf(c)!, Number(durationInMonths), Number(pageNumber)));
  });
  app.get(`${wallet}/pending-cashback`, needsCustomer, (c) =>
    c.json(pendingCashback(c.var.world, shopperOf(c)!)),
  );
  app.post(`${wallet}/vouchers`, needsCustomer, needsWallet, async (c) => {
    const account = shopperOf(c)!;
    const { dcnId = '' } = await c.req.json<{ dcnId?: string }>();
    // The credit comes before walletOf, so the wallet in the answer is read after the voucher was
    // handled.
    const amount = creditVoucher(c.var.world, account, dcnId);
    return c.json({ ...walletOf(c), dcnIssuedAmount: priceIn(account)(amount) });
  });
}
