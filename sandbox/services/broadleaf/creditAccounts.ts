/*
 * Answers two read-only requests about a customer's store credit: the accounts with their
 * balances, and the transactions of one account. Both go through accountsOf, which sorts the
 * ledger's purses into at most two accounts, so a number that the list leaves out gets a 404 from
 * the transactions route too. Amounts leave in the money format of the account's country.
 */
import type { Hono } from 'hono';
import { balanceOf, entriesOf, type Purse } from '../../loyalty/ledger';
import type { Account } from '../../people/accounts';
import type { SandboxEnv } from '../../service';
import type { World } from '../../world';
import { shopperOf } from '../caller';
import { moneyIn } from './carts/moneyIn';
import { creditAccountOf, walletAccountOf } from './carts/paymentPart';
import { needsCustomer } from './customers';
import { refuse } from './refuse';

const CREDIT_ACCOUNTS = '/api/credit-account/customers/:id/store-credit-accounts';

/**
 * Entries in any other state are dropped, so they neither bring a credit account into being nor
 * show up as transactions.
 */
const settledEntries = (world: World, { email }: Account, purses: Purse[]) =>
  entriesOf(world, email).filter(({ purse, state }) => purses.includes(purse) && state === 'settled');

/** Credit of the shop comes first. Shoppers who never had any have no such account. */
function accountsOf(world: World, account: Account): { accountNumber: string; purses: Purse[] }[] {
  const ownCredit = { accountNumber: creditAccountOf(account), purses: ['credit' as const] };
  const wallet = { accountNumber: walletAccountOf(account), purses: ['refunds', 'promotional'] as Purse[] };
  // One settled entry is enough to list the shop's own credit, even when its balance is zero. The
  // wallet depends on its state alone and can be listed without any entries.
  return [
    ...(settledEntries(world, account, ownCredit.purses).length > 0 ? [ownCredit] : []),
    ...(account.wallet.state === 'active' ? [wallet] : []),
  ];
}

/** Credit that customers have with the shop. */
export function creditAccountRoutes(app: Hono<SandboxEnv>): void {
  app.get(CREDIT_ACCOUNTS, needsCustomer, (c) => {
    const account = shopperOf(c)!;
    const money = moneyIn(account.country);
    const content = accountsOf(c.var.world, account).map(({ accountNumber, purses }) => ({
      accountNumber,
      balance: money(purses.reduce((sum, purse) => sum + balanceOf(c.var.world, account.email, purse), 0)),
    }));
    return c.json({ content });
  });

  app.get(`${CREDIT_ACCOUNTS}/:number/transactions`, needsCustomer, (c) => {
    const account = shopperOf(c)!;
    const creditAccount = accountsOf(c.var.world, account).find(
      ({ accountNumber }) => accountNumber === c.req.param('number'),
    );
    if (!creditAccount) return refuse(c, 404, 'CREDIT_ACCOUNT_NOT_FOUND');
    const money = moneyIn(account.country);
    // The id is the customer's id followed by the entry's place counted from 1, so it holds only
    // while the order of entries does. The sign moves into the type: -50 becomes a DEBIT of 50,
    // and zero counts as CREDIT.
    const content = settledEntries(c.var.world, account, creditAccount.purses).map(
      ({ amount, at, order }, place) => ({
        transactionId: `${account.id}${place + 1}`,
        transactionType: amount < 0 ? 'DEBIT' : 'CREDIT',
        amount: money(Math.abs(amount)),
        orderNumber: order,
        dateCreated: new Date(at).toISOString(),
      }),
    );
    return c.json({ content });
  });
}
