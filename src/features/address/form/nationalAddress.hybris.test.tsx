import { act, fireEvent } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import { countrySettings } from '@/config/presets/countrySettings';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { AddressListScreen } from '../screens/AddressListScreen';
import { NewAddressScreen } from '../screens/NewAddressScreen';

const { saudi } = shoppers;

beforeEach(async () => {
  await LocaleService.setLocale({ country: 'sa' });
  await phone.begin();
  configuration.use({ ...configuration.current(), ...countrySettings('sa') });
  await AuthService.enter(await AuthService.signInWithPassword(saudi.email, saudi.password));
});
afterEach(() => LocaleService.setLocale({ country: 'ae' }));

async function open(params: object = {}) {
  const page = await renderScreen(NewAddressScreen, {
    store: phone.store,
    params,
    others: { addressList: AddressListScreen },
  });
  const press = (id: string) => act(async () => void fireEvent.click(page.getByTestId(id)));
  const type = (id: string, value: string) =>
    act(async () => void fireEvent.change(page.getByTestId(id), { target: { value } }));
  return {
    ...page,
    press,
    type,
    /** Fills in the rest, and returns the address that the account has then. */
    async save() {
      await type('txtAddressLine1', 'Villa 2');
      await type('txtFullName', 'Noura Al Otaibi');
      await type('txtMobileNumber', '501112233');
      const before = accountOf(saudi).addresses.length;
      await press('btnSubmit');
      await vi.waitFor(() => expect(accountOf(saudi).addresses).toHaveLength(before + 1));
      return accountOf(saudi).addresses.at(-1);
    },
  };
}

test('a short national address fills in the rest, and one without delivery is explained', async () => {
  const { press, type, save, findByText, findByTestId } = await open();
  await press('btnSubmit');
  await findByText('Please choose one of the two ways');
  await press('btn_nationalAddress');
  await type('txtShortNationalAddress', 'NJRN9001');
  await findByText(/We don’t deliver to this address yet/);

  // This late answer belongs to a code that was replaced meanwhile.
  sandbox.shared.faults.push({ path: 'AAAA0000', times: 1, delay: 300, failure: 'none' });
  await type('txtShortNationalAddress', 'AAAA0000');
  await type('txtShortNationalAddress', 'rnma ٣٤٥٠');
  await findByTestId('nationalAddressDetails');
  await allQuiet();
  const lookups = sandbox.shared.requests.filter(({ path }) => path.includes('RNMA3450'));
  expect(lookups, 'nothing has to be looked up again').toHaveLength(1);

  expect(await save()).toMatchObject({
    area: 'RUH02',
    shortCode: 'RNMA3450',
    line1: 'Villa 2',
    line2: 'Anas Ibn Malik Road',
    landmark: '13521',
    latitude: 24.8103,
  });
});

test('a saved short national address shows its street, as it did when it was added', async () => {
  await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
  const addressData = UserSelector.getUserAddresses(phone.store.getState()).find(
    ({ shortNationalAddress }) => shortNationalAddress === 'RNMA3450',
  );
  const { findByTestId } = await open({ addressData });
  expect((await findByTestId('nationalAddressDetails')).textContent).toMatch(/طريق أنس بن مالك.*Riyadh/);
});

test('a saved short national address without its area gets it when it is changed', async () => {
  const [storedAddress] = accountOf(saudi).addresses;
  storedAddress.area = '';
  await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
  const book = UserSelector.getUserAddresses(phone.store.getState());
  const { press, findByTestId } = await open({ addressData: book.find(({ id }) => id === storedAddress.id) });
  await findByTestId('nationalAddressDetails');
  await press('btnSubmit');
  await vi.waitFor(() => expect(storedAddress.area).toBe('RUH02'));
});

test('a short national address that got no answer is looked up again by the next press', async () => {
  const { press, type, findByText, findByTestId } = await open();
  await press('btn_nationalAddress');
  sandbox.shared.faults.push({ path: 'RNMA3450', times: 1, delay: 0, failure: 'error' });
  await type('txtShortNationalAddress', 'RNMA3450');
  await findByText(/We couldn’t look up this address/);
  await press('btnSubmit');
  await findByTestId('nationalAddressDetails');
});

test('a late answer about the short national address does not change the full one', async () => {
  const { press, type, getByTestId, findByTestId } = await open();
  await press('btn_nationalAddress');
  sandbox.shared.faults.push({ path: 'RNMA3450', times: 1, delay: 300, failure: 'none' });
  await type('txtShortNationalAddress', 'RNMA3450');
  await press('btn_shippingAddress');
  await findByTestId('txtAddressLine2');
  await type('txtAddressLine2', 'Palm Grove Road');
  await allQuiet();
  expect(getByTestId('txtAddressLine2')).toHaveProperty('value', 'Palm Grove Road');
});

test('going back from the full to the short national address restores its area', async () => {
  const { press, type, save, findByTestId, findAllByTestId } = await open();
  await press('btn_nationalAddress');
  await type('txtShortNationalAddress', 'RNMA3450');
  await findByTestId('nationalAddressDetails');

  await press('btn_shippingAddress');
  await press('drpRegion');
  fireEvent.click(await findByTestId('selectRegion Jeddah'));
  fireEvent.click((await findAllByTestId(/^selectRegionAreas /))[0]);
  await findByTestId('btn_nationalAddress');

  await press('btn_nationalAddress');
  await findByTestId('nationalAddressDetails');
  expect(await save()).toMatchObject({ area: 'RUH02', region: 'RUH', shortCode: 'RNMA3450' });
});
