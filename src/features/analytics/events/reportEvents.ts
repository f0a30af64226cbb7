import type { FailureFacts } from '@/api/callFacts';
import type { AnalyticsEvent } from '../EventType';
import { eventOf } from './event';

interface ApiFailure {
  /** The facts of the failed call, or the error that holds them. */
  apiError?: Partial<FailureFacts> | { apiError?: Partial<FailureFacts> };
  apiClientError?: { message?: string };
  force?: boolean;
}

const factsOf = (error: ApiFailure['apiError'] = {}): Partial<FailureFacts> =>
  ('apiError' in error ? error.apiError : (error as Partial<FailureFacts>)) ?? {};

/** A refused answer may repeat what the shopper typed: only the known facts go on. */
function trackAPIErrors({ apiError, apiClientError }: ApiFailure): AnalyticsEvent {
  const { apiName, method, path, traceId, status, errorTypes, failureType } = factsOf(apiError);
  return eventOf('PostHogTrackAPIError')({
    apiError: { apiName, method, path, traceId, status, errorTypes, failureType },
    message: apiClientError?.message,
  });
}

/** How long calls take and which fail. */
export const reportEvents = {
  trackApiResponseTime: eventOf('TrackAPIResponseDuration'),
  trackInternalAPIError: eventOf('TrackInternalAPIError'),
  trackAPIErrorsPDP: eventOf('PDPTrackAPIError'),
  trackApiError: eventOf('apiError'),
  trackAPIErrors,
};
