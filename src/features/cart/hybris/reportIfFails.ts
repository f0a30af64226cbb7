import type { ApiClientError } from '@/api/ApiClientError';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { dispatch } from '@/store/dispatch';
import { messageOf } from '@/store/request';
import { isMissingCart } from './isMissingCart';

/** Reports a failed call to the back end's monitoring, unless the app has an answer to the failure. */
export async function reportIfFails<Answer>(
  answer: Promise<Answer>,
  isExpected: (error: unknown) => boolean = isMissingCart,
): Promise<Answer> {
  try {
    return await answer;
  } catch (error) {
    if (!isExpected(error)) {
      const { apiError } = error as Partial<ApiClientError>;
      const report = { apiError, apiClientError: { message: messageOf(error) }, force: true };
      dispatch(AnalyticsActions.trackAPIErrors(report));
    }
    throw error;
  }
}
