/*
 * Takes a signed-in shopper through the deletion of the account, once with a wrong password and
 * once to its end. Each test begins the phone and signs in before endAccount fills in the screen.
 * The screen gets the phone's own store and so works with the session that was opened there.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { NotificationManager } from '@/features/inbox/services/NotificationManager';
import { AuthService } from '@/features/session/services/AuthService';
import { AppProcess } from '@/platform/AppProcess';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { DeleteMyAccountScreen } from './screens/DeleteMyAccountScreen';

const { email, password } = shoppers.layla;
const press = (button: HTMLElement) => act(async () => fireEvent.click(button));

afterEach(() => {
  vi.restoreAllMocks();
});

async function endAccount(typed: string): Promise<void> {
  await renderScreen(DeleteMyAccountScreen, { store: phone.store });
  fireEvent.change(await screen.findByTestId('txtPassword'), { target: { value: typed } });
  await press(screen.getByTestId('deletionReason'));
  // The reasons are there only after the list was opened, hence the wait. The first one will do.
  await press((await screen.findAllByTestId(/^lbl\+./))[0]);
  await press(screen.getByTestId('chkDeletion'));
  await press(screen.getByTestId('btnDeleteAccount'));
}

test.each([false, true])(
  'a wrong password is called so at its field (status 401 alone: %s)',
  async (isPlain) => {
    // An empty answer gives no reason, so the message has to follow from the status alone.
    if (isPlain) answerWith('Wrong2024', {}, 401);
    await phone.begin();
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    await endAccount('Wrong2024');
    expect((await screen.findByTestId(/^errPassword$/i)).textContent).toBe(
      'This isn’t your current password',
    );
  },
);

test('after deleting an account on a phone that gets messages, a goodbye is shown, not an error', async () => {
  const restart = vi.spyOn(AppProcess, 'restart').mockImplementation(() => {});
  const errorAlert = vi.spyOn(AlertHelper, 'error').mockImplementation(() => {});
  const goodbye = vi.spyOn(AlertHelper, 'success').mockImplementation(() => {});
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  // Has to happen before the deletion, since the test is about a phone that is registered for
  // messages.
  await NotificationManager.updateNotificationStatusToServer(true);
  await endAccount(password);
  // The two checks below mean something only when the deletion has come to its end, so the goodbye
  // is awaited first.
  await waitFor(() => expect(goodbye).toHaveBeenCalledOnce());
  expect(restart).not.toHaveBeenCalled();
  expect(errorAlert).not.toHaveBeenCalled();
});
