import { act, fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import type { AppStore } from '@/app/store/createStore';
import { I18nService } from '@/i18n/I18nService';
import { Address } from '@/models/Address';
import { readModel } from '@/models/model';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { isHybris } from '@/root';
import { allQuiet } from '@/testing/allQuiet';
import { waitForKitEvents } from '@/testing/kits';
import { renderScreen, startStore } from '@/testing/render';
import { sandbox } from '@/testing/sandbox';
import { LocationSelectionScreen } from '../screens/LocationSelectionScreen';
import { usePin } from './usePin';
import { usePinOutcome } from './usePinOutcome';

const MARINA = { latitude: 25.080512, longitude: 55.140334 };
const DOWNTOWN = { latitude: 25.197208, longitude: 55.274411 };
const DEIRA = { latitude: 25.269731, longitude: 55.309418 };

let store: AppStore;

beforeEach(async () => {
  await I18nService.init();
  store = startStore();
});

const restAt = (place: typeof MARINA) => ({ ...place, latitudeDelta: 0.0025, longitudeDelta: 0.0025 });
const phone = (switches: Record<string, string>) => sandbox.shared.steer('phone', { switches });

test('after three quick moves the pin has the last position and its name, whichever answer comes last', async () => {
  const { result } = renderHook(() => usePin(MARINA));
  const slower = { path: 'geocode', times: 1, failure: 'none' as const };
  sandbox.shared.faults.push({ ...slower, delay: 90 }, { ...slower, delay: 50 });
  act(() => {
    for (const place of [MARINA, DOWNTOWN, DEIRA]) result.current.onRest(restAt(place), true);
  });
  await waitFor(() => expect(result.current.place?.area).toBe('Deira'));
  await allQuiet();
  expect(result.current.pin).toEqual(DEIRA);
  expect(result.current.place?.formattedAddress).toContain('Deira');
});

test.each([
  ['the name of its place', 'none', { area: 'Deira' }],
  ['no name if the map fails', 'error', undefined],
] as const)('a pin confirmed right after a move has %s', async (_, failure, place) => {
  const onPinConfirmed = vi.fn();
  const navigation = { goBack: vi.fn() } as unknown as AppNavigation;
  const { result } = renderHook(
    () => {
      const state = usePin(MARINA);
      return { state, outcome: usePinOutcome(state, { onPinConfirmed }, navigation) };
    },
    { wrapper: ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider> },
  );
  sandbox.shared.faults.push({ path: 'geocode', times: 1, delay: 60, failure });
  act(() => result.current.state.onRest(restAt(DEIRA), true));
  act(() => result.current.outcome.confirm());
  expect(onPinConfirmed).not.toHaveBeenCalled();
  await waitFor(() => expect(onPinConfirmed).toHaveBeenCalledOnce());
  const [pin, confirmedPlace] = onPinConfirmed.mock.lastCall!;
  expect(pin).toMatchObject(DEIRA);
  expect(confirmedPlace).toEqual(place && expect.objectContaining(place));
});

test('a pin whose name cannot be found does not keep the former one', async () => {
  const { result } = renderHook(() => usePin({ ...MARINA, formattedAddress: 'The tower' }));
  expect(result.current.place?.formattedAddress).toBe('The tower');
  sandbox.shared.faults.push({ path: 'geocode', times: 1, delay: 0, failure: 'error' });
  await act(async () => result.current.onRest(restAt(DEIRA), true));
  expect(result.current).toMatchObject({ pin: DEIRA, place: undefined, isPlaced: true });
});

test.each([
  ['refused', { permission: 'denied', isOn: true }],
  ['blocked', { permission: 'blocked', isOn: true }],
  ['switched off', { permission: 'granted', isOn: false }],
  ['not found', { permission: 'granted', isOn: true }],
])(
  'with the position %s the pin counts as not placed until the shopper moves the map',
  async (position, access) => {
    phone({ position });
    const { result } = renderHook(() => usePin({ latitude: 0, longitude: 0 }));
    await waitFor(() => expect(result.current.access).toEqual(access));
    // The map stops where the app has moved it, not the shopper.
    await act(async () => result.current.onRest(restAt(DOWNTOWN), false));
    expect(result.current.isPlaced).toBe(false);
    await act(async () => result.current.onRest(restAt(DEIRA), true));
    expect(result.current.isPlaced).toBe(true);
  },
);

test('the phone’s position is used as soon as the shopper allows it', async () => {
  phone({ position: 'refused' });
  const { result } = renderHook(() => usePin());
  await waitFor(() => expect(result.current.access?.permission).toBe('denied'));
  phone({ position: 'as the browser', place: 'Dubai Marina' });
  await act(async () => result.current.readAccessAgain());
  expect(result.current.region).toMatchObject({ latitude: 25.0805, longitude: 55.1403 });
  // The pin is there even while the map is still moving.
  expect(result.current.pin).toMatchObject({ latitude: 25.0805, longitude: 55.1403 });
  expect(result.current.isPlaced).toBe(true);
});

test('a late position of the phone does not move a pin that the shopper has placed', async () => {
  phone({ position: 'as the browser', place: 'Dubai Marina' });
  sandbox.shared.faults.push({ path: 'position', times: 1, delay: 60, failure: 'none' });
  const { result } = renderHook(() => usePin());
  act(() => result.current.onRest(restAt(DEIRA), true));
  await waitFor(() => expect(result.current.isSearching).toBe(false));
  expect(result.current.pin).toEqual(DEIRA);
  expect(result.current.region).not.toMatchObject({ latitude: 25.0805 });
});

test.runIf(isHybris).each([
  ['a saved address', { address: readModel(Address, { id: '1' }), pin: MARINA }, 'change'],
  ['the first address', { isForFirstAddress: true }, 'pin'],
  ['the address book', { pin: MARINA }, undefined],
])('a map opened for %s is reported if it belongs to an order', async (_, params, action) => {
  await renderScreen(LocationSelectionScreen, { store, params });
  const expected = action && { event: 'cart', eventAction: `${action}_user_location_on_map`, eventLabel: '' };
  const events = (await waitForKitEvents('TagManager')).filter(
    ([facts]) => 'eventAction' in (facts as object),
  );
  expect(events).toEqual(expected ? [[expected]] : []);
});

test('a shopper who confirms a map without a place hears what to do', async () => {
  phone({ position: 'refused' });
  await renderScreen(LocationSelectionScreen, { store });
  fireEvent.click(await screen.findByTestId('txtConfirmLocationButton'));
  expect((await screen.findByRole('alert')).textContent).toBe('Search for your area or building first.');
});
