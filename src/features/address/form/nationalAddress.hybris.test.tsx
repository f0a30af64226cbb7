import { act, fireEvent } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { countrySettings } from '@/config/presets/countrySettings';
import { AuthGateway } from '@/features/session/services/AuthGateway';
import { LocaleService } from '@/i18n/LocaleService';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { NewAddressScreen } from '../screens/NewAddressScreen';

const { saudi } = shoppers;

beforeEach(async () => {
  await LocaleService.setLocale({ country: 'sa' });
  await phone.begin();
  configuration.use({ ...configuration.current(), ...countrySettings('sa') });
  await AuthGateway.enter(await AuthGateway.password(saudi.email, saudi.password));
});
afterEach(() => LocaleService.setLocale({ country: 'ae' }));

test('a short national address fills in the rest, and an unknown one says why', async () => {
  const { getByTestId, queryByTestId, findByText, findByTestId } = await renderScreen(NewAddressScreen, {
    store: phone.store,
  });
  const press = (id: string) => act(async () => void fireEvent.click(getByTestId(id)));
  const type = (id: string, value: string) =>
    act(async () => void fireEvent.change(getByTestId(id), { target: { value } }));

  await press('btnSubmit');
  await findByText('Please choose one of the two ways');
  await press('btn_nationalAddress');
  await type('txtShortNationalAddress', 'NJRN9001');
  await findByText(/We do not deliver to this address yet/);

  // An answer that comes late belongs to a code that is no longer there.
  sandbox.shared.faults.push({ path: 'AAAA0000', times: 1, delay: 300, failure: 'none' });
  await type('txtShortNationalAddress', 'AAAA0000');
  await type('txtShortNationalAddress', 'rnma3450');
  await findByTestId('nationalAddressDetails');
  await act(() => new Promise((resolve) => setTimeout(resolve, 400)));
  expect(queryByTestId('errShortnationaladdress')).toBeNull();

  await type('txtAddressLine1', 'Villa 2');
  await type('txtFullName', 'Noura Al Otaibi');
  await type('txtMobileNumber', '501112233');
  const before = accountOf(saudi).addresses.length;
  await press('btnSubmit');
  await vi.waitFor(() => expect(accountOf(saudi).addresses).toHaveLength(before + 1));
  expect(accountOf(saudi).addresses.at(-1)).toMatchObject({
    area: 'RUH02',
    shortCode: 'RNMA3450',
    line1: 'Villa 2',
    line2: 'Anas Ibn Malik Road',
    landmark: '13521',
    latitude: 24.8103,
  });
});
