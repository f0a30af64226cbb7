import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import { balanceOf, type Purse, post } from '../loyalty/ledger';
import { pointWorth } from '../loyalty/points';
import type { Order, Return } from '../orders/Order';
import { orderWorth } from '../orders/worth';
import { Refusal } from '../Refusal';
import type { World } from '../world';

/** Money from outside, on delivery, or from what the shopper has here. */
export type Means =
  'card' | 'bank' | 'applePay' | 'paypal' | 'tabby' | 'tamara' | 'cash' | 'wallet' | 'credit' | 'points';

/** How a cart is to be paid: some of it by this and that, and the rest by the one that names no amount. */
export interface Tender {
  kind: Means;
  amount?: number;
}

export interface Payment {
  kind: Means;
  /** Where the shopper's own money came from. */
  purse?: Purse;
  amount: number;
  givenBack: number;
  /** Cash is due once the shopper has sent back a code, and paid at the door. */
  state: 'awaits code' | 'due' | 'paid';
}

/** Those that are emptied first come first. */
const PURSES: Partial<Record<Means, Purse[]>> = {
  wallet: ['promotional', 'refunds'],
  credit: ['credit'],
  points: ['points'],
};

const unitOf = (purse: Purse, country: CountryCode): number => (purse === 'points' ? pointWorth(country) : 1);

interface Bill {
  total: number;
  country: CountryCode;
  owner?: string;
}

/** What each means pays of a total. Nothing changes hands yet. */
export function splitBill(world: World, tenders: Tender[], { total, country, owner = '' }: Bill): Payment[] {
  const round = rounder(country);
  const payments: Payment[] = [];
  let left = total;
  const inParts = tenders.filter(({ amount }) => amount !== undefined);
  for (const { kind, amount = left } of [...inParts, ...tenders.filter((one) => !inParts.includes(one))]) {
    let wanted = Math.min(amount, left);
    for (const purse of PURSES[kind] ?? [undefined]) {
      const most = purse ? balanceOf(world, owner, purse) * unitOf(purse, country) : wanted;
      const paid = round(Math.min(wanted, most));
      if (paid <= 0) continue;
      const state = kind === 'cash' ? 'awaits code' : 'paid';
      payments.push({ kind, purse, amount: paid, givenBack: 0, state });
      wanted = round(wanted - paid);
      left = round(left - paid);
    }
  }
  if (left > 0) throw new Refusal('not enough');
  return payments;
}

/** Takes what the shopper has here. A card has been charged by its bank before the order is placed. */
export function takePayments(world: World, { payments, owner = '', country, number }: Order): void {
  for (const { purse, amount } of payments) {
    if (!purse) continue;
    const units = amount / unitOf(purse, country);
    const spent = purse === 'points' ? Math.ceil(units) : units;
    post(world, { owner, purse, kind: 'spent', state: 'settled', amount: -spent, order: number });
  }
}

/** Gives back what the order no longer costs, the main means first. Cash and all else can go to the wallet. */
export function giveBack(world: World, order: Order, to: Return['refundTo'] = 'source'): void {
  const { payments, owner, country, number } = order;
  const round = rounder(country);
  const held = payments.reduce((sum, { amount, givenBack }) => sum + amount - givenBack, 0);
  let left = round(held - orderWorth(order));
  for (const payment of [...payments].reverse()) {
    const part = round(Math.min(left, payment.amount - payment.givenBack));
    if (part <= 0) continue;
    payment.givenBack = round(payment.givenBack + part);
    left = round(left - part);
    const isCash = payment.kind === 'cash';
    const purse = to === 'wallet' || isCash ? 'refunds' : payment.purse;
    if (!owner || !purse || payment.state !== 'paid') continue;
    const units = part / unitOf(purse, country);
    const amount = purse === 'points' ? Math.floor(units) : units;
    post(world, { owner, purse, kind: 'refunded', state: 'settled', amount, order: number });
  }
}
