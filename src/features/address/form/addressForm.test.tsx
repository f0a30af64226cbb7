import { act, fireEvent } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { configuration } from '@/config/configuration';
import type { CountryCode } from '@/config/countries';
import { countrySettings } from '@/config/presets/countrySettings';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel, writeModel } from '@/models/model';
import { isHybris } from '@/root';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { delivery } from '@/testing/delivery';
import { phone } from '@/testing/phone';
import { renderScreen } from '@/testing/render';
import { runAs } from '@/testing/runAs';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { addressBook } from '../book/addressBook';
import { addressLines } from '../book/addressText';
import { findInReloadedBook } from '../book/findInReloadedBook';
import { AddressListScreen } from '../screens/AddressListScreen';
import { NewAddressScreen } from '../screens/NewAddressScreen';
import { areaStorage } from '../services/areaStorage';
import { type AddressValues, addressFrom, pinOf, placeOf, valuesOf } from './AddressValues';
import { addressSchema } from './addressFields';

vi.mock('@/platform/pause', () => ({ pause: () => Promise.resolve() }));

type Shopper = typeof shoppers.layla;

const { layla } = shoppers;
const inAccount = () => accountOf(layla).addresses;

beforeEach(async () => {
  await phone.begin();
  localStorage.clear();
});
afterEach(() => {
  runAs();
  return LocaleService.setLocale({ country: 'ae' });
});

async function openForm(params: object = {}, { email, password } = layla) {
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const view = await renderScreen(NewAddressScreen, {
    store: phone.store,
    params,
    others: { addressList: AddressListScreen },
  });
  const press = (id: string) => act(async () => void fireEvent.click(view.getAllByTestId(id).at(-1)!));
  const type = (id: string, text: string) =>
    act(async () => void fireEvent.change(view.getByTestId(id), { target: { value: text } }));
  return { ...view, press, type };
}

test('a new address shows what is missing, stays as typed after a failure, and is saved', async () => {
  const onCallback = vi.fn();
  const { press, type, findByTestId, getByTestId, getByText } = await openForm({ onCallback });
  await type('txtFullName', 'Mona Al Sayed');
  await type('txtMobileNumber', '501112233');
  await type('txtAddressLine1', 'Lake View, Flat 806');
  await type('txtAddressLine2', 'Corniche Street');
  await press('btnSubmit');
  expect(getByText('Please choose your emirate')).toBeTruthy();
  expect((getByTestId('txtAddressLine1') as HTMLInputElement).value).toBe('Lake View, Flat 806');
  expect(inAccount()).toHaveLength(3);

  await press('drpRegion');
  fireEvent.click(await findByTestId('selectRegion Sharjah'));
  fireEvent.click(await findByTestId('selectRegionAreas Al Majaz'));
  await vi.waitFor(() => expect(getByTestId('txtPinnedAddress').textContent).toContain('Al Majaz'));
  sandbox.shared.faults.push({ path: 'ddresses', times: 1, delay: 0, failure: 'error' });
  await press('btnSubmit');
  await vi.waitFor(() => expect(getByTestId('errForm')).toBeTruthy());
  expect(inAccount()).toHaveLength(3);

  await press('btnSubmit');
  await vi.waitFor(() => expect(onCallback).toHaveBeenCalledOnce());
  expect(inAccount()).toHaveLength(4);
  expect(inAccount()[3]).toMatchObject({
    fullName: 'Mona Al Sayed',
    phone: '971501112233',
    area: 'SHJ01',
    line1: 'Lake View, Flat 806',
    line2: 'Corniche Street',
    type: 'Home',
    isDefault: false,
  });
  expect(inAccount()[3].latitude).toBeCloseTo(25.3249);
});

test('an address with a new area loses its old door number if the form does not show that', async () => {
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
  const [addressData] = UserSelector.getUserAddresses(phone.store.getState());
  const storedAddress = () => inAccount().find(({ id }) => id === addressData.id)!;
  const { landmark } = storedAddress();
  expect(landmark).not.toBe('');
  const { press, findByTestId } = await openForm({ addressData });
  await press('drpRegion');
  fireEvent.click(await findByTestId('selectRegion Sharjah'));
  fireEvent.click(await findByTestId('selectRegionAreas Al Majaz'));
  await press('btnSubmit');
  await vi.waitFor(() => expect(storedAddress().area).toBe('SHJ01'));
  expect(storedAddress().landmark).toBe(isHybris ? '' : landmark);
});

test('an address that was saved without a place on the map can be changed', async () => {
  Object.assign(inAccount()[0], { latitude: 0, longitude: 0 });
  await AuthService.enter(await AuthService.signInWithPassword(layla.email, layla.password));
  await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
  const { id } = inAccount()[0];
  const addressData = UserSelector.getUserAddresses(phone.store.getState()).find((entry) => entry.id === id);
  const { press, type } = await openForm({ addressData });
  await type('txtAddressLine1', 'Lake View, Flat 806');
  await press('btnSubmit');
  await vi.waitFor(() => expect(inAccount().find((entry) => entry.id === id)?.line1).toMatch(/806/));
});

