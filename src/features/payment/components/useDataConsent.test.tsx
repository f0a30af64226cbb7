import { screen, waitFor } from '@testing-library/react';
import { expect, onTestFinished, test, vi } from 'vitest';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AuthService } from '@/features/session/services/AuthService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { shoppers } from '@/testing/shoppers';
import { Consents } from './Consents';
import { useDataConsent } from './useDataConsent';

const PaymentConsents = () => (
  <Consents consent={useDataConsent()} isMissing={false} onNewsPress={() => {}} />
);

test.each([
  ['a member who has given it on this phone is not asked again', true],
  ['a guest is asked, whoever has given it on this phone', false],
])('for the consent to data processing, %s', async (_, isMember) => {
  const setting = vi.spyOn(ConfigHelper, 'showPdplConfigConsentPopup').mockReturnValue(true);
  onTestFinished(() => setting.mockRestore());
  await phone.begin();
  const { email, password } = shoppers.gold;
  if (isMember) await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await LocalStorage.set(LocalStorageKeys.DATA_PROCESSING_CONSENT_GIVEN, true);
  await renderScreen(PaymentConsents, { store: phone.store });
  await allQuiet();
  await waitFor(() => expect(screen.queryByTestId('chkConsent') === null).toBe(isMember));
});
