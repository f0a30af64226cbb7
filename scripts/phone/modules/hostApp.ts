import type { BuildValues } from '../../../src/platform/BuildValues';
import type { HostConstants, HostModules } from '../../../src/platform/HostModules';
import type { Handset } from '../Handset';
import type { NativeModule } from '../nativeModules';
import { type Call, SANDBOX } from '../network';

export const BROADLEAF_TERRITORIES = ['bh', 'kw', 'eg', 'om'];
/** Id of the over-the-air update that runs on the simulated phone. */
export const UPDATE = '41200_1';

/** The native modules that src/platform/*.native.ts need from the host. `told` records the app's reports. */
export function modulesOfHostApp(
  { os, network, store, opening, emit, after, restart }: Handset,
  build: BuildValues,
  told: [event: string, ...facts: unknown[]][],
): Record<string, NativeModule> {
  /** A module that only receives calls. */
  const listening = (name: string, ...methods: string[]): NativeModule => ({
    methods: Object.fromEntries(
      methods.map((method) => [
        method,
        async (...facts: unknown[]) => void told.push([`${name}.${method}`, ...facts]),
      ]),
    ),
  });
  const send = async (call: Call) => {
    const { status, headers, cookies, body } = await network.exchange(call);
    return { status, location: headers.location, cookies, body: body.toString() };
  };
  const loadAdvertisement = async (...facts: unknown[]) => {
    const body = JSON.stringify({ operation: 'load', facts });
    const answer = await send({ method: 'POST', url: `${SANDBOX}/svc/kits/Advertising`, body });
    const { picture, size } = JSON.parse(answer.body);
    return { picture: SANDBOX + picture, size };
  };
  const onIOS = (module: NativeModule) => (os === 'ios' ? module : undefined);
  const onAndroid = (module: NativeModule) => (os === 'android' ? module : undefined);
  /** Sends the events that have waited for this listener. */
  const handOver = (event: string): void => {
    for (const [name, facts] of opening.events ?? []) if (name === event) after(() => emit(name, facts), 0);
  };
  const files = store('files');

  const modules: Record<keyof HostModules | keyof HostConstants | 'Advertising', NativeModule | undefined> = {
    Advertising: { methods: { load: loadAdvertisement } },
    AnalyticsRecorder: listening('AnalyticsRecorder', 'record'),
    AppIconManager: { methods: { getIconName: async () => 'default', changeIcon: async () => {} } },
    AppleSignIn: onIOS({ methods: { signIn: async () => ({ state: 'REVOKED' }) } }),
    AppleWallet: onIOS({ methods: { showAddPassControllerFromURL: async () => true } }),
    BuildConfiguration: { constants: build },
    BundleStartupPerformance: { methods: { stop: async () => 900 } },
    CameraPermission: { methods: { check: async () => 'granted', request: async () => 'granted' } },
    CrashReporter: listening('CrashReporter', 'setAttribute', 'recordTouch', 'report'),
    DocumentFiles: {
      methods: {
        async download(url: string, name: string) {
          files.set(name, url);
          return 200;
        },
        move: async (from: string, to: string) => void files.set(to, files.get(from)),
        exists: async (name: string) => files.has(name),
        getPath: async (name: string) => `/documents/${name}`,
      },
    },
    DocumentPicker: { methods: { pickText: async () => null } },
    FBLoginManager: {
      methods: { logIn: async () => Promise.reject(Object.assign(new Error(), { code: 'CANCELED' })) },
    },
    HttpExchange: { methods: { send } },
    ImageViewer: onIOS(listening('ImageViewer', 'launchImageViewer')),
    LaunchImage: listening('LaunchImage', 'hide'),
    Location: {
      methods: {
        getCurrentPosition: async () => ({ latitude: 25.2, longitude: 55.27 }),
        checkPermission: async () => 'granted',
        requestPermission: async () => 'granted',
        isEnabled: async () => true,
      },
    },
    Onesignal: {
      methods: {
        getPermissionState: (answer: (state: object) => void) => answer({ hasPrompted: true, status: 2 }),
        promptForPushNotificationPermission: (answer: (isGranted: boolean) => void) => answer(true),
        getOneSignalUserId: async () => 'phone',
        getDeviceSerialNumber: async () => 'phone',
        setSubscription: async () => {},
      },
    },
    OutsideEvents: { methods: { addListener: handOver } },
    PassKitManager: onIOS({ methods: { canPay: async () => true } }),
    PermissionModule: onAndroid({
      methods: {
        requestPermission: async () => true,
        checkPermission: async () => true,
        showRationaleMessage: async () => false,
      },
    }),
    QueueIt: { methods: { run: async () => ({ State: 'Disabled' }) } },
    RNBundleSwap: {
      methods: {
        getTerritories: (answer: (territories: string[]) => void) => answer(BROADLEAF_TERRITORIES),
        resetBundleOnBadBackend: () => restart(),
      },
    },
    RNLiveChat: listening('RNLiveChat', 'launchLiveChat'),
    RNATTUtility: onIOS({
      methods: {
        getATTTrackingStatus: (answer: (status: string) => void) => answer('authorized'),
        getAdvertisingId: async () => 'phone',
        promptForATTTrackingPermission: async () => true,
      },
    }),
    RNRate: { methods: { rate: async () => true } },
    Recaptcha: { methods: { fetchClient: async () => {}, execute: async () => 'token' } },
    SpeechRecognition: { methods: { start: async () => {}, stop: async () => {} } },
    ScriptUpdates: {
      ...listening('ScriptUpdates', 'notifyAppReady', 'sync'),
      constants: { RUNNING_UPDATE: UPDATE },
    },
    SharedGroupPreferences: {
      methods: {
        getItem: async (key: string, group: string) => store(group).get(key) ?? null,
        setItem: async (key: string, value: string, group: string) => void store(group).set(key, value),
        removeItem: async (key: string, group: string) => void store(group).delete(key),
      },
    },
  };
  return Object.fromEntries(
    Object.entries(modules).flatMap(([name, module]) =>
      module ? [[name, { ...module, isPlain: true }]] : [],
    ),
  );
}
