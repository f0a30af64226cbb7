import type { FailureFacts } from '@/api/callFacts';
import { isHybris } from '@/root';
import { pathsOf, setting, withPaths } from '../accessor';

/** An analytics action. Those for failed calls carry the facts that may be reported. */
export interface TrackedEvent {
  type?: string;
  payload?: { apiError?: Partial<FailureFacts> };
}

const PLACE_ORDER = 'checkout/parseSubcriptionResponse';

/** Tells whether a failure is withheld from product analytics. */
export function isPHEventDisallowed(
  types: string[],
  { type = '', payload }: TrackedEvent,
  apiNames: string[] = [],
  services: string[] = [],
): boolean {
  const { apiName, path, failureType } = payload?.apiError ?? {};
  // An order that waits for the bank's own check isn't a failure.
  if (!isHybris && path?.includes(PLACE_ORDER)) {
    return failureType === 'PAYMENT_REQUIRES_3DS_VERIFICATION';
  }
  if (types.includes(type) || !payload) return true;
  if (!apiName) return false;
  const [, service, name, ...rest] = apiName.split('/');
  return name === undefined || rest.length > 0 || services.includes(service) || apiNames.includes(name);
}

const disallowed = {
  types: setting.list('posthogDisallowedEvents.types'),
  apiNames: setting.list('posthogDisallowedEvents.apiNames'),
  services: setting.list('posthogDisallowedEvents.services'),
  urlPatterns: setting.list('posthogDisallowedEvents.urlPatterns'),
};

const disallowedEvents = setting.list('disallowedAnalyticsEvents');
const isEventDisallowed = withPaths(
  'disallowedAnalyticsEvents',
  ({ type = '' }: { type?: string }): boolean => disallowedEvents().includes(type),
);

const NO_PERFORMANCE = {
  ga360Enabled: false,
  gaV4Enabled: false,
  firebasePerformanceSDKEnabled: false,
  isTrackOnlyOnForegroundEnabled: false,
};
const performance = setting.record('performancePlatformTracking', NO_PERFORMANCE);
const isPerformanceOn = setting.flag('isPerformanceTrackingEnabled');
const getPerformanceTrackingConfig = withPaths(
  ['isPerformanceTrackingEnabled', ...pathsOf(performance)],
  () => (isPerformanceOn() ? performance() : NO_PERFORMANCE),
);

/** Analytics, monitoring and engagement. */
export const analyticsAccessors = {
  /** Empty while the tag manager is switched off. */
  getGtmContainerId: withPaths(['gtm.isEnabled', 'gtm.containerId'], (): string =>
    setting.read('gtm.isEnabled', true) ? setting.read('gtm.containerId', '') : '',
  ),
  /** Broadleaf's newer reports, which also name the page and the banner that led there. */
  isTrackingV2: withPaths('trackingV2', (): boolean => !isHybris && setting.read('trackingV2', false)),
  isShouldValidateTrackingObject: setting.flag('isShouldValidateTrackingObject'),
  isEventDisallowed,

  isPHEventTypeDisallowed: withPaths(
    'posthogDisallowedEvents.types',
    ({ type = '' }: TrackedEvent): boolean => disallowed.types().includes(type),
  ),
  checkPostHogEventDisallowed: withPaths('posthogDisallowedEvents', (event: TrackedEvent): boolean =>
    isPHEventDisallowed(disallowed.types(), event, disallowed.apiNames(), disallowed.services()),
  ),
  checkIfUrlPatternDisallowed: withPaths('posthogDisallowedEvents.urlPatterns', (url = ''): boolean =>
    disallowed.urlPatterns().some((pattern) => url.includes(pattern)),
  ),
  checkIfAllPostHogEventsDisallowed: setting.flag('posthogDisallowedEvents.all'),
  getPostHogConfiguration: setting.record('posthogConfiguration', {
    apiKey: '',
    apiHost: '',
    flushInterval: 0,
    flushAt: 0,
  }),
  getPostHogSessionTrackingConfig: setting.record('posthogSessionTrackingConfig', {
    enableSessionReplay: false,
    enableFullSessionRecording: false,
    captureScreenEvents: false,
    captureTouchEvent: false,
  }),
  isPostHogModuleEnabled: setting.flag('posthogModule.isEnabled'),

  getPerformanceTrackingConfig,
  getAPIPerformanceTrackerConfig: setting.record('apiPerformanceTrackerConfig', {
    isEnabled: false,
    trackAllTheAPIs: false,
    includeNetworkInfo: true,
    slowRequestThresholdMs: 5000,
    trackingEndpoints: {} as Record<string, unknown>,
  }),
  isApiResponseTrackingEnabled: setting.flag('isApiResponseTrackingEnabled'),

  shouldDisableFacebookAEMEventTracking: setting.flag('shouldDisableFacebookAEMEventTracking'),
  shouldDisableFacebookEventTracking: setting.flag('shouldDisableFacebookEventTracking'),
  shouldEnableAdvertiserTrackingFb: setting.flag('shouldEnableAdvertiserTrackingFb'),
  enableShareEventTrackOnlyForPW: setting.flag('enableShareEventTrackOnlyForPW'),
  shouldSendDecodedURLFromBranch: setting.flag('shouldSentDecodedURLFromBranch'),
  isBranchEnabled: setting.flag('isBranchEnabled'),
  isMoengageEnabled: setting.flag('isMoengageEnabled'),
  /** A present value switches the service on. */
  getMoengageConfig: setting.optional<{ appId: string }>('moengageConfig'),
  getNovatiqUrl: setting.text('novatiqUrl'),
  isNovatiqEnabled: setting.flag('isNovatiqEnabled'),
};
