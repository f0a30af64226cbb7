import type { ApiClientError } from '@/api/ApiClientError';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { messageOf } from '@/store/request';
import { isReadCartMissing } from '../missingCart';

/** Reports a failed call to the back end's monitoring, unless the app has an answer to the failure. */
export async function reportIfFails<Answer>(
  answer: Promise<Answer>,
  isExpected: (error: unknown) => boolean = isReadCartMissing,
): Promise<Answer> {
  try {
    return await answer;
  } catch (error) {
    if (!isExpected(error)) {
      const { apiError } = error as Partial<ApiClientError>;
      AnalyticsServiceHelper.trackAPIErrors({ apiError, apiClientError: { message: messageOf(error) } });
    }
    throw error;
  }
}
