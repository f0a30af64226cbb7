/*
 * Turns payment, ledger and order data into the answers of the shopper's money routes. Cards and
 * balances are looked up by the account's email, which is why needsShopper comes first in the
 * chains and the guards for card and wallet follow it. Handlers that change something and answer
 * with records make the change first, so the reply is read afterwards. The referral answer is
 * computed from constants in this module, not from the world.
 */
import type { Context, Hono, MiddlewareHandler } from 'hono';
import { balanceOf } from '../../loyalty/ledger';
import { creditVoucher } from '../../loyalty/walletVouchers';
import { boughtProducts } from '../../orders/boughtProducts';
import { type Card, cardsOf, findCard, preferCard, removeCard } from '../../payment/cards';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import {
  brandCashback,
  pendingCashback,
  priceIn,
  SOON,
  walletMovements,
  walletRecord,
} from '../walletRecord';
import { needsShopper } from './access';
import { refuse } from './refuse';
import { USER } from './users';

/**
 * The holder's name comes from the account, not from the card, and the token serves as the id that
 * the card routes take back.
 */
export const cardRecords = (c: Context<SandboxEnv>) => {
  const { email, firstName, lastName } = shopperOf(c)!;
  // Months count from 0 in a Date, so one is added before padding: January gives 0 + 1, sent as
  // '01'.
  return cardsOf(c.var.world, email).map(({ token, bin, lastDigits, network, expires, isDefault }) => ({
    id: token,
    accountHolderName: `${firstName} ${lastName}`,
    cardNumber: `${bin}******${lastDigits}`,
    cardBinNumber: bin,
    // A card of Oman's own network is sent as a Visa card, with the network in place of its bank.
    cardType: { code: network === 'omannet' ? 'visa' : network },
    cardProviderName: network === 'omannet' ? network : 'Nordan Bank',
    expiryMonth: String(expires.getMonth() + 1).padStart(2, '0'),
    expiryYear: String(expires.getFullYear()),
    isExpired: expires.getTime() < Date.now(),
    defaultPayment: isDefault,
  }));
};

/** Orders made through a shopper's invitation, the newest first, by the state of their reward. */
const FRIENDS = ['pending', 'completed', 'completed', 'cancelled', 'completed', 'completed', 'completed'];
const FRIENDS_A_PAGE = 5;
const FOR_A_FRIEND = 10;

/** Saved cards, wallet, referrals and repeated purchases. */
export function moneyRoutes(app: Hono<SandboxEnv>): void {
  /** Answers about the card that the path names. */
  const withCard = (answer: (c: Context<SandboxEnv>, card: Card) => Response) => (c: Context<SandboxEnv>) => {
    // The search is limited to this shopper's email, so a card id that isn't among their cards
    // ends in 404.
    const card = findCard(c.var.world, shopperOf(c)!.email, c.req.param('id'));
    return card ? answer(c, card) : refuse(c, 404, 'UnknownResourceError', 'There is no such card');
  };
  app.get(`${USER}/paymentdetails`, needsShopper, (c) => c.json({ payments: cardRecords(c) }));
  app.delete(
    `${USER}/paymentdetails/:id`,
    needsShopper,
    withCard((c, card) => {
      removeCard(c.var.world, shopperOf(c)!.email, card);
      return c.body(null, 204);
    }),
  );
  app.post(
    `${USER}/setDefaultPayment/:id`,
    needsShopper,
    withCard((c, card) => {
      preferCard(c.var.world, shopperOf(c)!.email, card);
      return c.json({ payments: cardRecords(c) });
    }),
  );

  // Turns a shopper away only when both hold: the wallet state is none and the refunds balance is
  // exactly 0. Someone without a wallet but with 5 in refunds goes on.
  const needsWallet: MiddlewareHandler<SandboxEnv> = async (c, next) =>
    shopperOf(c)!.wallet.state === 'none' && balanceOf(c.var.world, shopperOf(c)!.email, 'refunds') === 0
      ? refuse(c, 400, 'NotFoundError', 'user.wallet.not.exists')
      : next();
  const walletOf = (c: Context<SandboxEnv>) => {
    const account = shopperOf(c)!;
    // Only a missing noOfDays falls back to SOON; an empty one becomes 0.
    const days = Number(c.req.query('noOfDays') ?? SOON);
    return { ...walletRecord(c.var.world, account, days), ...brandCashback(c.var.world, account) };
  };
  const wallet = (c: Context<SandboxEnv>) => c.json(walletOf(c));
  app.get(`${USER}/getWallet`, needsShopper, needsWallet, wallet);
  app.get(`${USER}/walletBalance`, needsShopper, needsWallet, wallet);
  app.get(`${USER}/getBalanceExpiryDetails`, needsShopper, needsWallet, wallet);
  app.get(`${USER}/getWalletTransactionDetails`, needsShopper, (c) => {
    const { durationInMonths = 1, pageNumber = 0 } = c.req.query();
    return c.json(walletMovements(c.var.world, shopperOf(c)!, Number(durationInMonths), Number(pageNumber)));
  });
  app.get(`${USER}/ovantipayPendingCashbackDetails`, needsShopper, (c) =>
    c.json(pendingCashback(c.var.world, shopperOf(c)!)),
  );
  app.get(`${USER}/issueDCNToWallet`, needsShopper, needsWallet, (c) => {
    const account = shopperOf(c)!;
    // The credit comes before walletOf, which would otherwise read the wallet without it.
    const amount = creditVoucher(c.var.world, account, c.req.query('dcnId') ?? '');
    return c.json({ ...walletOf(c), dcnIssuedAmount: priceIn(account)(amount) });
  });

  app.get(`${USER}/buyAgain`, needsShopper, (c) => {
    const bought = boughtProducts(c.var.world, shopperOf(c)!.email);
    // The shop's concept is told by the start of the site's name. Filtering before the cut to 20
    // keeps other concepts' goods from using up places.
    const conceptProducts = bought.filter(({ concept }) => c.req.param('site').startsWith(concept));
    // Codes of the search index.
    return c.json({ productDataList: conceptProducts.slice(0, 20).map(({ colours }) => colours[0].id) });
  });

  app.get(`${USER}/getReferralTransactionDetails`, needsShopper, (c) => {
    const account = shopperOf(c)!;
    const price = priceIn(account);
    const page = Number(c.req.query('pageId') ?? 0);
    // The records are mapped before the slice, so an entry keeps its day whichever page is asked
    // for: 7 entries at 5 a page make 2 pages, page 0 with days 24 to 20 and page 1 with 19 and
    // 18. Five entries are completed, so the total is 5 × 10 = 50.
    return c.json({
      pagination: { totalPages: Math.ceil(FRIENDS.length / FRIENDS_A_PAGE) },
      referralLink: `https://${c.req.param('site')}.varnelgroup.example/r/${account.id}`,
      totalIncentiveAmount: price(FRIENDS.filter((state) => state === 'completed').length * FOR_A_FRIEND),
      referralTransactions: {
        referralTransactionsDetail: FRIENDS.map((state, place) => ({
          orderDate: `${24 - place}/11/2025`,
          concept: 'zento',
          incentiveStatus: `incentive.${state}`,
          incentiveAmount: price(FOR_A_FRIEND),
        })).slice(page * FRIENDS_A_PAGE, (page + 1) * FRIENDS_A_PAGE),
      },
    });
  });
}