test('a new address that is sent before the map has loaded still gets the position of its area', async () => {
  const area = { code: 'SHJ01', name: 'Al Majaz', storeCode: '', warehouseCode: '', zone: '' };
  await areaStorage.savePlaceOfNextAddress({ ...area, regionCode: 'SHJ', regionName: 'Sharjah' });
  sandbox.shared.faults.push({ path: 'geocod', times: 1, delay: 300, failure: 'none' });
  const { press, type } = await openForm();
  await type('txtFullName', 'Mona Al Sayed');
  await type('txtMobileNumber', '501112233');
  await type('txtAddressLine1', 'Lake View, Flat 806');
  await type('txtAddressLine2', 'Corniche Street');
  await press('btnSubmit');
  await vi.waitFor(() => expect(inAccount()).toHaveLength(4));
  expect(inAccount()[3].latitude).toBeCloseTo(25.3249);
});

test('an address has the store and zone of its area, whether it is changed or new', async () => {
  const areaFields = { rmsStoreCode: '7001', deliveryZone: 'Z2', isoShortCode: 'SHJ' };
  const fields = { id: '1', regionCode: 'SHJ', regionAreaCode: 'SHJ01', ...areaFields };
  const address = readModel(Address, fields);
  expect(addressFrom(valuesOf(address), placeOf(address), undefined, address)).toMatchObject(areaFields);

  const sharjah = { regionCode: 'SHJ', regionName: 'Sharjah', warehouseCode: '' };
  const area = {
    code: 'SHJ01',
    name: 'Al Majaz',
    storeCode: '7001',
    zone: 'Z2',
    shortCode: 'SHJ',
    ...sharjah,
  };
  await areaStorage.replace({ area, addressId: '' });
  const nextPlace = await areaStorage.readPlaceOfNextAddress();
  expect(addressFrom(valuesOf(), nextPlace, undefined)).toMatchObject(areaFields);
});

const country = async (code: CountryCode) => {
  await LocaleService.setLocale({ country: code });
  configuration.use({ ...configuration.current(), showLandmarkField: true, ...countrySettings(code) });
};

const right = {
  fullName: 'Mona Sayed',
  region: 'X',
  regionArea: 'X01',
  addressLine1: 'Tower 5',
  addressLine2: 'Gulf Road',
  addressLine3: '4',
  landmarkAddressField: '',
  shortNationalAddress: '',
  postalCode: '400050',
};

test.each<[CountryCode, field: keyof typeof right, good: string[], bad: string[]]>([
  ['ae', 'landmarkAddressField', ['', '3001294567'], ['30012', 'beside the bank']],
  ['sa', 'landmarkAddressField', ['13521'], ['', '1352', 'abcde']],
  ['sa', 'shortNationalAddress', ['', 'RNMA3450'], ['RNMA345', '3450RNMA']],
  ['kw', 'landmarkAddressField', ['', '22015777'], ['2201']],
  ['kw', 'addressLine3', ['4'], ['']],
  ['om', 'landmarkAddressField', ['', 'خلف الوزارات'], ['***']],
  ['ae', 'fullName', ['Mo Li', 'منى'], ['', 'M', '123']],
  ['ae', 'addressLine1', ['12/4, برج 5'], [' ', '-']],
  ['ae', 'regionArea', ['DXB01'], ['']],
])('in %s the field %s takes %j and refuses %j', async (code, field, good, bad) => {
  await country(code);
  const schema = addressSchema({ isShipping: true, hasEmail: false, hasMap: false });
  const base = { ...right, ...(code === 'sa' && { landmarkAddressField: '13521' }) };
  const faultsOf = (value: string) =>
    (schema.safeParse({ ...base, [field]: value }).error?.issues ?? []).map(({ path }) => path[0]);
  for (const value of good) expect(faultsOf(value)).not.toContain(field);
  for (const value of bad) expect(faultsOf(value)).toContain(field);
});

test('a saved address fills the form as it was typed', async () => {
  await country('kw');
  const hawalli = { regionCode: 'HAW', regionName: 'Hawalli' };
  const place = { ...hawalli, code: 'HAW01', name: 'Salmiya', storeCode: '3101' };
  const typed = {
    ...valuesOf(),
    ...right,
    cellphone: '51234567',
    region: 'HAW',
    regionArea: 'HAW01',
    latitude: '29.3',
    // Guests' addresses, too, remember whether the full or the short address was typed.
    addressWay: 'shippingAddress' as const,
  };
  const pin = { latitude: 29.3, longitude: 48, formattedAddress: 'Salmiya', area: 'HAW01' };
  const address = readModel(Address, writeModel(addressFrom(typed, place, pin)));
  expect(valuesOf(address)).toEqual(typed);
  expect(placeOf(address)).toMatchObject(place);
  expect(pinOf(address)).toEqual(pin);
});

