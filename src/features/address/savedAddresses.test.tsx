import { act, fireEvent } from '@testing-library/react';
import { beforeEach, expect, test, vi } from 'vitest';
import { ToastHost } from '@/components/notice/ToastHost';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { accountOf, shoppers } from '@/testing/shoppers';
import { chooseAreaOfAddress } from './area/changeArea';
import { DeliverTo } from './area/DeliverTo';
import { SavedAddressTile } from './book/SavedAddressTile';
import { AddressListScreen } from './screens/AddressListScreen';
import { NewAddressScreen } from './screens/NewAddressScreen';
import { AreaSelectionSelector } from './state/AreaSelectionSelector';

const { layla, incompleteAddress } = shoppers;
const { getAreaName, getSelectedAddressId } = AreaSelectionSelector;

const destination = () => {
  const state = phone.store.getState();
  return [getSelectedAddressId(state), getAreaName(state)];
};

async function bookOf({ email, password }: typeof layla) {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
  return UserSelector.getUserAddresses(phone.store.getState());
}

async function draw(Screen: Parameters<typeof renderScreen>[0], params?: object) {
  const others = { addressList: AddressListScreen, myAccountAddAddressScreen: NewAddressScreen };
  const view = await renderScreen(Screen, { store: phone.store, params, others });
  const press = async (id: string) => {
    const [button] = (await view.findAllByTestId(id)).slice(-1);
    await act(async () => void fireEvent.click(button));
  };
  const moveToSharjah = async () => {
    for (const id of ['drpRegion', 'selectRegion Sharjah', 'selectRegionAreas Al Majaz', 'btnSubmit']) {
      await press(id);
    }
  };
  return { ...view, press, moveToSharjah };
}

beforeEach(async () => {
  await phone.begin();
  localStorage.clear();
});

test('deliveries to a saved address follow when its area is changed', async () => {
  const [address, otherAddress] = await bookOf(layla);
  const isMoved = ({ id }: Address) =>
    accountOf(layla).addresses.some((one) => one.id === id && one.area === 'SHJ01');
  await chooseAreaOfAddress(address);
  const before = destination();
  const first = await draw(NewAddressScreen, { addressData: otherAddress });
  await first.moveToSharjah();
  await vi.waitFor(() => expect(isMoved(otherAddress)).toBe(true));
  // In Broadleaf, any area that is chosen in a form becomes the delivery area.
  expect(destination()).toEqual(isHybris ? before : ['', 'Al Majaz']);
  first.unmount();

  await chooseAreaOfAddress(address);
  const second = await draw(NewAddressScreen, { addressData: address });
  await second.moveToSharjah();
  await vi.waitFor(() => expect(destination()).toEqual([address.id, 'Al Majaz']));
  expect(isMoved(address)).toBe(true);
});

test.each([
  ['ae', { landmark: '3001294567' }, ['Makani number: 3001294567']],
  ['eg', { landmark: 'beside the university' }, ['Landmark: beside the university']],
  [
    'sa',
    { shortNationalAddress: 'RNMA3450', [isHybris ? 'landmark' : 'postalCodeCustom']: '13521' },
    ['RNMA3450', 'Postal code: 13521'],
  ],
] as const)(
  'a saved address in %s shows everything that helps to find the door',
  async (country, hints, texts) => {
    await LocaleService.setLocale({ country });
    const address = readModel(Address, { id: '1', addressLine1: 'Tower 5', ...hints });
    const { getByText } = await draw(() => <SavedAddressTile address={address} />);
    for (const hint of texts) expect(getByText(hint)).toBeTruthy();
    await LocaleService.setLocale({ country: 'ae' });
  },
);

test('an address without an area is completed when it is chosen, and then delivered to', async () => {
  const [{ id }] = await bookOf(incompleteAddress);
  const { press, moveToSharjah, findByText } = await draw(() => (
    <>
      <DeliverTo page="home" />
      <ToastHost />
    </>
  ));
  await press('btnDeliveryArea');
  await press(`address_${id}`);
  await findByText(/city or area is missing/);
  await moveToSharjah();
  await vi.waitFor(() => expect(destination()).toEqual([id, 'Al Majaz']));
});
