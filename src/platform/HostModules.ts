import type { ApplePayAnswer, ApplePayRequest } from './ApplePayTypes';
import type { BuildValues } from './BuildValues';
import type { HttpAnswer, HttpRequest } from './HttpExchangeTypes';
import type { ChatVisitor } from './LiveChatTypes';
import type { UpdateOptions } from './ScriptUpdatesTypes';
import type { AppleIdentity, FacebookIdentity } from './SocialSignInTypes';
import type { EnqueueResult } from './WaitingRoomTypes';

/** On iOS the state is in `permissionStatus`. Status 2 means that messages may come. */
export interface PushPermission {
  hasPrompted?: boolean;
  status?: number;
  permissionStatus?: PushPermission;
}

export type AppIconName = 'Default' | 'BlackFriday';

/** A module that sends events, with the methods that React Native expects. */
interface Emitter {
  addListener(event: string): void;
  removeListeners(count: number): void;
}

/** Modules that only provide constants. */
export interface HostConstants {
  /**
   * Needed: the build's values, and the update service's keys by root, concept, channel and system, such as
   * "broadleaf/zento/production/ios". The channel of `SCHEME` "debug" is "staging", that of "prodStage" "prodStaging".
   */
  BuildConfiguration: BuildValues & { DEPLOYMENT_KEYS?: Record<string, string> };
  /** The running update's id; missing while the scripts are those of the build. */
  ScriptUpdates: { RUNNING_UPDATE?: string };
}

/**
 * Modules that a host registers, by name. Without an optional module the app hides what depends on it, except the buttons
 * for Facebook, Apple, voice search and live chat.
 */
export interface HostModules {
  /** Needed. Sends one HTTP request: no redirect is followed, no cookie kept. */
  HttpExchange: { send(request: HttpRequest): Promise<HttpAnswer> };
  /**
   * Needed. Preferences that the app shares with its host, by their group. `setItem` resolves when the value is on the
   * disk, because a restart of the app may follow at once.
   */
  SharedGroupPreferences: {
    getItem(key: string, group: string, options: object): Promise<string | null>;
    setItem(key: string, value: string, group: string, options: object): Promise<void>;
    removeItem(key: string, group: string, options: object): Promise<void>;
  };
  /** Needed. Learns of a country that Hybris refuses. */
  RNBundleSwap: { resetBundleOnBadBackend(country: string, language: string): void };
  /** Needed. The picture before the first screen; milliseconds that it takes to fade. */
  LaunchImage: { hide(duration: number): void };
  /** Milliseconds that loading and starting the scripts took. */
  BundleStartupPerformance: { stop(): Promise<number> };
  /** Brings new scripts to installed apps. An update that doesn't report "ready" is rolled back at the next start. */
  ScriptUpdates: {
    notifyAppReady(): Promise<void>;
    sync(options: UpdateOptions): Promise<void>;
  };
  /**
   * Sends "attributedLink" { error, params }, "pushOpened" { url, campaign } and "inAppMessagePressed" { url }. Keep
   * events until `addListener` is called with their name, because a press that starts the app comes before the scripts.
   * Open the link of a pressed push message as well, like one that was pressed outside the app: the event only reports it.
   * `params` are the attribution kit's; those of a kept event also have "+rn_cached_initial_event": true.
   */
  OutsideEvents: Emitter;

  /** Treat reports as public. The app passes scrubbed texts only. */
  CrashReporter: {
    setAttribute(name: string, value: string): void;
    recordTouch(label: string): void;
    report(error: string, facts: Record<string, unknown>): void;
  };
  /** Treat records as public. `payload` is JSON. */
  AnalyticsRecorder: { record(kind: string, payload: string): void };

  /**
   * Sends "partial" and "result" with a text, and "end" when the shopper stops speaking. `start` also asks for the
   * permissions, and resolves when the phone listens. After "end" or `stop`, the last "result" may still follow.
   */
  SpeechRecognition: Emitter & { start(locale: string): Promise<void>; stop(): Promise<void> };
  Onesignal: {
    getPermissionState(answer: (state?: PushPermission) => void): void;
    promptForPushNotificationPermission(answer: (isGranted: boolean) => void): void;
    setSubscription(isOn: boolean): Promise<void>;
    getOneSignalUserId(): Promise<string>;
    /** Android only. */
    getDeviceSerialNumber?(): Promise<string>;
  };
  /** Android only: permissions by their full names. `checkPermission` tells whether one can still be asked for. */
  PermissionModule: {
    requestPermission(name: string): Promise<boolean>;
    checkPermission(name: string): Promise<boolean>;
    showRationaleMessage(name: string): Promise<boolean>;
  };
  /** Whether other companies may track the shopper. Only iOS asks, so Android needs the advertising id alone. */
  RNATTUtility: {
    getATTTrackingStatus(
      answer: (status: 'notDetermined' | 'restricted' | 'denied' | 'authorized') => void,
    ): void;
    getAdvertisingId(): Promise<string>;
    promptForATTTrackingPermission(): Promise<boolean>;
  };

