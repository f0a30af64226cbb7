/*
 * Describes three tables for the panel: members, wallet vouchers and partners. Rows are computed
 * from the present state at each call, so a change in the ledger or an account shows the next time
 * they are read. Member rows use the e-mail address as their id, and the buttons take such an
 * address to find the account they change.
 */
import type { List } from '../panel/List';
import { type Account, accountsOf, findAccount } from '../people/accounts';
import type { World } from '../world';
import { applicationOf, approveApplication } from './coBrandCard';
import { balanceOf, giftsLeft, post } from './ledger';
import { merchants } from './partnerOffers';
import { walletVouchersOf } from './walletVouchers';

/**
 * Turns an action on an account into one that takes an e-mail address. An address without an
 * account does nothing.
 */
const change = (run: (world: World, account: Account) => void) => (world: World, email: string) => {
  const account = findAccount(world, email);
  if (account) run(world, account);
};

const credit = (world: World, { email }: Account): void => {
  const entry = { owner: email, kind: 'given', state: 'settled' } as const;
  post(world, { ...entry, purse: 'points', amount: 100 });
  post(world, { ...entry, purse: 'refunds', amount: 20 });
};

/** Expires all credit that has an expiry date. */
const expire = (world: World, { email }: Account): void => {
  // The list is complete before the first posting, so the loop isn't disturbed by its own entries.
  // Amounts are what is left: a gift of 50 of which 20 are spent is taken back with -30.
  for (const { expiresAt, amount } of giftsLeft(world, email)) {
    if (expiresAt)
      post(world, { owner: email, purse: 'promotional', kind: 'spent', state: 'settled', amount: -amount });
  }
};

/** Resets the shopper's number to not verified. */
const unproveNumber = (_: World, { mobile }: Account): void => {
  mobile.verified = false;
};

export const memberList: List = {
  key: 'members',
  title: 'Members of the loyalty programme',
  rows: (world) =>
    accountsOf(world).map((account) => ({
      id: account.email,
      state: account.loyalty.state,
      tier: account.loyalty.tier,
      card: account.loyalty.cardNumber,
      points: balanceOf(world, account.email, 'points'),
      wallet: balanceOf(world, account.email, 'refunds') + balanceOf(world, account.email, 'promotional'),
      'bank card': applicationOf(world, account) ?? '',
    })),
  buttons: {
    credit: change(credit),
    expire: change(expire),
    'approve card': change(approveApplication),
    'unprove number': change(unproveNumber),
  },
};

export const walletVoucherList: List = {
  key: 'walletVouchers',
  title: 'Vouchers for the wallet',
  rows: (world) =>
    walletVouchersOf(world).map(({ id, amount, expiresAt, usedBy = '' }) => ({
      id,
      amount,
      until: new Date(expiresAt).toDateString(),
      'used by': usedBy,
    })),
};

export const merchantList: List = {
  key: 'merchants',
  title: 'Partners and their PINs',
  rows: () => merchants.map(({ id, name, pin, tier }) => ({ id, name, pin, tier })),
};
