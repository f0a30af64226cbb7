import { isMirrored } from '../direction';
import { dimensionsOf, EDGES, type Handset } from '../Handset';
import type { NativeModule } from '../nativeModules';
import { networking } from './networking';

type Answer = (value: unknown) => void;

const SYSTEM = {
  android: { Version: 35, Release: '15', uiMode: 'normal' },
  ios: { osVersion: '18.0', interfaceIdiom: 'phone' },
};

/** React Native's own modules. */
export function modulesOfKit(handset: Handset, animations: NativeModule): Record<string, NativeModule> {
  const { os, store, opening, after, cancel } = handset;
  const settings = store('system');
  const links = { methods: { getInitialURL: async () => opening.link ?? null } };
  const barHeight = EDGES[os].top;

  return {
    AccessibilityInfo: { methods: { isReduceMotionEnabled: (answer: Answer) => answer(false) } },
    AccessibilityManager: { methods: { getCurrentReduceMotionState: (answer: Answer) => answer(false) } },
    // The shopper agrees to every question.
    AlertManager: {
      methods: {
        alertWithArgs: ({ buttons }: { buttons: object[] }, answer: Answer) =>
          after(() => answer(Object.keys(buttons.at(-1) ?? {})[0]), 0),
      },
    },
    DialogManagerAndroid: {
      methods: {
        showAlert: (_question: object, _fail: Answer, answer: (...facts: unknown[]) => void) =>
          after(() => answer('buttonClicked', -1), 0),
      },
      constants: {
        buttonClicked: 'buttonClicked',
        buttonPositive: -1,
        buttonNegative: -2,
        buttonNeutral: -3,
      },
    },
    AppState: {
      methods: { getCurrentAppState: (answer: Answer) => answer({ app_state: 'active' }) },
      constants: { initialAppState: 'active' },
    },
    DeviceEventManager: {},
    DeviceInfo: { constants: { Dimensions: dimensionsOf(os) } },
    I18nManager: {
      methods: {
        allowRTL: (isAllowed: boolean) => void settings.set('allowRTL', isAllowed),
        forceRTL: (isForced: boolean) => void settings.set('forceRTL', isForced),
      },
      constants: { isRTL: isMirrored(handset), doLeftAndRightSwapInRTL: true },
    },
    ImageLoader: {},
    [os === 'ios' ? 'LinkingManager' : 'IntentAndroid']: links,
    KeyboardObserver: {},
    [os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: animations,
    NativeIdleCallbacksCxx: {
      methods: {
        requestIdleCallback: (run: Answer) => after(() => run({ timeRemaining: () => 10 }), 1),
        cancelIdleCallback: cancel,
      },
    },
    NativeMicrotasksCxx: {
      methods: { queueMicrotask: (run: () => void) => void Promise.resolve().then(run) },
    },
    NativeReactNativeFeatureFlagsCxx: {},
    Networking: networking(handset),
    PlatformConstants: {
      constants: {
        isTesting: false,
        reactNativeVersion: { major: 0, minor: 86, patch: 3 },
        ...SYSTEM[os],
      },
    },
    SettingsManager: { constants: { settings: {} } },
    SourceCode: { constants: { scriptURL: 'file:///index.bundle' } },
    StatusBarManager: {
      methods: { getHeight: (answer: Answer) => answer({ height: barHeight }) },
      constants: { HEIGHT: barHeight },
    },
  };
}
