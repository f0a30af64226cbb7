import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { DeviceUtils } from '@/utils/DeviceUtils';
import { Logger } from '@/utils/Logger';
import type { AnalyticsEvent } from '../EventType';
import { type AnalyticsEvents, analyticsEvents } from '../events/analyticsEvents';
import { eventOf, eventWith, ga4Event } from '../events/event';
import { AnalyticsService } from './AnalyticsService';

const listView = eventWith(
  'ProductView',
  'product',
  'previousScreenName',
  'listType',
  'listID',
  'listName',
  'listQuery',
  ...(isHybris
    ? (['promotion_id', 'promotion_name'] as const)
    : (['discoverySource', 'productVariant'] as const)),
);

const listClick = eventWith(
  'TrackProductClick',
  'product',
  'position',
  'fromComponentID',
  'listId',
  'listName',
  'listType',
);

/** What differs from the events that go by way of the store. */
const ownEvents = {
  trackProductView(facts: Parameters<typeof listView>[0]): AnalyticsEvent {
    const { listName } = facts;
    return listView({
      ...facts,
      previousScreenName: '',
      ...(isHybris && { promotion_id: listName, promotion_name: listName }),
    });
  },
  trackProductClicked: (facts: Parameters<AnalyticsEvents['trackProductClicked']>[0]): AnalyticsEvent =>
    isHybris ? listClick(facts) : analyticsEvents.trackProductClicked(facts),
  trackRemoveFromCart: (facts: Parameters<AnalyticsEvents['trackRemoveFromCart']>[0]) =>
    facts.cartItem ? analyticsEvents.trackRemoveFromCart(facts) : undefined,
  trackGa4CustomEvent: ga4Event,
  trackSilentAuthFailure: async (): Promise<AnalyticsEvent> =>
    eventOf('SilentAuthFailure')({ deviceID: await DeviceUtils.getDeviceId() }),
};

type Build = (...facts: never[]) => AnalyticsEvent | undefined | Promise<AnalyticsEvent>;
type Events = Omit<AnalyticsEvents, keyof typeof ownEvents> & typeof ownEvents;
type Operations = { [Name in keyof Events]: (...facts: Parameters<Events[Name]>) => Promise<void> };

const FAILURES: Partial<Record<string, string>> = {
  trackAddToCart: 'Failed to track ATC',
  trackRemoveFromCart: 'Failed to track remove from the cart',
  trackBackendUnSupported: 'Failed to track Unsupported backend',
  trackBackendSupported: 'Failed to track supported backend',
  trackBilling: 'Failed to track billing',
  trackSignIn: 'Failed to track signin',
  trackSignUp: 'Failed to track sign up',
  trackPerformanceEvent: 'Failed to send trackPerformanceEvent data to GA',
};

const operation =
  (name: string, build: Build) =>
  async (...facts: never[]): Promise<void> => {
    const isWithoutFacts = build.length > 0 && (facts[0] ?? null) === null;
    if (isWithoutFacts) return;
    try {
      const made = build(...facts);
      // An await for nothing would let later events overtake this one.
      const event = made instanceof Promise ? await made : made;
      if (event) AnalyticsService.trackEvent(event);
    } catch (error) {
      Logger.info(FAILURES[name] ?? `Failed to ${name}`, messageOf(error));
    }
  };

/** Reports what happened without the store. Ends well whatever happens: callers neither wait nor catch. */
export const AnalyticsServiceHelper = Object.fromEntries(
  Object.entries<Build>({ ...analyticsEvents, ...ownEvents }).map(([name, build]) => [
    name,
    operation(name, build),
  ]),
) as Operations;
