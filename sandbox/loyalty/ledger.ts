import type { ConceptCode } from '../catalogue/concepts';
import { Refusal } from '../Refusal';
import { type World, worldState } from '../world';
import { pastMovements } from './pastMovements';

/** Kinds of money in a wallet: refunds, gifts, credit and points. */
export type Purse = 'refunds' | 'promotional' | 'credit' | 'points';

export interface Entry {
  /** E-mail address of the account. */
  owner: string;
  purse: Purse;
  kind: 'earned' | 'given' | 'spent' | 'refunded';
  /** Amount, below 0 when spent. */
  amount: number;
  /** Pending money can't be spent yet. */
  state: 'pending' | 'settled';
  at: number;
  order?: string;
  /** The only store brand that takes it. */
  concept?: ConceptCode;
  expiresAt?: number;
}

/** Entries by owner, oldest first. */
const bookIn = worldState('ledger', () => new Map<string, Entry[]>());

export function entriesOf(world: World, owner: string): readonly Entry[] {
  const book = bookIn(world);
  const entries = book.get(owner) ?? pastMovements(owner);
  book.set(owner, entries);
  return entries;
}

const THOUSANDTHS = 1000;

/** The sum of all entries. */
export const balanceOf = (
  world: World,
  owner: string,
  purse: Purse,
  state: Entry['state'] = 'settled',
): number =>
  entriesOf(world, owner)
    .filter((entry) => entry.purse === purse && entry.state === state)
    .reduce((sum, { amount }) => sum + Math.round(amount * THOUSANDTHS), 0) / THOUSANDTHS;

/** What is left of each gift, the next to expire first. Shoppers spend them in this order. */
export function giftsLeft(world: World, owner: string): Entry[] {
  const endOf = ({ expiresAt = Number.MAX_VALUE }: Entry) => expiresAt;
  let left = Math.round(balanceOf(world, owner, 'promotional') * THOUSANDTHS);
  return entriesOf(world, owner)
    .filter(({ purse, state, amount }) => purse === 'promotional' && state === 'settled' && amount > 0)
    .sort((one, other) => endOf(other) - endOf(one))
    .flatMap((entry) => {
      const amount = Math.min(Math.round(entry.amount * THOUSANDTHS), left);
      left -= amount;
      return amount > 0 ? [{ ...entry, amount: amount / THOUSANDTHS }] : [];
    })
    .reverse();
}

/**
 * The only way to write to the ledger. Nobody can spend more than the balance, but it can fall below 0 when earned
 * money is taken back.
 */
export function post(world: World, entry: Omit<Entry, 'at'>): void {
  const { owner, purse, kind, amount } = entry;
  if (!amount) return;
  if (kind === 'spent' && balanceOf(world, owner, purse) + amount < 0) throw new Refusal('not enough');
  (entriesOf(world, owner) as Entry[]).push({ ...entry, at: Date.now() });
}
