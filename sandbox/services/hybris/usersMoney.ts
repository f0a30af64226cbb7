import type { Context, Hono } from 'hono';
import { countries } from '../../catalogue/countries';
import { balanceOf, entriesOf, expiringOf } from '../../loyalty/ledger';
import { boughtProducts } from '../../orders/boughtProducts';
import { type Card, cardsOf, findCard, preferCard, removeCard } from '../../payment/cards';
import type { Account } from '../../people/accounts';
import type { SandboxEnv } from '../../service';
import type { World } from '../../world';
import { shopperOf } from '../caller';
import { needsShopper } from './access';
import { refuse } from './refuse';
import { USER } from './users';

const MONTH = 30 * 24 * 60 * 60 * 1000;
const PAGE = 20;

const priceIn = ({ country }: Account) => {
  const { currency, decimals } = countries[country];
  return (value: number) => ({
    currencyIso: currency,
    formattedValue: `${currency} ${value.toFixed(decimals)}`,
    priceType: 'BUY',
    value,
  });
};

function walletOf(world: World, account: Account) {
  const price = priceIn(account);
  const refunds = balanceOf(world, account.email, 'refunds');
  const promotional = balanceOf(world, account.email, 'promotional');
  return {
    isOvantiPay: account.wallet.state === 'active',
    totalCredit: price(refunds + promotional),
    refundCredit: price(refunds),
    totalPromoCredit: price(promotional),
    totalExpiryAmount: price(expiringOf(world, account.email)),
  };
}

/** Newest first: what came in, and what was paid with it. */
const movementsOf = (world: World, account: Account) =>
  entriesOf(world, account.email)
    .filter(({ purse, state }) => purse !== 'points' && state === 'settled')
    .map(({ amount, at }, place) => ({
      type: amount < 0 ? 'DEBIT' : 'CREDIT',
      amount: priceIn(account)(Math.abs(amount)),
      requestId: `${account.id}${place + 1}`,
      transactionDate: new Date(at).toISOString(),
    }))
    .reverse();

type Movement = ReturnType<typeof movementsOf>[number];

function byMonth(movements: Movement[]) {
  const months: { transactionMonthYear: string; walletTransactions: Movement[] }[] = [];
  for (const movement of movements) {
    const transactionMonthYear = movement.transactionDate.slice(0, 7);
    const last = months.at(-1);
    if (last?.transactionMonthYear === transactionMonthYear) last.walletTransactions.push(movement);
    else months.push({ transactionMonthYear, walletTransactions: [movement] });
  }
  return months;
}

export const cardRecords = (c: Context<SandboxEnv>) => {
  const { email, firstName, lastName } = shopperOf(c)!;
  return cardsOf(c.var.world, email).map(({ token, bin, lastDigits, network, expires, isDefault }) => ({
    id: token,
    accountHolderName: `${firstName} ${lastName}`,
    cardNumber: `${bin}******${lastDigits}`,
    cardBinNumber: bin,
    cardType: { code: network },
    expiryMonth: String(expires.getMonth() + 1).padStart(2, '0'),
    expiryYear: String(expires.getFullYear()),
    isExpired: expires.getTime() < Date.now(),
    defaultPayment: isDefault,
    saved: true,
  }));
};

/** Saved cards, wallet, referrals and what a shopper buys again. */
export function moneyRoutes(app: Hono<SandboxEnv>): void {
  /** Answers about the card that the path names. */
  const withCard = (answer: (c: Context<SandboxEnv>, card: Card) => Response) => (c: Context<SandboxEnv>) => {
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

  app.get(`${USER}/getWallet`, needsShopper, (c) => {
    const account = shopperOf(c)!;
    if (account.wallet.state === 'none') return refuse(c, 400, 'NotFoundError', 'user.wallet.not.exists');
    return c.json(walletOf(c.var.world, account));
  });
  app.get(`${USER}/getWalletTransactionDetails`, needsShopper, (c) => {
    const since = Date.now() - Number(c.req.query('durationInMonths') ?? 1) * MONTH;
    const first = Number(c.req.query('pageNumber') ?? 0) * PAGE;
    const movements = movementsOf(c.var.world, shopperOf(c)!)
      .filter(({ transactionDate }) => Date.parse(transactionDate) >= since)
      .slice(first, first + PAGE);
    return c.json({ walletTransactions: byMonth(movements) });
  });

  app.get(`${USER}/buyAgain`, needsShopper, (c) => {
    const bought = boughtProducts(c.var.world, shopperOf(c)!.email);
    const own = bought.filter(({ concept }) => c.req.param('site').startsWith(concept));
    // As the search index knows them.
    return c.json({ productDataList: own.slice(0, 20).map(({ colours }) => colours[0].id) });
  });

  app.get(`${USER}/getReferralTransactionDetails`, needsShopper, (c) => {
    const account = shopperOf(c)!;
    return c.json({
      referralLink: `https://${c.req.param('site')}.varnelgroup.example/r/${account.id}`,
      totalIncentiveAmount: priceIn(account)(50).formattedValue,
      referralTransactions: {
        referralTransactionsDetail: [
          {
            orderDate: '14/11/2025',
            concept: 'zento',
            incentiveStatus: 'incentive.completed',
            incentiveAmount: '50',
          },
        ],
      },
    });
  });
}
