/*
 * Checks that saving a recommended product goes on after a guest has signed in. The press asks for
 * sign-in and hands over a callback; the test signs in by itself, calls it and expects the choice
 * of lists.
 */
import { act, fireEvent, screen, within } from '@testing-library/react';
import { test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import type { AuthOpener } from '@/features/signIn/finishAuthJourney';
import { NavigationService } from '@/navigation/NavigationService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { MyListsScreen } from './screens/MyListsScreen';

test('a guest who signs in to save a recommended product gets the choice of lists for it', async () => {
  // Navigation is replaced, so no sign-in screen opens and the callback can be read from the
  // recorded call.
  const signIn = vi.spyOn(NavigationService, 'navigationToScreen').mockReturnValue(undefined);
  await phone.begin();
  sandbox.shared.settingsOf('monetate').switches.MYLIST_RECOMMENDATIONS = 'visible';
  await renderScreen(MyListsScreen, { store: phone.store });
  const products = within(await screen.findByTestId('listRecommendations'));
  fireEvent.click(products.getAllByTestId('btnSaveToList')[0]);
  const { params } = signIn.mock.calls[0][1] as { params: AuthOpener };
  const { email, password } = shoppers.layla;
  await act(async () => AuthService.enter(await AuthService.signInWithPassword(email, password)));
  // Comes after `enter`, because the lists to choose from are those of the shopper now signed in.
  params.onOutcome?.('signed in');
  await screen.findByTestId('pickList_Gifts');
});
