import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { OvantiPayExpiringBalanceScreen } from './OvantiPayExpiringBalanceScreen';

test('the credit that expires next is the first, and only cashback names its brand', async () => {
  const { email, password } = shoppers.fullWallet;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const days = ['2027-03-01', '2027-01-31', '2027-02-15'];
  const walletExpiryDetails = days.map((expirationDate, at) => ({
    references: [{ amount: 5, expirationDate, cashback: at === 1, sites: [{ conceptCode: 'ZENTO' }] }],
  }));
  answerWith('noOfDays', { walletExpiryDetails });
  await renderScreen(OvantiPayExpiringBalanceScreen, { store: phone.store });
  const credits = await screen.findAllByTestId('expiringCredit');
  expect(credits.map(({ textContent }) => /[A-Z][a-z]{2}/.exec(textContent ?? '')?.[0])).toEqual([
    'Jan',
    'Feb',
    'Mar',
  ]);
  expect(credits.map(({ textContent }) => /zento/i.test(textContent))).toEqual([true, false, false]);
});
