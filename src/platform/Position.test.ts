import type { GeolocationOptions, GeolocationResponse } from '@react-native-community/geolocation';
import { Platform } from 'react-native';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { getPosition } from './Position.native';

/** What a phone finds: after how long, how many metres it may be wrong, and how old it is. Times in milliseconds. */
type Find = [name: string, after: number, accuracy: number, age?: number];
const phone = vi.hoisted(() => ({
  locationAccuracy: 'full',
  finds: [] as Find[],
  bySatellite: [] as Find[],
}));

vi.mock('react-native-device-info', () => ({ default: {} }));
vi.mock('react-native-permissions', () => ({
  PERMISSIONS: { IOS: {}, ANDROID: {} },
  check: async () => 'granted',
  checkLocationAccuracy: async () => phone.locationAccuracy,
}));
vi.mock('@react-native-community/geolocation', () => {
  type Listener = (position: GeolocationResponse) => void;
  const tell = (listener: Listener, [latitude, after, accuracy, age = 0]: Find) =>
    setTimeout(
      () => listener({ coords: { latitude, accuracy }, timestamp: Date.now() - age } as never),
      after,
    );
  const geolocation = {
    setRNConfiguration() {},
    clearWatch() {},
    watchPosition: (listener: Listener) => phone.finds.forEach((find) => void tell(listener, find)),
    getCurrentPosition(listener: Listener, fail: () => void, options: GeolocationOptions) {
      const [find] = options.enableHighAccuracy ? phone.bySatellite : phone.finds;
      if (find) tell(listener, find);
      else setTimeout(fail, options.timeout);
    },
  };
  return { default: geolocation };
});

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const REMEMBERED: Find = ['yesterday’s place', 10, 20, 86_400_000];
const FROM_NETWORK: Find = ['building', 500, 65];
const AREA: Find = ['area', 10, 5000];
const FROM_SATELLITES: Find = ['door', 2000, 10];

test.each<[string, 'ios' | 'android', Partial<typeof phone>, name: string, wait: number]>([
  ['an iPhone', 'ios', { finds: [REMEMBERED, FROM_NETWORK, FROM_SATELLITES] }, 'door', 2000],
  ['an iPhone indoors', 'ios', { finds: [REMEMBERED, FROM_NETWORK] }, 'building', 5000],
  [
    'an iPhone that may only tell the area',
    'ios',
    { locationAccuracy: 'reduced', finds: [AREA] },
    'area',
    10,
  ],
  ['Android', 'android', { finds: [FROM_NETWORK], bySatellite: [FROM_SATELLITES] }, 'door', 2000],
  ['Android indoors', 'android', { finds: [FROM_NETWORK] }, 'building', 5000],
])('%s tells where the shopper is, within seconds', async (_, os, finds, name, wait) => {
  Object.assign(Platform, { OS: os });
  Object.assign(phone, { locationAccuracy: 'full', finds: [], bySatellite: [] }, finds);
  const start = Date.now();
  const search = getPosition(true).then((position) => [position?.latitude, Date.now() - start]);
  await vi.runAllTimersAsync();
  expect(await search).toEqual([name, wait]);
});
