import { act, cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import type { ComponentType } from 'react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { SessionService } from '@/features/session/services/SessionService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { DeleteMyAccountScreen } from '@/features/signIn/screens/DeleteMyAccountScreen';
import { NavigationService } from '@/navigation/NavigationService';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { ChangePasswordScreen } from './screens/ChangePasswordScreen';
import { EditProfileInfoScreen } from './screens/EditProfileInfoScreen';
import { profileChanges } from './services/profileChanges';

const { layla, threeCards: other } = shoppers;
const PASSWORD = 'Another-1-pass';

let end: (() => void) | undefined;
const held = () => new Promise<never>((resolve) => (end = resolve as () => void));
const signIn = async ({ email, password }: typeof layla) =>
  AuthService.enter(await AuthService.password(email, password));
const type = async (testId: string, value: string) =>
  fireEvent.change(await screen.findByTestId(testId), { target: { value } });

const press = (button: HTMLElement) => act(async () => fireEvent.click(button));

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
  end = undefined;
  await phone.begin();
  await signIn(layla);
  vi.spyOn(profileChanges, 'save').mockImplementation(held);
  vi.spyOn(profileChanges, 'changePassword').mockImplementation(held);
  vi.spyOn(SessionService, 'deleteAccount').mockImplementation(held);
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
  const opened = vi.spyOn(NavigationService, 'navigationToScreen').mockImplementation(() => {});
  const told = vi.spyOn(AlertHelper, 'success').mockImplementation(() => {});
  await fill();
  await press(screen.getByTestId(button));
  await waitFor(() => expect(end).toBeDefined());
  await AuthService.signOut();
  await signIn(other);
  await act(async () => end?.());
  await allQuiet();
  expect(opened).not.toHaveBeenCalled();
  expect(told).not.toHaveBeenCalled();
  expect(UserSelector.getUserProfile(phone.store.getState())?.email).toBe(other.email);
});

test('a password that is refused after the shopper has gone on is told all the same', async () => {
  vi.mocked(profileChanges.changePassword).mockImplementation(
    () => new Promise((_, reject) => (end = () => reject(new Error('down')))),
  );
  await renderScreen(ChangePasswordScreen, { store: phone.store, others: { home: () => null } });
  const told = vi.spyOn(AlertHelper, 'error').mockImplementation(() => {});
  await changePassword();
  await press(screen.getByTestId('btnIsSubmitButton'));
  await waitFor(() => expect(end).toBeDefined());
  await act(async () => NavigationService.navigationToScreen('home'));
  await act(async () => end?.());
  expect(told).toHaveBeenCalledTimes(1);
});
