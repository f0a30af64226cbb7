import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { useParams } from '@/navigation/useAppNavigation';
import { SocialSignIn } from '@/platform/SocialSignIn';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers, socialIdentity } from '@/testing/shoppers';
import { DeleteMyAccountScreen } from './DeleteMyAccountScreen';

const { facebook } = shoppers;

let opened: object;
function Opened() {
  opened = useParams();
  return null;
}

afterEach(() => {
  vi.restoreAllMocks();
});

test.each([
  ['with Facebook can open the page that sets a password', () => AuthService.facebook(), true],
  [
    'with a password is not offered another one',
    () => AuthService.password(facebook.email, facebook.password),
    false,
  ],
])('a shopper who deletes the account and signed in %s', async (_, signIn, isLed) => {
  vi.spyOn(SocialSignIn, 'facebook').mockResolvedValue(await socialIdentity('facebook', facebook.email));
  await phone.begin();
  await AuthService.enter(await signIn());
  await renderScreen(DeleteMyAccountScreen, { store: phone.store, others: { authStack: Opened } });
  await screen.findByTestId('txtPassword');
  await act(async () => {});
  const button = screen.queryByTestId('btnChoosePassword');
  expect(button !== null).toBe(isLed);
  if (!button) return;
  await act(async () => void fireEvent.click(button));
  expect(opened).toMatchObject({ screen: 'forgotPassword', params: { email: facebook.email } });
});
