import { act, cleanup } from '@testing-library/react';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sendThrough } from '@/api/ApiClient';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { configuration } from '@/config/configuration';
import { countrySettings } from '@/config/presets/countrySettings';
import { AuthService } from '@/features/session/services/AuthService';
import { UserActions } from '@/features/session/state/UserActions';
import { LocaleService } from '@/i18n/LocaleService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import { isHybris } from '@/root';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { allQuiet } from '@/testing/allQuiet';
import { phone } from '@/testing/phone';
import { reconnect } from '@/testing/reconnect';
import { renderScreen } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { accountOf, shoppers } from '@/testing/shoppers';
import { areaStorage } from '../services/areaStorage';
import { addressFields } from './addressFields';
import { findAreaPin } from './findAreaPin';
import { type AddressFormState, useAddressForm } from './useAddressForm';

vi.mock('@/platform/pause', () => ({ pause: () => Promise.resolve() }));

beforeEach(async () => {
  await phone.begin();
  localStorage.clear();
});
afterEach(() => LocaleService.setLocale({ country: 'ae' }));

const PIN = { latitude: 25.27, longitude: 55.31, formattedAddress: 'Deira, Dubai' };
const NAMES = { formattedAddress: 'Deira', regions: ['Dubai'], area: 'Deira' };
/** The map knows no names here, only the former pin's text. */
const NO_NAMES = { formattedAddress: 'Deira', regions: [], area: '' };
const DEIRA = {
  code: 'DXB03',
  name: 'Deira',
  regionCode: 'DXB',
  regionName: 'Dubai',
  storeCode: '',
  warehouseCode: '',
  zone: '',
};
const TYPED = {
  fullName: 'Mona Sayed',
  email: 'mona@shopper.example',
  cellphone: '501112233',
  addressLine1: 'Tower 5',
  addressLine2: 'Gulf Road',
};

const onAreaChange = vi.fn();
let state: AddressFormState;

interface Props {
  existingAddress?: Address;
  isMapEnabled?: boolean;
}

function Step({ existingAddress, isMapEnabled = true }: Props) {
  state = useAddressForm({
    isInStep: true,
    existingAddress,
    isMapEnabled,
    opensMap: true,
    onAreaChange,
  });
  return null;
}

test.each([
  ['region', 'the connection is back', { path: 'egions', names: NAMES, again: reconnect }],
  ['name', 'the connection is back', { path: 'geocod', names: undefined, again: reconnect }],
  ['new name', 'the connection is back', { path: 'geocod', names: NO_NAMES, again: reconnect }],
  ['region', 'the address is sent', { path: 'egions', names: NAMES, again: () => state.submit() }],
])(
  'a pin whose %s could not be loaded gets its area once %s, and the delivery step is told',
  async (_, __, { path, names, again }) => {
    await renderScreen(Step, { store: phone.store });
    // No delivery address is known yet.
    await vi.waitFor(() => expect(state.opensMap).toBe(true));
    sandbox.shared.faults.push({ path, times: 1, delay: 0, failure: 'error' });
    await act(() => state.applyPin(PIN, names));
    expect(onAreaChange).not.toHaveBeenCalled();
    // An unknown place doesn't count as elsewhere.
    expect(state.isPinElsewhere).toBe(false);

    await act(async () => void (await again()));
    await vi.waitFor(() => expect(state.opensMap).toBe(false));
    expect(onAreaChange).toHaveBeenCalledExactlyOnceWith(expect.objectContaining({ code: 'DXB03' }));
    await act(() => state.applyPin(PIN, NAMES));
    expect(onAreaChange).toHaveBeenCalledOnce();
  },
);

test('an address that is sent right after the pin has moved has the new position and area', async () => {
  await renderScreen(Step, { store: phone.store });
  await vi.waitFor(() => expect(state.opensMap).toBe(true));
  act(() => {
    for (const [name, value] of Object.entries(TYPED)) state.form.setFieldValue(name as 'fullName', value);
  });
  await act(() => state.applyPin(PIN, NAMES));
  const sharjah = { ...NAMES, regions: ['Sharjah'], area: 'Al Majaz' };
  sandbox.shared.faults.push({ path: 'egions', times: 1, delay: 200, failure: 'none' });
  const newAddress = await act(() => {
    state.applyPin({ latitude: 25.32, longitude: 55.38, formattedAddress: 'Al Majaz' }, sharjah);
    return state.submit();
  });
  expect(newAddress).toMatchObject({ regionAreaCode: 'SHJ01', latitude: '25.32' });
});

test('choosing the pin’s area from the list does not move the pin', async () => {
  await renderScreen(Step, { store: phone.store });
  await vi.waitFor(() => expect(state.opensMap).toBe(true));
  await act(() => state.applyPin(PIN, NAMES));
  await act(() => {
    state.choosePlace(DEIRA);
    return state.submit();
  });
  expect(state.pin).toMatchObject({ latitude: PIN.latitude, longitude: PIN.longitude });
});

test.each([true, false])(
  'a new address has the position of the remembered area, with a map: %s',
  async (isMapEnabled) => {
    await areaStorage.savePlaceOfNextAddress(DEIRA);
    await renderScreen(() => <Step isMapEnabled={isMapEnabled} />, { store: phone.store });
    await vi.waitFor(() => expect(state.pin?.latitude).toBeCloseTo(25.27));
  },
);

