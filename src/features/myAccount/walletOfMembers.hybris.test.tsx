/*
 * Signs in as a member and as a newcomer and checks which cards the account screen shows to each.
 */
import { screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { cast } from '@/testing/shoppers';
import { MyAccountScreen } from './screens/MyAccountScreen';

test.each([
  ['members their wallet', cast.ae.regular, ['memberCard', 'btnWalletCard']],
  ['other shoppers only the way to become one', cast.ae.newcomer, ['btnJoinCard']],
])('the account shows %s', async (_, { email, password }, cards) => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(MyAccountScreen, { store: phone.store });
  await screen.findByTestId(cards[0]);
  // A card that must be absent could still be on its way, so the test waits for quiet before it
  // looks.
  await allQuiet();
  // The filter keeps this list's order, so the expected ids must follow it.
  expect(['memberCard', 'btnJoinCard', 'btnWalletCard'].filter((id) => screen.queryByTestId(id))).toEqual(
    cards,
  );
});
