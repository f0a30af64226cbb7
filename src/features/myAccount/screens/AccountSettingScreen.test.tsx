import { screen, waitFor } from '@testing-library/react';
import { afterEach, expect, test, vi } from 'vitest';
import { AuthService } from '@/features/session/services/AuthService';
import { SocialSignIn } from '@/platform/SocialSignIn';
import { isHybris } from '@/root';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { reword } from '@/testing/sandbox';
import { shoppers, socialIdentity } from '@/testing/shoppers';
import { AccountService } from '../services/AccountService';
import { AccountSettingScreen } from './AccountSettingScreen';

const { email, password } = shoppers.facebook;

afterEach(() => {
  vi.restoreAllMocks();
});

test.each([
  ['Facebook', 0, () => AuthService.signInWithFacebook()],
  ['a password that was set later', 1, () => AuthService.signInWithPassword(email, password)],
])('after a sign-in with %s, the settings have %i rows for the password', async (_, count, signIn) => {
  vi.spyOn(SocialSignIn, 'facebook').mockResolvedValue(await socialIdentity('facebook', email));
  await phone.begin();
  await AuthService.enter(await signIn());
  await renderScreen(AccountSettingScreen, { store: phone.store });
  await screen.findByTestId(/^PersonalInformation_/);
  await waitFor(() => expect(screen.queryAllByTestId(/^ChangePassword_/)).toHaveLength(count));
});

test.skipIf(isHybris)('an account can be deleted also if the service writes its flags as texts', async () => {
  reword('"isAccountOkToDelete":true', '"isAccountOkToDelete":"true"');
  reword('"isAccountDeletionInProgress":false', '"isAccountDeletionInProgress":"false"');
  await phone.begin();
  await AuthService.enter(await AuthService.signInWithPassword(shoppers.newcomer.email, password));
  expect(await AccountService.deletionStatus()).toEqual({ mayDelete: true, isUnderWay: false });
});
