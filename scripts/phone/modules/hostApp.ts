import type { BuildValues } from '../../../src/platform/BuildValues';
import type { AdPlace, HostConstants, HostKits, HostModules } from '../../../src/platform/HostModules';
import { failFirst } from '../failFirst';
import type { Handset } from '../Handset';
import { refuse } from '../hostBundles';
import type { NativeModule } from '../nativeModules';
import { type Call, SANDBOX } from '../network';

/** Id of the over-the-air update that runs on the simulated phone. */
export const UPDATE = '41200_1';

interface Modules extends HostModules {
  Advertising: { load(place: AdPlace): Promise<ReturnType<HostKits['Advertising']['load']>> };
  Engagement: { registerForPush(): Promise<void> };
}

const cancelled = async (): Promise<never> =>
  Promise.reject(Object.assign(new Error(), { code: 'CANCELED' }));

/** The modules that docs/host.md asks a host for, and nothing else. `reports` records what the app tells it. */
export function modulesOfHostApp(
  { os, network, store, opening, emit, after, restart }: Handset,
  build: BuildValues,
  reports: [event: string, ...facts: unknown[]][],
): Record<string, NativeModule> {
  const tell =
    (event: string) =>
    (...facts: unknown[]): void =>
      void reports.push([event, ...facts]);
  const send = async (call: Call) => {
    const { status, headers, cookies, body } = await network.exchange(call);
    return { status, location: headers.location, cookies, body: body.toString() };
  };
  const emitter = { addListener() {}, removeListeners() {} };
  const push = { hasPrompted: true, status: 2 };
  const files = store('files');
  const unread = new Map<string, unknown>();

  const onIOS = <Module>(module: Module) => (os === 'ios' ? module : undefined);
  const onAndroid = <Module>(module: Module) => (os === 'android' ? module : undefined);

  const modules: { [Name in keyof Modules]: Modules[Name] | undefined } = {
    Advertising: {
      async load(...facts) {
        const body = JSON.stringify({ operation: 'load', facts });
        const answer = await send({ method: 'POST', url: `${SANDBOX}/svc/kits/Advertising`, body });
        const { picture, size } = JSON.parse(answer.body);
        return { picture: SANDBOX + picture, size };
      },
    },
    AnalyticsRecorder: { record: tell('AnalyticsRecorder.record') },
    AppIconManager: onIOS({ getIconName: async () => 'Default', changeIcon: async () => {} }),
    AppleSignIn: onIOS({ signIn: cancelled }),
    AppleWallet: onIOS({ showAddPassControllerFromURL: async () => true }),
    BundleStartupPerformance: { stop: async () => 900 },
    CrashReporter: {
      setAttribute: tell('CrashReporter.setAttribute'),
      recordTouch: tell('CrashReporter.recordTouch'),
      report: tell('CrashReporter.report'),
    },
    DocumentFiles: {
      async download(url, name) {
        files.set(name, url);
        return 200;
      },
      move: async (from, to) => void files.set(to, files.get(from)),
      exists: async (name) => files.has(name),
      getPath: async (name) => `/documents/${name}`,
    },
    DocumentPicker: { pickText: async () => null },
    Engagement: { registerForPush: async () => tell('Engagement.registerForPush')() },
    FBLoginManager: { logIn: cancelled },
    HapticFeedback: onIOS({ trigger: tell('HapticFeedback.trigger') }),
    HttpExchange: { send },
    ImageViewer: onIOS({ launchImageViewer: tell('ImageViewer.launchImageViewer') }),
    LaunchImage: { hide: tell('LaunchImage.hide') },
    Onesignal: {
      getPermissionState: (answer) => answer(onIOS({ permissionStatus: push }) ?? push),
      promptForPushNotificationPermission: (answer) => answer(true),
      setSubscription: async () => {},
      getOneSignalUserId: async () => 'phone',
      getDeviceSerialNumber: onAndroid(async () => 'phone'),
    },
    OutsideEvents: {
      ...emitter,
      /** Sends the events that have waited for this listener. */
      addListener(event) {
        for (const [name, facts] of opening.events ?? [])
          if (name === event) after(() => emit(name, facts), 0);
      },
    },
    PassKitManager: onIOS({ canPay: async () => true, tryPaymentWithApplePay: cancelled }),
    PermissionModule: onAndroid({
      requestPermission: async () => true,
      checkPermission: async () => true,
      showRationaleMessage: async () => false,
    }),
    QueueIt: { ...emitter, run: async () => ({ State: 'Disabled' }) },
    RNATTUtility: {
      getATTTrackingStatus: (answer) => answer('authorized'),
      getAdvertisingId: async () => 'phone',
      promptForATTTrackingPermission: async () => true,
    },
    RNBundleSwap: {
      resetBundleOnBadBackend(country) {
        refuse({ store }, country);
        restart();
      },
    },
    RNLiveChat: { launchLiveChat: tell('RNLiveChat.launchLiveChat') },
    RNRate: { rate: async () => true },
    Recaptcha: { fetchClient: async () => {}, execute: async () => 'token' },
    SpeechRecognition: { ...emitter, start: async () => {}, stop: async () => {} },
    ScriptUpdates: { notifyAppReady: async () => {}, sync: async () => {} },
    SharedGroupPreferences: {
      async getItem(key, group) {
        failFirst(unread, key);
        return (store(group).get(key) as string | undefined) ?? null;
      },
      async setItem(key, value, group) {
        failFirst(store('refused'), `shared ${key}`);
        store(group).set(key, value);
      },
      removeItem: async (key, group) => void store(group).delete(key),
    },
  };
  const constants: HostConstants = {
    BuildConfiguration: build,
    ScriptUpdates: { RUNNING_UPDATE: UPDATE },
  };
  const offered = Object.entries(modules).filter(([, methods]) => methods);
  return Object.fromEntries(
    [...offered, ...Object.entries(constants)].map(([name]) => [
      name,
      {
        methods: modules[name as keyof Modules] as NativeModule['methods'],
        constants: constants[name as keyof HostConstants],
        isPlain: true,
      },
    ]),
  );
}
