import { screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { configuration } from '@/config/configuration';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { MyAccountScreen } from '../screens/MyAccountScreen';

const cards = ['btnWalletCard', 'btnStoreCredit'];

test.each([
  [true, 'btnWalletCard'],
  [false, 'btnStoreCredit'],
])('a shopper with a wallet sees only one balance, with wallets switched on: %s', async (isOn, cardId) => {
  await phone.begin();
  configuration.change({ isMyAccountOvantiPayEnabled: isOn });
  await AuthService.enter(
    await AuthService.signInWithPassword(shoppers.layla.email, shoppers.layla.password),
  );
  // The first card to appear stays, however late the wallet is.
  sandbox.shared.faults.push({ path: '/wallet', times: 1, delay: 1500, failure: 'none' });
  await renderScreen(MyAccountScreen, { store: phone.store });
  await waitFor(() => expect(cards.some((card) => screen.queryByTestId(card))).toBe(true));
  expect(cards.filter((card) => screen.queryByTestId(card))).toEqual([cardId]);
});
