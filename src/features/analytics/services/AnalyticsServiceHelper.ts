import { Device } from '@/platform/Device';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { AnalyticsEvent } from '../EventType';
import { type AnalyticsEvents, analyticsEvents } from '../events/analyticsEvents';
import { event } from '../events/event';
import { AnalyticsService } from './AnalyticsService';

type Build = (...facts: never[]) => AnalyticsEvent | undefined;
type Operations = {
  [Name in keyof AnalyticsEvents]: (...facts: Parameters<AnalyticsEvents[Name]>) => Promise<void>;
};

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
    try {
      await AnalyticsService.trackEvent(build(...facts));
    } catch (error) {
      Logger.info(FAILURES[name] ?? `Failed to ${name}`, messageOf(error));
    }
  };

const operations = Object.fromEntries(
  Object.entries<Build>(analyticsEvents).map(([name, build]) => [name, operation(name, build)]),
) as Operations;

/**
 * Reports events. Callers neither wait nor catch. Before ending the app, a caller may wait until the trackers have
 * been told.
 */
export const AnalyticsServiceHelper = {
  ...operations,
  async trackSilentAuthFailure(): Promise<void> {
    try {
      const deviceID = await Device.getUniqueId();
      await AnalyticsService.trackEvent(event('SilentAuthFailure')({ deviceID }));
    } catch (error) {
      Logger.info('Failed to track a refused session', messageOf(error));
    }
  },
};
