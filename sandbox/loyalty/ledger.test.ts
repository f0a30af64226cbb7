import { expect, test } from 'vitest';
import { shoppers } from '../catalogue/shoppers';
import { World } from '../world';
import { balanceOf, giftsLeft, post } from './ledger';

test('gifts are spent in the order in which they expire, and what is spent no longer expires', () => {
  const world = new World();
  const { email: owner } = shoppers.fullWallet;
  const spend = (amount: number) =>
    post(world, { owner, purse: 'promotional', kind: 'spent', state: 'settled', amount: -amount });
  const [next, ...others] = giftsLeft(world, owner);
  spend(5);
  expect(giftsLeft(world, owner)).toEqual([{ ...next, amount: next.amount - 5 }, ...others]);
  spend(balanceOf(world, owner, 'promotional'));
  expect(giftsLeft(world, owner)).toEqual([]);
});
