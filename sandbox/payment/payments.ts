import type { CountryCode } from '../catalogue/concepts';
import { rounder } from '../catalogue/countries';
import { balanceOf, type Purse, post } from '../loyalty/ledger';
import { isMember } from '../loyalty/memberships';
import { pointWorth } from '../loyalty/points';
import type { Order, Return } from '../orders/Order';
import { orderWorth } from '../orders/worth';
import { findAccount } from '../people/accounts';
import { Refusal } from '../Refusal';
import type { World } from '../world';
import { findCard, shownNumber } from './cards';
import { findCreditVoucher } from './creditVouchers';
import { findGiftCard } from './giftCards';
import type { WayName } from './waysToPay';

/** Where the money comes from: a bank or provider, cash on delivery, or what the shopper has at the shop. */
export type Means =
  | 'card'
  | 'bank'
  | 'applePay'
  | 'paypal'
  | 'tabby'
  | 'tamara'
  | 'cash'
  | 'wallet'
  | 'credit'
  | 'points'
  | 'giftCard'
  | 'creditVoucher';

/** A payment of a cart. One of them names no amount and pays the rest. */
export interface Tender {
  kind: Means;
  amount?: number;
  /** The chosen way. Several lead to a bank. */
  way?: WayName;
  /** The card's token at the gateway. */
  card?: string;
  /** Number of a gift card. */
  giftCard?: string;
  /** Code of a credit voucher. */
  voucher?: string;
  /** Plan by which the bank is paid back. */
  plan?: string;
}

export interface Payment {
  kind: Means;
  /** Source of the shopper's own money. */
  purse?: Purse;
  giftCard?: string;
  voucher?: string;
  /** The visible digits of a saved card. */
  cardNumber?: string;
  plan?: string;
  amount: number;
  givenBack: number;
  /** Cash awaits the shopper's code, is then due, and is paid on delivery. "on hold": the bank hasn't decided yet. */
  state: 'awaits code' | 'on hold' | 'due' | 'paid';
}

/** Purses in the order in which they are emptied. */
const PURSES: Partial<Record<Means, Purse[]>> = {
  wallet: ['promotional', 'refunds'],
  credit: ['credit'],
  points: ['points'],
};

const unitOf = (purse: Purse, country: CountryCode): number => (purse === 'points' ? pointWorth(country) : 1);

/** Converts a rounded amount back to the chosen number of points, which is always whole. */
const unitsOf = (purse: Purse, amount: number, country: CountryCode): number =>
  purse === 'points' ? Math.round(amount / unitOf(purse, country)) : amount;

interface Bill {
  total: number;
  country: CountryCode;
  owner?: string;
}

/** True when the money comes from outside, and so pays the whole rest. */
export const isOutside = ({ kind }: Pick<Tender, 'kind'>): boolean =>
  !PURSES[kind] && kind !== 'giftCard' && kind !== 'creditVoucher';

interface Source {
  purse?: Purse;
  most: number;
}

function sourcesOf(
  world: World,
  { kind, giftCard, voucher }: Tender,
  { owner = '', country }: Bill,
): Source[] {
  if (kind === 'creditVoucher') return [{ most: findCreditVoucher(world, voucher)?.left ?? 0 }];
  if (kind === 'giftCard') return [{ most: findGiftCard(world, country, giftCard)?.left ?? 0 }];
  const purses = PURSES[kind];
  if (!purses) return [{ most: Infinity }];
  return purses.map((purse) => ({ purse, most: balanceOf(world, owner, purse) * unitOf(purse, country) }));
}

