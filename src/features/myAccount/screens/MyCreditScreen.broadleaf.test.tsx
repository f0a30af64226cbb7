import { screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { MyCreditScreen } from './MyCreditScreen';

test('credit whose transactions have names that the app doesn’t know is shown without a history', async () => {
  await phone.begin();
  phone.switchTo('agreedNames', 'on');
  const { email, password } = shoppers.unlinked;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(MyCreditScreen, { store: phone.store });
  await vi.waitFor(() => expect(screen.getByTestId('txtCredit').textContent).toBe('AED\u00a045'));
  await allQuiet();
  expect(screen.queryByText(/transactions|wrong|30 days/)).toBeNull();
  expect(screen.queryByTestId('btnRetry')).toBeNull();
});

test.each([
  { transactionType: 'REDEMPTION', amount: { amount: -15 } },
  { transactionType: 'DEBIT', amount: { amount: -15 } },
  { transactionType: 'debit', amount: { amount: 15 } },
])('spent credit is in the history, also as %o', async (transaction) => {
  await phone.begin();
  const { email, password } = shoppers.unlinked;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  answerWith('/transactions', { content: [{ ...transaction, dateCreated: new Date().toISOString() }] });
  await renderScreen(MyCreditScreen, { store: phone.store });
  expect((await screen.findByTestId('walletMovement')).textContent).toMatch(/^Spent.*−AED\u00a015$/);
});
