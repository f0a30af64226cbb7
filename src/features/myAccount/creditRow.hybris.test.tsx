import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { MyAccountScreen } from './screens/MyAccountScreen';

test('the account page shows the store credit of a shopper without a wallet', async () => {
  const { email, password } = shoppers.credited;
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(MyAccountScreen, { store: phone.store });
  const row = await screen.findByTestId('MyCredit_btnNavigationRow');
  await waitFor(() => expect(row.textContent).toContain('AED\u00a045'));
});
