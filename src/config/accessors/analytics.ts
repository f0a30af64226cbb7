import type { FailureFacts } from '@/api/callFacts';
import { isHybris } from '@/root';
import { flag, list, optional, read, record, text, withPaths } from '../accessor';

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
  types: list('posthogDisallowedEvents.types'),
  apiNames: list('posthogDisallowedEvents.apiNames'),
  services: list('posthogDisallowedEvents.services'),
  urlPatterns: list('posthogDisallowedEvents.urlPatterns'),
};

const disallowedEvents = list('disallowedAnalyticsEvents');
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
const performance = record('performancePlatformTracking', NO_PERFORMANCE);
const isPerformanceOn = flag('isPerformanceTrackingEnabled');
const getPerformanceTrackingConfig = withPaths(
  ['isPerformanceTrackingEnabled', 'performancePlatformTracking'],
  () => (isPerformanceOn() ? performance() : NO_PERFORMANCE),
);

/** Analytics, monitoring and engagement. */
export const analyticsAccessors = {
  getGtmContainerId: text('gtm.containerId'),
  /** Broadleaf's newer reports, which also name the page and the banner that led there. */
  isTrackingV2: withPaths('trackingV2', (): boolean => !isHybris && read('trackingV2', false)),
  isShouldValidateTrackingObject: flag('isShouldValidateTrackingObject'),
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
  checkIfAllPostHogEventsDisallowed: flag('posthogDisallowedEvents.all'),
  getPostHogConfiguration: record('posthogConfiguration', {
    apiKey: '',
    apiHost: '',
    flushInterval: 0,
    flushAt: 0,
  }),
  getPostHogSessionTrackingConfig: record('posthogSessionTrackingConfig', {
    enableSessionReplay: false,
    enableFullSessionRecording: false,
    captureScreenEvents: false,
    captureTouchEvent: false,
  }),
  isPostHogModuleEnabled: flag('posthogModule.isEnabled'),

  getPerformanceTrackingConfig,
  getAPIPerformanceTrackerConfig: record('apiPerformanceTrackerConfig', {
    isEnabled: false,
    trackAllTheAPIs: false,
    includeNetworkInfo: true,
    slowRequestThresholdMs: 5000,
    trackingEndpoints: {} as Record<string, unknown>,
  }),
  isApiResponseTrackingEnabled: flag('isApiResponseTrackingEnabled'),

  shouldDisableFacebookAEMEventTracking: flag('shouldDisableFacebookAEMEventTracking'),
  shouldDisableFacebookEventTracking: flag('shouldDisableFacebookEventTracking'),
  shouldEnableAdvertiserTrackingFb: flag('shouldEnableAdvertiserTrackingFb'),
  enableShareEventTrackOnlyForPW: flag('enableShareEventTrackOnlyForPW'),
  shouldSendDecodedURLFromBranch: flag('shouldSentDecodedURLFromBranch'),
  isBranchEnabled: flag('isBranchEnabled'),
  isMoengageEnabled: flag('isMoengageEnabled'),
  /** A present value switches the service on. */
  getMoengageConfig: optional<{ appId: string }>('moengageConfig'),
  getNovatiqUrl: text('novatiqUrl'),
  isNovatiqEnabled: flag('isNovatiqEnabled'),
};
