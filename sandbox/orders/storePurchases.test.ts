import { expect, test } from 'vitest';
import { countryCodes } from '../catalogue/concepts';
import { exchangeRates } from '../catalogue/prices';
import { shoppers } from '../catalogue/shoppers';
import { addAccount, findAccount } from '../people/accounts';
import { World } from '../world';
import { purchasesOf } from './storePurchases';

const { email, password, firstName, lastName, loyalty } = shoppers.layla;

test('a new account has no purchases in stores, even with a membership', () => {
  const world = new World();
  expect(purchasesOf(findAccount(world, email)!)).not.toEqual([]);
  const person = {
    email: 'new@shopper.example',
    password,
    firstName,
    lastName,
    country: 'kw',
    loyalty,
  } as const;
  expect(purchasesOf(addAccount(world, person))).toEqual([]);
});

test.each(countryCodes)('receipts in "%s" have realistic totals in the country’s currency', (country) => {
  const account = { ...findAccount(new World(), email)!, country };
  const dirhams = purchasesOf(account).map(({ total }) => total / exchangeRates[country]);
  expect(Math.max(...dirhams)).toBeLessThan(30_000);
});
