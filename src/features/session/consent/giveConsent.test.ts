/*
 * Checks that giveConsent leaves no mark on the phone when another shopper has signed in before
 * its saving ends. The answer is held back while the shoppers change places.
 */
import { expect, test, vi } from 'vitest';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { phone } from '@/testing/phone';
import { holdAnswers } from '@/testing/shop';
import { accountOf, shoppers } from '@/testing/shoppers';
import { AuthService } from '../services/AuthService';
import { giveConsent } from './giveConsent';

const { layla, newcomer } = shoppers;
const signIn = async ({ email, password }: typeof layla) =>
  AuthService.enter(await AuthService.signInWithPassword(email, password));

test('a consent that is saved late counts for its own shopper only', async () => {
  await phone.begin();
  await signIn(layla);
  accountOf(layla).consent = false;
  const letThrough = holdAnswers(({ method }) => method === 'PATCH');
  const saving = giveConsent();
  // The account already has the consent here, while giveConsent still waits for its answer.
  await vi.waitFor(() => expect(accountOf(layla).consent).toBe(true));
  await AuthService.signOut();
  await signIn(newcomer);
  // Released only now, so that giveConsent finds the newcomer signed in.
  letThrough();
  await saving;
  expect(await LocalStorage.get(LocalStorageKeys.DATA_PROCESSING_CONSENT_GIVEN)).toBeNull();
});
