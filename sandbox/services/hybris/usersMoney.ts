import type { Context, Hono } from 'hono';
import { catalogue } from '../../catalogue/catalogue';
import { countries } from '../../catalogue/countries';
import type { Account } from '../../people/accounts';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsShopper } from './access';
import { refuse } from './refuse';
import { USER } from './users';

const DAY = 24 * 60 * 60 * 1000;
const MONTH = 30 * DAY;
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

function walletOf(account: Account) {
  const price = priceIn(account);
  const { refunds, promotional, expiring, state } = account.wallet;
  return {
    isOvantiPay: state === 'active',
    totalCredit: price(refunds + promotional),
    refundCredit: price(refunds),
    totalPromoCredit: price(promotional),
    totalExpiryAmount: price(expiring),
  };
}

/** Newest first: what came in, and what was paid with it. */
function movementsOf(account: Account) {
  const price = priceIn(account);
  const { refunds, promotional } = account.wallet;
  return [
    { type: 'CREDIT', amount: refunds, days: 6 },
    { type: 'DEBIT', amount: 20, days: 12 },
    { type: 'CREDIT', amount: promotional, days: 40 },
    { type: 'CREDIT', amount: 20, days: 75 },
  ]
    .filter(({ amount }) => amount > 0 && refunds + promotional > 0)
    .map(({ type, amount, days }, at) => ({
      type,
      amount: price(amount),
      requestId: `${account.id}${at + 1}`,
      transactionDate: new Date(Date.now() - days * DAY).toISOString(),
    }));
}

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

const cardsOf = ({ cards, firstName, lastName, id }: Account) =>
  cards.map((card, at) => {
    const expiry = new Date(Date.now() + card.expiresInMonths * MONTH);
    return {
      id: `${id}-${at + 1}`,
      accountHolderName: `${firstName} ${lastName}`,
      cardNumber: `${card.bin}******${card.lastDigits}`,
      cardBinNumber: card.bin,
      cardType: { code: card.network },
      expiryMonth: String(expiry.getMonth() + 1).padStart(2, '0'),
      expiryYear: String(expiry.getFullYear()),
      isExpired: card.expiresInMonths < 0,
      defaultPayment: card.isDefault,
      saved: true,
    };
  });

const cardAt = (c: Context<SandboxEnv>): number =>
  cardsOf(shopperOf(c)!).findIndex(({ id }) => id === c.req.param('id'));

/** Saved cards, wallet, referrals and what a shopper buys again. */
export function moneyRoutes(app: Hono<SandboxEnv>): void {
  const noCard = (c: Context<SandboxEnv>) => refuse(c, 404, 'UnknownResourceError', 'There is no such card');

  app.get(`${USER}/paymentdetails`, needsShopper, (c) => c.json({ payments: cardsOf(shopperOf(c)!) }));
  app.delete(`${USER}/paymentdetails/:id`, needsShopper, (c) => {
    const at = cardAt(c);
    if (at < 0) return noCard(c);
    const { cards } = shopperOf(c)!;
    const [removed] = cards.splice(at, 1);
    if (removed.isDefault && cards[0]) cards[0].isDefault = true;
    return c.body(null, 204);
  });
  app.post(`${USER}/setDefaultPayment/:id`, needsShopper, (c) => {
    const chosen = cardAt(c);
    if (chosen < 0) return noCard(c);
    const account = shopperOf(c)!;
    account.cards.forEach((card, at) => {
      card.isDefault = at === chosen;
    });
    return c.json({ payments: cardsOf(account) });
  });

  app.get(`${USER}/getWallet`, needsShopper, (c) => {
    const account = shopperOf(c)!;
    if (account.wallet.state === 'none') return refuse(c, 400, 'NotFoundError', 'user.wallet.not.exists');
    return c.json(walletOf(account));
  });
  app.get(`${USER}/getWalletTransactionDetails`, needsShopper, (c) => {
    const since = Date.now() - Number(c.req.query('durationInMonths') ?? 1) * MONTH;
    const first = Number(c.req.query('pageNumber') ?? 0) * PAGE;
    const movements = movementsOf(shopperOf(c)!)
      .filter(({ transactionDate }) => Date.parse(transactionDate) >= since)
      .slice(first, first + PAGE);
    return c.json({ walletTransactions: byMonth(movements) });
  });

  app.get(`${USER}/buyAgain`, needsShopper, (c) => {
    const start = Number(shopperOf(c)!.id) % 10;
    const own = catalogue().products.filter(({ concept }) => c.req.param('site').startsWith(concept));
    // As the search index knows them.
    return c.json({ productDataList: own.slice(start, start + 6).map(({ colours }) => colours[0].id) });
  });

  app.get(`${USER}/getReferralTransactionDetails`, needsShopper, (c) => {
    const account = shopperOf(c)!;
    return c.json({
      referralLink: `https://${c.req.param('site')}.varnelgroup.example/r/${account.id}`,
      totalIncentiveAmount: priceIn(account)(50).formattedValue,
      referralTransactions: {
        referralTransactionsDetail: [
          { orderDate: '14/11/2025', concept: 'zento', incentiveStatus: 'PAID', incentiveAmount: '50' },
        ],
      },
    });
  });
}
