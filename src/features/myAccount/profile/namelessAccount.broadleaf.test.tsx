/*
 * Checks how an account is treated whose stored names are mere placeholders. The account page must
 * greet the shopper in a general way, and the profile form must start with empty names and refuse
 * to save until they are filled in.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { expect, test } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { accountOf, shoppers } from '@/testing/shoppers';
import { EditProfileInfoScreen } from '../screens/EditProfileInfoScreen';
import { MyAccountScreen } from '../screens/MyAccountScreen';

test('a shopper whose account has no name is greeted all the same, and asked for it before anything is saved', async () => {
  const account = accountOf(shoppers.layla);
  await phone.begin();
  // The record is changed before the sign-in, so the app reads these names from the start. They
  // must not turn up as real ones in the greeting or the form.
  Object.assign(account, { firstName: 'dummyFirstName', lastName: 'lastName' });
  await AuthService.enter(await AuthService.signInWithPassword(account.email, shoppers.layla.password));
  const { unmount } = await renderScreen(MyAccountScreen, { store: phone.store });
  await waitFor(() => expect(screen.getByTestId('txtGreeting').textContent).toContain('Shopper'));
  unmount();

  await renderScreen(EditProfileInfoScreen, { store: phone.store });
  const names = ['txtFirstName', 'txtLastName'].map((id) => screen.getByTestId<HTMLInputElement>(id));
  expect(names.map(({ value }) => value)).toEqual(['', '']);
  // Choosing a radio button gives the form a change to submit while both names are still empty.
  await act(async () => fireEvent.click(screen.getAllByRole('radio')[0]));
  await act(async () => fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
  // An unchanged record shows that the submit was stopped and wrote nothing, not even blanks.
  expect(account.firstName).toBe('dummyFirstName');
});