test('digits written as numbers, and numbers written as texts, fill the form too', () => {
  const record = { region: { isocode: 'DU' }, area: { code: 204 }, latitude: '0.0', longitude: '0.0' };
  const address = readModel(Address, record);
  expect(valuesOf(address)).toMatchObject({ regionArea: '204', latitude: '' });
  expect(placeOf(address).code).toBe('204');
});

test('a line that the form does not show is not doubled when the address is changed', () => {
  const lines = { addressLine1: 'Tower 5', addressLine2: 'Gulf Road', addressLine3: 'Near the park' };
  const address = readModel(Address, { id: '1', ...lines });
  expect(addressLines(addressFrom(valuesOf(address), placeOf(address), undefined, address))).toEqual(
    addressLines(address),
  );
});

/** One shopper for each country, with the fields that only its form has. */
const homes: [Shopper, Partial<AddressValues>][] = [
  [layla, { landmarkAddressField: '3001294567' }],
  [shoppers.saudi, { landmarkAddressField: '13521', shortNationalAddress: 'RNMA3450' }],
  [shoppers.kuwaiti, { landmarkAddressField: '22015777', addressLine3: '6' }],
  [shoppers.bahraini, { landmarkAddressField: 'Behind the ministries' }],
  [shoppers.omani, { landmarkAddressField: 'خلف الوزارات' }],
  [shoppers.qatari, { landmarkAddressField: '' }],
  [shoppers.egyptian, { landmarkAddressField: 'District 9' }],
  // Only one root sells there.
  ...(isHybris ? [[shoppers.indian, { postalCode: '400050' }] satisfies [Shopper, object]] : []),
];

test.runIf(isHybris).each([
  ['txtFullName', 'Mona Sayed', true],
  ['txtPostalCode', '560038', false],
])('in India, an address keeps its area until its postal code changes (%s)', async (field, text, isKept) => {
  const { indian } = shoppers;
  runAs({ concept: 'ombrin' });
  await country('in');
  const [{ area }] = accountOf(indian).addresses;
  await AuthService.enter(await AuthService.signInWithPassword(indian.email, indian.password));
  await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
  const [addressData] = UserSelector.getUserAddresses(phone.store.getState());
  const { press, type } = await openForm({ addressData }, indian);
  await type(field, text);
  await press('btnSubmit');
  await vi.waitFor(() => expect(JSON.stringify(accountOf(indian).addresses)).toContain(text));
  expect(accountOf(indian).addresses[0].area).toBe(isKept ? area : '');
});

test.each(homes)(
  'in $country a saved address reads as it was typed, in the form and on its card',
  async (owner, more) => {
    runAs(owner.country === 'in' ? { concept: 'ombrin' } : {});
    await country(owner.country);
    await AuthService.enter(await AuthService.signInWithPassword(owner.email, owner.password));
    const kind = { isShipping: true, hasEmail: false, hasMap: false };
    const faultsOf = (address: Address) => addressSchema(kind).safeParse(valuesOf(address)).error?.issues;

    const { code, region, name } = delivery.area(owner.country, 'Z1');
    const place = { regionCode: region, regionName: region, code, name: name.en };
    const pin = { latitude: 29.3, longitude: 48, formattedAddress: 'Beside the tower' };
    const typed = {
      fullName: 'Mona Sayed',
      cellphone: owner.mobile.number,
      region,
      regionArea: code,
      addressLine1: 'Tower 12/4',
      addressLine2: 'Gulf Road',
      addressLine3: '',
      addressType: 'Work',
      latitude: '29.3',
      ...more,
    };
    const address = addressFrom({ ...valuesOf(), ...typed }, place, pin);
    const { id } = await addressBook.save(address);

    expect(await findInReloadedBook(address)).toMatchObject({ id });
    const book = UserSelector.getUserAddresses(phone.store.getState());
    const savedAddress = book.find((entry) => entry.id === id)!;
    expect(valuesOf(savedAddress)).toMatchObject(typed);
    expect(placeOf(savedAddress)).toMatchObject({ regionCode: region, code });
    expect(pinOf(savedAddress)).toMatchObject({ latitude: 29.3, longitude: 48 });
    expect(book.flatMap(faultsOf).filter(Boolean)).toEqual([]);

    const words = [typed.addressLine1, typed.addressLine2, typed.addressLine3].filter(Boolean);
    expect(addressLines(savedAddress)[0].split(', ').sort()).toEqual([...words].sort());
    // The next block has the same house number.
    const next = { ...typed, [typed.addressLine3 ? 'addressLine3' : 'addressLine1']: '7' };
    expect(await findInReloadedBook(addressFrom({ ...valuesOf(), ...next }, place, pin))).toBeUndefined();
  },
);
