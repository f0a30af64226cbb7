import { expect, test } from 'vitest';
import { movementsOf } from '@/features/ovantiPay/models/walletHistory';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { shoppers } from '@/testing/shoppers';
import { credit } from './credit.broadleaf';

test('store credit and its history do not include the wallet', async () => {
  await phone.begin();
  const { unlinked, gold } = shoppers;
  const told = async ({ email, password }: typeof gold) => {
    await AuthService.enter(await AuthService.password(email, password));
    const amounts = async (months: number) =>
      movementsOf(await credit.history(months, 0)).map(({ isSpent, amount }) => [
        isSpent ? '-' : '+',
        amount.value,
      ]);
    return [await credit.balance(), await amounts(1), await amounts(12)];
  };
  expect(await told(unlinked)).toEqual([
    'AED\u00a045',
    [['-', 15]],
    [
      ['-', 15],
      ['+', 60],
    ],
  ]);
  // This shopper has a wallet only.
  expect(await told(gold)).toEqual(['AED\u00a00', [], []]);
});
