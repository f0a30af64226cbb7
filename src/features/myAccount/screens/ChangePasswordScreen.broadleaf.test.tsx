import { act, fireEvent, screen } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { BLAuthFlowApi } from '@/features/session/broadleaf/BLAuthFlowApi';
import { CookieManager } from '@/features/session/broadleaf/CookieManager';
import { AuthService } from '@/features/session/services/AuthService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { shoppers } from '@/testing/shoppers';
import { ChangePasswordScreen } from './ChangePasswordScreen';

const { layla } = shoppers;
const { t } = I18nService;

beforeEach(async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  await renderScreen(ChangePasswordScreen, { store: phone.store });
});

async function change(password: string): Promise<void> {
  const values = {
    txtOldPassword: password,
    txtEnterPassword: 'Another-1-pass',
    txtRepeatPassword: 'Another-1-pass',
  };
  for (const [testId, value] of Object.entries(values)) {
    fireEvent.change(await screen.findByTestId(testId), { target: { value } });
  }
  await act(async () => fireEvent.click(screen.getByTestId('btnIsSubmitButton')));
}

test('a wrong password is called wrong', async () => {
  await change('guess');
  await screen.findByText(t('myAccount:oldPasswordWrong'));
});

test('a change whose answer was lost may have worked', async () => {
  const { fetch } = sandbox;
  sandbox.fetch = async (request) =>
    (await request.clone().text()).includes('newPassword')
      ? new Response('', { status: 502 })
      : fetch(request);
  await change(layla.password);
  await screen.findByText(t('common:mayHaveWorked'));
});

test('a server that has ended its session signs the shopper out', async () => {
  const errorAlert = vi.spyOn(AlertHelper, 'error').mockReturnValue();
  await BLAuthFlowApi.logout(CookieManager.getCookieHeader());
  await change(layla.password);
  await vi.waitFor(() => expect(errorAlert).toHaveBeenCalledWith({ message: t('myAccount:sessionEnded') }));
  expect(UserSelector.isUserLoggedIn(phone.store.getState())).toBe(false);
});
