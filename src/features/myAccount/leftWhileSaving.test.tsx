import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { DeleteMyAccountScreen } from '@/features/signIn/screens/DeleteMyAccountScreen';
import { NavigationService } from '@/navigation/NavigationService';
import { StorageService } from '@/storage/StorageService';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { holdAnswers } from '@/testing/shop';
import { shoppers } from '@/testing/shoppers';
import { ChangePasswordScreen } from './screens/ChangePasswordScreen';
import { EditProfileInfoScreen } from './screens/EditProfileInfoScreen';

const { layla, threeCards: other } = shoppers;
const PASSWORD = 'Another-1-pass';

const signIn = async ({ email, password }: typeof layla) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password));
const type = async (testId: string, value: string) =>
  fireEvent.change(await screen.findByTestId(testId), { target: { value } });

const press = (button: HTMLElement) => act(async () => fireEvent.click(button));

/** Sends what was typed. Its answer waits for the returned function. */
async function send(button: string, failure: 'none' | 'error' = 'none'): Promise<() => void> {
  let isSent = false;
  const answer = holdAnswers(async (request) => {
    const isChange = /501112233|Another-1-pass|reasonCode/.test(request.url + (await request.text()));
    if (isChange) sandbox.shared.faults.push({ path: '', times: 1, delay: 0, failure });
    isSent ||= isChange;
    return isChange;
  });
  await press(screen.getByTestId(button));
  await waitFor(() => expect(isSent).toBe(true));
  return answer;
}

const changeNumber = async () => {
  await type('txtMobileNumber', '501112233');
  await press(screen.getAllByRole('radio')[0]);
};
const changePassword = async () => {
  await type('txtOldPassword', layla.password);
  await type('txtEnterPassword', PASSWORD);
  await type('txtRepeatPassword', PASSWORD);
};
const endAccount = async () => {
  await type('txtPassword', layla.password);
  await press(screen.getByTestId('deletionReason'));
  await press((await screen.findAllByTestId(/^lbl\+./))[0]);
  await press(screen.getByTestId('chkDeletion'));
};

beforeEach(async () => {
  await phone.begin();
  await signIn(layla);
});
afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

test.each<[string, ComponentType, () => Promise<unknown>, button: string]>([
  ['a new number', EditProfileInfoScreen, changeNumber, 'btnIsSubmitButton'],
  ['the end of the account', DeleteMyAccountScreen, endAccount, 'btnDeleteAccount'],
  ['a new password', ChangePasswordScreen, changePassword, 'btnIsSubmitButton'],
])('%s that is saved late says nothing to whoever has signed in since', async (_, Screen, fill, button) => {
  await renderScreen(Screen, { store: phone.store });
  const navigate = vi.spyOn(NavigationService, 'navigationToScreen').mockImplementation(() => {});
  const successAlert = vi.spyOn(AlertHelper, 'success').mockImplementation(() => {});
  await fill();
  const answer = await send(button);
  await AuthService.signOut();
  await signIn(other);
  answer();
  await allQuiet();
  expect(navigate).not.toHaveBeenCalled();
  expect(successAlert).not.toHaveBeenCalled();
  expect(UserSelector.getUserProfile(phone.store.getState())?.email).toBe(other.email);
  expect(await StorageService.getUserToken()).toMatchObject({ username: other.email });
});

test('a password that is refused after the shopper has gone on is told all the same', async () => {
  await renderScreen(ChangePasswordScreen, { store: phone.store, others: { home: () => null } });
  const errorAlert = vi.spyOn(AlertHelper, 'error').mockImplementation(() => {});
  await changePassword();
  const answer = await send('btnIsSubmitButton', 'error');
  await act(async () => NavigationService.navigationToScreen('home'));
  answer();
  await allQuiet();
  expect(errorAlert).toHaveBeenCalledTimes(1);
});
