import type { FailureFacts } from '@/api/callFacts';
import { event } from './event';

interface ApiFailure {
  /** Facts of the failed call, or the error that contains them. */
  apiError?: Partial<FailureFacts> | { apiError?: Partial<FailureFacts> };
  apiClientError?: { message?: string };
}

const failedCall = event('PostHogTrackAPIError');

export const reportEvents = {
  trackApiResponseTime: event('TrackAPIResponseDuration'),
  trackInternalAPIError: event('TrackInternalAPIError'),
  trackAPIErrorsPDP: event('PDPTrackAPIError'),
  trackApiError: event('apiError'),
  trackAPIErrors: ({ apiError = {}, apiClientError }: ApiFailure) =>
    failedCall({
      apiError: 'apiError' in apiError ? apiError.apiError : (apiError as Partial<FailureFacts>),
      message: apiClientError?.message,
    }),
};
