import { expect, test } from 'vitest';
import { movementsOf } from '@/features/ovantiPay/models/walletHistory';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { answerWith } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { UnreadableHistory } from './CreditTypes';
import { credit } from './credit.broadleaf';

test('store credit and its history do not include the wallet', async () => {
  await phone.begin();
  const { unlinked, gold } = shoppers;
  const readCredit = async ({ email, password }: typeof gold) => {
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    const amounts = async (months: number) =>
      movementsOf(await credit.history(months, 0)).map(({ isSpent, amount }) => [
        isSpent ? '-' : '+',
        amount.value,
      ]);
    return [await credit.balance(), await amounts(1), await amounts(12)];
  };
  expect(await readCredit(unlinked)).toEqual([
    'AED\u00a045',
    [['-', 15]],
    [
      ['-', 15],
      ['+', 60],
    ],
  ]);
  // This shopper has a wallet only.
  expect(await readCredit(gold)).toEqual(['AED\u00a00', [], []]);
});

test.each([
  [
    [
      { accountNumber: 8012345678901234, balance: { amount: 99 } },
      { accountNumber: 4711, balance: { amount: 7 } },
    ],
    7,
  ],
  // A new account has no balance yet.
  [[{ accountNumber: 4712 }, { accountNumber: 8012345678901234, balance: { amount: 99 } }], 0],
  [undefined, 0],
])('of the accounts %j, the store credit is %i', async (content, amount) => {
  await phone.begin();
  answerWith('store-credit-accounts', { content });
  expect(await credit.balance()).toBe(`AED\u00a0${amount}`);
});

const today = new Date().toISOString();
const received = { transactionType: 'CREDIT', amount: { amount: 60 }, dateCreated: today };

test.each([
  ['of an unknown type', { ...received, transactionType: 'REVERSAL' }],
  ['without an amount', { ...received, amount: undefined }],
  ['without a date', { ...received, dateCreated: undefined }],
])('a transaction %s is left out, and only alone makes the history unreadable', async (_, unreadable) => {
  await phone.begin();
  const { email, password } = shoppers.unlinked;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  answerWith('/transactions', { content: [unreadable, received] });
  expect(movementsOf(await credit.history(1, 0))).toMatchObject([{ amount: { value: 60 } }]);
  const old = { ...received, dateCreated: '2020-01-01T00:00:00Z' };
  answerWith('/transactions', { content: [unreadable, old] });
  expect(movementsOf(await credit.history(1, 0))).toEqual([]);
  answerWith('/transactions', { content: [unreadable] });
  await expect(credit.history(1, 0)).rejects.toThrow(UnreadableHistory);
});
