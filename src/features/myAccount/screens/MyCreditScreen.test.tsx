import { fireEvent, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { MyCreditScreen } from './MyCreditScreen';

test('if both the credit and its history failed, one press loads both again', async () => {
  await phone.begin();
  const { email, password } = shoppers.unlinked;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  sandbox.shared.faults.push({ path: '', times: 99, delay: 0, failure: 'error' });
  await renderScreen(MyCreditScreen, { store: phone.store });
  const retry = await screen.findByTestId('btnRetry');
  await allQuiet();
  sandbox.shared.faults.length = 0;
  fireEvent.click(retry);
  await screen.findByTestId('txtCredit');
  await screen.findByTestId('walletMovement');
  expect(screen.queryByTestId('btnRetry')).toBeNull();
});
