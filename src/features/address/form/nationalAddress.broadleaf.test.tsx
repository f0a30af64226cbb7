import { act, fireEvent } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { countrySettings } from '@/config/presets/countrySettings';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { accountOf, shoppers } from '@/testing/shoppers';
import { NewAddressScreen } from '../screens/NewAddressScreen';

const { saudi } = shoppers;

beforeEach(async () => {
  await LocaleService.setLocale({ country: 'sa' });
  await phone.begin();
  configuration.use({ ...configuration.current(), ...countrySettings('sa') });
  await AuthService.enter(await AuthService.signInWithPassword(saudi.email, saudi.password));
});
afterEach(() => LocaleService.setLocale({ country: 'ae' }));

test('the short national address that an old address lacks can be added to it', async () => {
  const [storedAddress] = accountOf(saudi).addresses;
  storedAddress.shortCode = '';
  await new Promise((callback) => phone.store.dispatch(UserActions.fetchUserAddresses({ callback })));
  const old = UserSelector.getUserAddresses(phone.store.getState()).find(({ id }) => id === storedAddress.id);
  const { getByTestId } = await renderScreen(NewAddressScreen, {
    store: phone.store,
    params: { addressData: old },
  });
  const type = (id: string, value: string) =>
    act(async () => void fireEvent.change(getByTestId(id), { target: { value } }));
  await type('txtShortNationalAddress', 'RNMA3450');
  await act(async () => void fireEvent.click(getByTestId('btnSubmit')));
  await vi.waitFor(() => expect(accountOf(saudi).addresses[0].shortCode).toBe('RNMA3450'));
});
