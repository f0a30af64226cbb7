import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith } from '@/testing/sandbox';
import { type shoppers as all, shoppers } from '@/testing/shoppers';
import { AccountSettingScreen } from './AccountSettingScreen';

afterEach(() => {
  cleanup();
  vi.restoreAllMocks();
});

test('an account isn’t called blocked by an order while nobody can tell', async () => {
  const showAlert = vi.spyOn(AlertHelper, 'showAlert').mockImplementation(() => {});
  const showError = vi.spyOn(AlertHelper, 'error').mockImplementation(() => {});
  await phone.begin();
  const { email, password } = shoppers.deletionBlocked;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await renderScreen(AccountSettingScreen, { store: phone.store });
  answerWith(isHybris ? '/users/current?' : '/deletion', {}, 500);
  await act(async () => fireEvent.click(await screen.findByTestId(/Delete$/)));
  await vi.waitFor(() => expect(showError).toHaveBeenCalledOnce());
  expect(showAlert).not.toHaveBeenCalled();
});

test.each<[string, keyof typeof all, () => void, string]>([
  ['can be deleted', 'newcomer', () => {}, 'page'],
  ['can be deleted if the shop doesn’t say', 'newcomer', () => answerWith('/deletion', {}), 'page'],
  ['can’t be deleted with an open order', 'deletionBlocked', () => {}, 'alert'],
])('an account %s', async (_, who, before, result) => {
  const showAlert = vi.spyOn(AlertHelper, 'showAlert').mockImplementation(() => {});
  await phone.begin();
  const { email, password } = shoppers[who];
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  before();
  const others = { deleteMyAccount: () => <i data-testid="deletion" /> };
  await renderScreen(AccountSettingScreen, { store: phone.store, others });
  await act(async () => fireEvent.click(await screen.findByTestId(/Delete$/)));
  if (result === 'page') await screen.findByTestId('deletion');
  else await vi.waitFor(() => expect(showAlert).toHaveBeenCalledOnce());
});
