import { act, fireEvent, screen } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { I18nService } from '@/i18n/I18nService';
import { useParams } from '@/navigation/useAppNavigation';
import { SocialSignIn } from '@/platform/SocialSignIn';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { answerWith, sandbox } from '@/testing/sandbox';
import { shoppers, socialIdentity } from '@/testing/shoppers';
import { DeleteMyAccountScreen } from './DeleteMyAccountScreen';

const { facebook } = shoppers;

let pageParams: object;
function Opened() {
  pageParams = useParams();
  return null;
}

afterEach(() => {
  vi.restoreAllMocks();
});

test.each([
  ['with Facebook can open the page that sets a password', () => AuthService.signInWithFacebook(), true],
  [
    'with a password is not offered another one',
    () => AuthService.signInWithPassword(facebook.email, facebook.password),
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
  expect(pageParams).toMatchObject({ screen: 'forgotPassword', params: { email: facebook.email } });
});

test('a deletion whose answer was lost may have worked, and a refused one hasn’t', async () => {
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(facebook.email, facebook.password));
  await renderScreen(DeleteMyAccountScreen, { store: phone.store });
  const press = async (button: HTMLElement) => act(async () => void fireEvent.click(button));
  fireEvent.change(await screen.findByTestId('txtPassword'), { target: { value: facebook.password } });
  await press(screen.getByTestId('deletionReason'));
  await press((await screen.findAllByTestId(/^lbl\+./))[0]);
  await press(screen.getByTestId('chkDeletion'));
  const path = isHybris ? 'delete-account' : '/customers/';
  sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'lost' });
  await press(screen.getByTestId('btnDeleteAccount'));
  await screen.findByText(I18nService.t('common:mayHaveWorked'));

  answerWith('reasonCode', { status: 'FAILURE' });
  await press(screen.getByTestId('btnDeleteAccount'));
  await screen.findByText(I18nService.t('checkOut:oops'));
  expect(isSignedIn()).toBe(true);
});