/** Part of a total that each payment covers, and the part left over. Nothing is charged yet. */
export function partsOf(world: World, tenders: Tender[], bill: Bill) {
  const round = rounder(bill.country);
  const cardNumberOf = ({ card }: Tender) => {
    const savedCard = card ? findCard(world, bill.owner ?? '', card) : undefined;
    return savedCard && shownNumber(savedCard);
  };
  const payments: Payment[] = [];
  let left = bill.total;
  const rankOf = (tender: Tender) => (tender.amount === undefined ? 1 : 0) + (isOutside(tender) ? 2 : 0);
  for (const tender of [...tenders].sort((one, other) => rankOf(one) - rankOf(other))) {
    const { kind, giftCard, voucher, plan, amount = left } = tender;
    let tenderLeft = Math.min(amount, left);
    for (const { purse, most } of sourcesOf(world, tender, bill)) {
      const paid = round(Math.min(tenderLeft, most));
      if (paid <= 0) continue;
      const state = kind === 'cash' ? 'awaits code' : 'paid';
      const cardNumber = cardNumberOf(tender);
      payments.push({ kind, purse, giftCard, voucher, cardNumber, plan, amount: paid, givenBack: 0, state });
      tenderLeft = round(tenderLeft - paid);
      left = round(left - paid);
    }
  }
  return { payments, left };
}

export function splitBill(world: World, tenders: Tender[], bill: Bill): Payment[] {
  const { payments, left } = partsOf(world, tenders, bill);
  if (left > 0) throw new Refusal('not enough');
  return payments;
}

/** Takes the shopper's money here. Banks have charged cards before the order is placed. */
export function takePayments(world: World, { payments, owner = '', country, number }: Order): void {
  for (const { purse, amount, giftCard, voucher } of payments) {
    const creditVoucher = voucher && findCreditVoucher(world, voucher);
    if (creditVoucher) creditVoucher.left = 0;
    const card = giftCard && findGiftCard(world, country, giftCard);
    if (card) card.left = rounder(country)(card.left - amount);
    if (!purse) continue;
    const spent = unitsOf(purse, amount, country);
    post(world, { owner, purse, kind: 'spent', state: 'settled', amount: -spent, order: number });
  }
}

/** Without a wallet that can be used, Broadleaf keeps the shopper's money as credit of the shop. */
function refundPurse(world: World, { owner, source }: Order): Purse {
  const account = findAccount(world, owner);
  const hasWallet = account && account.wallet.state === 'active' && isMember(account);
  return source === 'broadleaf' && !hasWallet ? 'credit' : 'refunds';
}

/**
 * Refunds what the order no longer costs, the main payment first. Cash and credit vouchers become credit at the shop,
 * everything else only if the shopper asks for it.
 */
export function giveBack(world: World, order: Order, to: Return['refundTo'] = 'source'): void {
  const { payments, owner, country, number } = order;
  const round = rounder(country);
  const netPaid = payments.reduce((sum, { amount, givenBack }) => sum + amount - givenBack, 0);
  let left = round(netPaid - orderWorth(order));
  for (const payment of [...payments].reverse()) {
    const part = round(Math.min(left, payment.amount - payment.givenBack));
    if (part <= 0) continue;
    const earlierRefund = payment.givenBack;
    payment.givenBack = round(earlierRefund + part);
    left = round(left - part);
    // What hasn't been paid yet needs no refund.
    if (payment.state !== 'paid') continue;
    const card = to !== 'wallet' && payment.giftCard && findGiftCard(world, country, payment.giftCard);
    if (card) card.left = round(card.left + part);
    const isGone = payment.kind === 'cash' || payment.kind === 'creditVoucher';
    const purse = to === 'wallet' || isGone ? refundPurse(world, order) : payment.purse;
    const place = card ? 'giftCards' : purse ? 'here' : 'outside';
    if (purse !== 'points') order.refunded[place] = round(order.refunded[place] + part);
    if (!owner || !purse) continue;
    // Refunded parts of points add up to the spent number.
    const amount =
      purse === 'points'
        ? unitsOf(purse, payment.givenBack, country) - unitsOf(purse, earlierRefund, country)
        : part;
    post(world, { owner, purse, kind: 'refunded', state: 'settled', amount, order: number });
  }
}