  /** iOS only: Apple Pay. Must not exist where it cannot pay, or say so in `canPay`. */
  PassKitManager: {
    canPay?(): Promise<boolean>;
    tryPaymentWithApplePay(request: ApplePayRequest): Promise<ApplePayAnswer>;
  };
  /** iOS only: passes for the phone's wallet. True when the shopper has taken it. */
  AppleWallet: { showAddPassControllerFromURL(url: string): Promise<boolean> };
  /** iOS only: a light tap of the phone, without a sound. */
  HapticFeedback: { trigger(kind: 'impactLight'): void };
  /** iOS only. Rejects with one of the codes of `appleErrorCodes`. */
  AppleSignIn: { signIn(): Promise<AppleIdentity & { state: string }> };
  /** Rejects with the code "CANCELED" when the shopper closes the sheet. */
  FBLoginManager: { logIn(): Promise<FacebookIdentity> };
  Recaptcha: { fetchClient(siteKey: string): Promise<void>; execute(action: string): Promise<string> };
  /** Sends "openingQueueView" and "userExited" while `run` lasts. */
  QueueIt: Emitter & {
    run(clientId: string, eventOrAlias: string, layoutName: string, language: string): Promise<EnqueueResult>;
  };
  RNLiveChat: { launchLiveChat(visitor: ChatVisitor): void };
  RNRate: {
    /** Asks for stars inside the app, after a delay in seconds. */
    rate(options: {
      AppleAppID: string;
      preferInApp: boolean;
      inAppDelay: number;
      openAppStoreIfInAppFails: boolean;
    }): Promise<boolean>;
  };
  /** Pictures over the whole screen. Without it the app's own zoom opens. */
  ImageViewer: {
    launchImageViewer(
      images: readonly string[],
      startIndex: number,
      language: string,
      width: number,
      height: number,
      onClose: () => void,
    ): void;
  };
  /** iOS only: the app's icon on the phone's home screen. */
  AppIconManager: {
    getIconName(): Promise<AppIconName>;
    changeIcon(name: AppIconName, appIdentifier: string): Promise<void>;
  };
  /** Files in the app's document folder, by name. */
  DocumentFiles: {
    /** Resolves to the HTTP status. */
    download(url: string, name: string): Promise<number>;
    move(from: string, to: string): Promise<void>;
    exists(name: string): Promise<boolean>;
    /** iOS moves the folder with each app update, so a path is valid for one run only. */
    getPath(name: string): Promise<string>;
  };
  /** Internal builds only: the text of the chosen file, or null. */
  DocumentPicker: { pickText(type: string): Promise<string | null> };
}

/** An advertising slot, as the shop's editors describe it. */
export interface AdPlace {
  adUnitId: string;
  /** "320x50" */
  adSize: string;
  /** All sizes that it accepts. */
  validAdSizes: string[];
  /** Empty for the default network. */
  adProvider: string;
  adFoxOwnerId: string;
  adFoxP1: string;
}

/**
 * Kits of other companies, each a module of this name. Every operation returns a promise. The app doesn't wait for
 * reports; questions fail after ten seconds. Missing kits are skipped. The keys of their objects are in
 * `src/features/analytics/trackers/`, those of an inbox's messages in `src/features/inbox/models/`.
 */
export interface HostKits {
  /** `size` is the picture's. */
  Advertising: { load(place: AdPlace): { picture: string; size: string } };
  Branch: {
    getLatestReferringParams(): object | null;
    logEvent(name: string, items: object[], properties: object): void;
    setIdentity(id: string): void;
    logout(): void;
  };
  Engagement: {
    configure(settings: object): void;
    getCustomerCookie(): string;
    identifyCustomer(identifiers: object, properties: object): void;
    anonymize(): void;
    setDefaultProperties(properties: object): void;
    /** The shopper allows messages: registers the phone for those of this kit. Called at each start, too. */
    registerForPush(): void;
    trackEvent(name: string, properties: object): void;
    getInbox(shopper: unknown): object[];
    markAsRead(shopper: unknown, id: string): void;
    trackOpened(shopper: unknown, id: string): void;
  };
  Facebook: {
    setAdvertiserTrackingEnabled(isOn: boolean): void;
    logEvent(name: string, value: number | undefined, parameters: object): void;
    logPurchase(amount: number, currency: string, parameters: object): void;
    recordAEMEvents(name: string, facts: object): void;
  };
  GoogleAnalytics: {
    logEvent(name: string, parameters: object): void;
    setUserProperties(properties: Record<string, string>): void;
  };
  MoEngage: {
    setUser(user: object): void;
    setUserAttributes(attributes: object): void;
    trackEvent(name: string, attributes: object, dates?: object): void;
    logout(): void;
    getInbox(shopper: unknown): object[];
    markAsRead(shopper: unknown, id: string): void;
  };
  Monitoring: {
    start(token: string, settings: object, facts: object): void;
    recordCustomEvent(type: string, name: string, facts: object): void;
    noticeNetworkFailure(facts: object): void;
  };
  ProductAnalytics: {
    start(settings: object, options: object): void;
    identify(id: string): void;
    capture(name: string, properties: object): void;
    flush(): void;
    reset(): void;
    startCapture(options: object): void;
    stopCapture(): void;
    stopSessionRecording(): void;
  };
  TagManager: { initialize(container: string): void; pushEvent(event: object): void };
  Vue: {
    setUser(id: string): void;
    trackEvent(name: string, properties: object, correlationId: string): void;
  };
}

type CallsOf<Kit extends keyof HostKits> = {
  [Name in keyof HostKits[Kit]]: HostKits[Kit][Name] extends (...facts: infer Facts) => unknown
    ? [kit: Kit, operation: Name & string, ...facts: Facts]
    : never;
}[keyof HostKits[Kit]];

/** A kit, its operation, and the data for it. */
export type KitCall = { [Kit in keyof HostKits]: CallsOf<Kit> }[keyof HostKits];
