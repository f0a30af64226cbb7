import type { Spec as Geolocation } from '@react-native-community/geolocation/lib/typescript/js/NativeRNCGeolocation';
import type { Spec as Permissions } from '../../../node_modules/react-native-permissions/dist/typescript/module/specs/NativeRNPermissions';
import { failFirst } from '../failFirst';
import { type Handset, safeAreaOf } from '../Handset';
import type { NativeModule } from '../nativeModules';

/** The native module of async-storage, with one store per name and the single store of earlier versions. */
function asyncStorage({ store }: Handset): NativeModule {
  const earlier = store('async');
  const named = (name: string) => store(`async-${name}`);
  const refused = store('refused');
  type Entry = { key: string; value: string };
  return {
    methods: {
      getValues: async (name: string, keys: string[]) =>
        keys.map((key) => ({ key, value: named(name).get(key) ?? null })),
      setValues: async (name: string, entries: Entry[]) => {
        for (const { key, value } of entries) {
          failFirst(refused, key);
          named(name).set(key, value);
        }
      },
      removeValues: async (name: string, keys: string[]) => {
        for (const key of keys) named(name).delete(key);
      },
      getKeys: async (name: string) => [...named(name).keys()],
      clearStorage: async (name: string) => named(name).clear(),
      legacy_multiGet: async (keys: string[]) => keys.map((key) => [key, earlier.get(key) ?? null]),
      legacy_multiSet: async (entries: [string, string][]) => {
        for (const [key, value] of entries) earlier.set(key, value);
      },
      legacy_getAllKeys: async () => [...earlier.keys()],
      legacy_multiRemove: async (keys: string[]) => {
        for (const key of keys) earlier.delete(key);
      },
      legacy_clear: async () => earlier.clear(),
    },
  };
}

/** Nitro adds its modules to the global scope. MMKV is one of them. */
function nitro({ store }: Handset, scope: Record<string, unknown>): NativeModule {
  const createMMKV = ({ id }: { id: string }) => {
    const entries = store(`mmkv-${id}`);
    return {
      set(key: string, value: unknown) {
        // Writing fails only when the file has to grow. Stores of a few flags never do.
        if (id === 'hybris') failFirst(store('refused'), key);
        entries.set(key, value);
      },
      getString: (key: string) => entries.get(key),
      remove: (key: string) => entries.delete(key),
      getAllKeys: () => [...entries.keys()],
      clearAll: () => entries.clear(),
      checkContentChanged() {},
    };
  };
  const objects: Record<string, object> = {
    MMKVFactory: { initializeMMKV() {}, createMMKV },
    MMKVPlatformContext: { getBaseDirectory: () => '/documents', getAppGroupDirectory() {} },
  };
  const install = () => {
    scope.NitroModulesProxy = { createHybridObject: (name: string) => objects[name] };
  };
  return { methods: { install } };
}

function keychain({ store }: Handset): NativeModule {
  const secrets = store('secrets');
  const unread = new Map<string, unknown>();
  type Options = { service: string };
  return {
    methods: {
      async getGenericPasswordForOptions({ service }: Options) {
        if (secrets.has(service)) failFirst(unread, service);
        return secrets.get(service) ?? false;
      },
      setGenericPasswordForOptions: async ({ service }: Options, username: string, password: string) => {
        if (!password) throw new Error('The credential store refuses an empty password');
        failFirst(store('refused'), `secret ${service}`);
        secrets.set(service, { username, password, service });
        return { service };
      },
      resetGenericPasswordForOptions: async ({ service }: Options) => secrets.delete(service),
    },
  };
}

/** The module of netinfo. On Android it answers before it has looked, and sends the real state a moment later. */
function connectivity({ os, after, emit }: Handset): NativeModule {
  const online = { type: 'wifi', isConnected: true, isInternetReachable: true };
  let state = os === 'ios' ? online : { type: 'unknown', isConnected: false, isInternetReachable: false };
  const look = () => {
    if (state === online) return;
    state = online;
    emit('netInfo.networkStatusDidChange', state);
  };
  return {
    methods: {
      async getCurrentState() {
        if (state !== online) after(look, 20);
        return state;
      },
    },
  };
}

/** The shopper gives each permission that the app asks for, except that for the camera. */
function permissions({ store }: Handset): NativeModule {
  const states = store('permissions') as Map<string, string>;
  const check = async (name: string) => states.get(name) ?? 'denied';
  const request = async (name: string) => {
    if (!states.has(name)) states.set(name, name.endsWith('.CAMERA') ? 'blocked' : 'granted');
    return check(name);
  };
  const requestMultiple = async (names: string[]) =>
    Object.fromEntries(await Promise.all(names.map(async (name) => [name, await request(name)])));
  const methods = { check, request, requestMultiple, checkLocationAccuracy: async () => 'full' };
  return { methods: methods satisfies Partial<Permissions> };
}

/** An iPhone first tells the last place that it knew. */
function geolocation({ os, store, after, emit }: Handset): NativeModule {
  const unknown = { altitude: null, altitudeAccuracy: null, heading: null, speed: null };
  const codes = { PERMISSION_DENIED: 1, POSITION_UNAVAILABLE: 2, TIMEOUT: 3 };
  const find = (latitude: number, longitude: number, age = 0) => ({
    coords: { latitude, longitude, accuracy: 20, ...unknown },
    timestamp: Date.now() - age,
  });
  const findHere = () => find(25.2, 55.27);
  const findLastPlace = () => find(25.08, 55.13, 3_600_000);
  return {
    methods: {
      setConfiguration() {},
      getCurrentPosition(_options, onFound, onFailure) {
        if ([...store('permissions')].some(([name, state]) => /LOCATION/.test(name) && state === 'granted'))
          onFound(os === 'ios' ? findLastPlace() : findHere());
        else onFailure({ code: codes.PERMISSION_DENIED, message: 'Refused', ...codes });
      },
      startObserving() {
        after(() => emit('geolocationDidChange', findLastPlace()), 20);
        after(() => emit('geolocationDidChange', findHere()), 40);
      },
      stopObserving() {},
    } satisfies Partial<Geolocation>,
  };
}

/** Native modules of the packages that the app uses. */
export function modulesOfLibraries(
  handset: Handset,
  scope: Record<string, unknown>,
): Record<string, NativeModule> {
  return {
    NitroModules: nitro(handset, scope),
    RNAsyncStorage: asyncStorage(handset),
    RNCGeolocation: geolocation(handset),
    RNCameraKitModule: {},
    RNCNetInfo: connectivity(handset),
    RNCWebViewModule: {
      methods: { isFileUploadSupported: async () => true, shouldStartLoadWithLockIdentifier() {} },
    },
    RNCSafeAreaContext: { constants: { initialWindowMetrics: safeAreaOf(handset.os) } },
    RNDeviceInfo: {
      isPlain: true,
      methods: {
        getUniqueId: async () => 'stand-in',
        getInstallerPackageName: async () => 'none',
        isLocationEnabled: async () => true,
        hasGms: async () => true,
      },
      constants: {
        appVersion: '4.12.0',
        buildNumber: '41200',
        systemVersion: '15',
        model: 'stand-in',
        brand: 'none',
      },
    },
    RNKeychainManager: keychain(handset),
    RNMapsAirModule: {},
    RNPermissions: permissions(handset),
    RNRestart: {
      methods: { restart: handset.restart, getReason: async () => handset.opening.reason ?? null },
    },
    RNSModule: {},
    RNSVGRenderableModule: {},
    RNSVGSvgViewModule: {},
  };
}
