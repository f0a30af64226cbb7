/*
 * Keeps each world's vouchers and turns one into wallet money. A voucher is looked up, checked and
 * marked as used before its amount is posted to the ledger as a gift.
 */
import type { Account } from '../people/accounts';
import { Refusal } from '../Refusal';
import { type World, worldState } from '../world';
import { post } from './ledger';

interface WalletVoucher {
  id: string;
  amount: number;
  expiresAt: number;
  usedBy?: string;
}

const DAY = 24 * 60 * 60 * 1000;

/** Printed vouchers. The first shopper who enters the number gets the money. */
export const walletVouchersOf = worldState('wallet vouchers', (): WalletVoucher[] => [
  { id: 'DCN1001', amount: 50, expiresAt: Date.now() + 90 * DAY },
  { id: 'DCN1002', amount: 25, expiresAt: Date.now() + 90 * DAY },
  { id: 'DCN1003', amount: 40, expiresAt: Date.now() + 90 * DAY, usedBy: 'somebody' },
  { id: 'DCN1004', amount: 40, expiresAt: Date.now() - DAY },
]);

/** Credits a voucher, once, and returns its amount. */
export function creditVoucher(world: World, { email }: Account, id: string): number {
  const voucher = walletVouchersOf(world).find((one) => one.id === id.trim().toUpperCase());
  if (!voucher) throw new Refusal('unknown code');
  // Comes before the expiry check, so a voucher that is both used and expired is reported as used.
  if (voucher.usedBy) throw new Refusal('code used up');
  if (voucher.expiresAt < Date.now()) throw new Refusal('code expired');
  // Marks the shared list entry itself, so a second attempt fails, even by the same shopper.
  voucher.usedBy = email;
  const { amount } = voucher;
  const entry = { owner: email, purse: 'promotional', kind: 'given', state: 'settled' } as const;
  // The money gets a year of its own from today, whatever was left of the voucher's time.
  post(world, { ...entry, amount, expiresAt: Date.now() + 365 * DAY });
  return amount;
}
