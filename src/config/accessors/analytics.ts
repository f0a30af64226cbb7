import type { FailureFacts } from '@/api/callFacts';
import { isHybris } from '@/root';
import {
  flagSetting,
  listSetting,
  optional,
  pathsOf,
  read,
  recordSetting,
  textSetting,
  withPaths,
} from '../accessor';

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
  types: listSetting('posthogDisallowedEvents.types'),
  apiNames: listSetting('posthogDisallowedEvents.apiNames'),
  services: listSetting('posthogDisallowedEvents.services'),
  urlPatterns: listSetting('posthogDisallowedEvents.urlPatterns'),
};

const disallowedEvents = listSetting('disallowedAnalyticsEvents');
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
const performance = recordSetting('performancePlatformTracking', NO_PERFORMANCE);
const isPerformanceOn = flagSetting('isPerformanceTrackingEnabled');
const getPerformanceTrackingConfig = withPaths(
  ['isPerformanceTrackingEnabled', ...pathsOf(performance)],
  () => (isPerformanceOn() ? performance() : NO_PERFORMANCE),
);

/** Analytics, monitoring and engagement. */
export const analyticsAccessors = {
  /** Empty while the tag manager is switched off. */
  getGtmContainerId: withPaths(['gtm.isEnabled', 'gtm.containerId'], (): string =>
    read('gtm.isEnabled', true) ? read('gtm.containerId', '') : '',
  ),
  /** Broadleaf's newer reports, which also name the page and the banner that led there. */
  isTrackingV2: withPaths('trackingV2', (): boolean => !isHybris && read('trackingV2', false)),
  isShouldValidateTrackingObject: flagSetting('isShouldValidateTrackingObject'),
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
  checkIfAllPostHogEventsDisallowed: flagSetting('posthogDisallowedEvents.all'),
  getPostHogConfiguration: recordSetting('posthogConfiguration', {
    apiKey: '',
    apiHost: '',
    flushInterval: 0,
    flushAt: 0,
  }),
  getPostHogSessionTrackingConfig: recordSetting('posthogSessionTrackingConfig', {
    enableSessionReplay: false,
    enableFullSessionRecording: false,
    captureScreenEvents: false,
    captureTouchEvent: false,
  }),
  isPostHogModuleEnabled: flagSetting('posthogModule.isEnabled'),

  getPerformanceTrackingConfig,
  getAPIPerformanceTrackerConfig: recordSetting('apiPerformanceTrackerConfig', {
    isEnabled: false,
    trackAllTheAPIs: false,
    includeNetworkInfo: true,
    slowRequestThresholdMs: 5000,
    trackingEndpoints: {} as Record<string, unknown>,
  }),
  isApiResponseTrackingEnabled: flagSetting('isApiResponseTrackingEnabled'),

  shouldDisableFacebookAEMEventTracking: flagSetting('shouldDisableFacebookAEMEventTracking'),
  shouldDisableFacebookEventTracking: flagSetting('shouldDisableFacebookEventTracking'),
  shouldEnableAdvertiserTrackingFb: flagSetting('shouldEnableAdvertiserTrackingFb'),
  enableShareEventTrackOnlyForPW: flagSetting('enableShareEventTrackOnlyForPW'),
  shouldSendDecodedURLFromBranch: flagSetting('shouldSentDecodedURLFromBranch'),
  isBranchEnabled: flagSetting('isBranchEnabled'),
  isMoengageEnabled: flagSetting('isMoengageEnabled'),
  /** A present value switches the service on. */
  getMoengageConfig: optional<{ appId: string }>('moengageConfig'),
  getNovatiqUrl: textSetting('novatiqUrl'),
  isNovatiqEnabled: flagSetting('isNovatiqEnabled'),
};