test.runIf(isHybris)('an area’s pin is not in a place abroad with the same name', async () => {
  await LocaleService.setLocale({ country: 'sa' });
  const pin = await findAreaPin({ ...DEIRA, name: 'Al Hamra', regionName: 'Jeddah' });
  expect(pin?.formattedAddress).toContain('Jeddah');
});

test('the position of the remembered area is not used if another area is chosen meanwhile', async () => {
  const area = { code: 'SHJ01', name: 'Al Majaz', storeCode: '', warehouseCode: '', zone: '' };
  await areaStorage.savePlaceOfNextAddress({ ...area, regionCode: 'SHJ', regionName: 'Sharjah' });
  sandbox.shared.faults.push({ path: 'geocod', times: 1, delay: 400, failure: 'none' });
  await renderScreen(Step, { store: phone.store });
  await vi.waitFor(() => expect(sandbox.shared.faults).toEqual([]));
  sandbox.shared.faults.push({ path: 'geocod', times: 1, delay: 0, failure: 'error' });
  act(() => state.choosePlace(DEIRA));
  await allQuiet();
  expect(sandbox.shared.faults).toEqual([]);
  expect(state.place.code).toBe('DXB03');
  expect(state.pin).toBeUndefined();
});

test.each([
  ['a new address', undefined, false],
  ['an address typed before the sign-in', readModel(Address, { line1: 'Tower 4' }), false],
  ['a new address in a failing book', undefined, true],
])(
  '%s whose answer was lost is not added twice, and the shopper is told of the failure',
  async (_, existingAddress, isBookFailing) => {
    const { email, password } = shoppers.withoutAddress;
    await AuthService.enter(await AuthService.signInWithPassword(email, password));
    // The first read after the change will be as this one.
    await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
    await renderScreen(() => <Step existingAddress={existingAddress} />, { store: phone.store });
    await vi.waitFor(() => expect(state.opensMap).toBe(true));
    act(() => {
      for (const [name, value] of Object.entries(TYPED)) state.form.setFieldValue(name as 'fullName', value);
    });
    await act(() => state.applyPin(PIN, NAMES));

    const showError = vi.spyOn(AlertHelper, 'error');
    let isLost = true;
    sendThrough(async (input, init) => {
      const request = new Request(input, init);
      const isAddition = request.method === 'POST' && /address/i.test(request.url);
      const answer = await sandbox.fetch(request);
      if (!isAddition || !isLost) return answer;
      isLost = false;
      throw new TypeError('Failed to fetch');
    });
    expect(await act(() => state.submit())).toBeUndefined();
    expect(showError).toHaveBeenCalledOnce();
    const book = () => accountOf(shoppers.withoutAddress).addresses.map(({ line1 }) => line1);
    expect(book()).toEqual(['Tower 5']);

    if (isBookFailing) {
      const once = { path: '/addresses', times: 1, delay: 0 };
      sandbox.shared.faults.push({ ...once, failure: 'none' }, { ...once, failure: 'error' });
      expect(await act(() => state.submit())).toBeUndefined();
      expect(sandbox.shared.faults).toEqual([]);
    }
    for (const line of ['Tower 6', 'Tower 7']) {
      act(() => state.form.setFieldValue('addressLine1', line));
      expect(await act(() => state.submit())).toMatchObject({ id: expect.stringMatching(/./) });
      expect(book()).toEqual([line]);
    }
  },
);

test('an address that failed once does not replace another person’s at the same door', async () => {
  const { email, password, firstName, lastName } = shoppers.withoutAddress;
  await AuthService.enter(await AuthService.signInWithPassword(email, password));
  const enter = async (fullName: string) => {
    await renderScreen(Step, { store: phone.store });
    await vi.waitFor(() => expect(state.form.values.fullName).toBe(`${firstName} ${lastName}`));
    act(() => {
      for (const [name, value] of Object.entries({ ...TYPED, fullName }))
        state.form.setFieldValue(name as 'fullName', value);
    });
    await act(() => state.applyPin(PIN, NAMES));
    await act(() => state.submit());
  };
  await enter('Mona Sayed');
  cleanup();
  sandbox.shared.faults.push({ path: 'address', times: 1, delay: 0, failure: 'error' });
  await enter('Karim Haddad');
  await act(() => state.submit());
  const names = accountOf(shoppers.withoutAddress).addresses.map(({ fullName }) => fullName);
  expect(names.sort()).toEqual(['Karim Haddad', 'Mona Sayed']);
});

test.each([
  ['sa', true],
  ['kw', !isHybris],
] as const)(
  'without an answer from the experiments, the form in %s asks for the door number: %s',
  async (country, isAsked) => {
    await LocaleService.setLocale({ country });
    configuration.use({ ...configuration.current(), ...countrySettings(country) });
    await renderScreen(Step, { store: phone.store });
    const names = addressFields(state.kind).afterRegion.map(({ name }) => name);
    expect(names.includes('landmarkAddressField')).toBe(isAsked);
  },
);
