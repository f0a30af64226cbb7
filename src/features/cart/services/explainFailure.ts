import { ApiClientError } from '@/api/ApiClientError';
import type { TextKey } from '@/i18n/TextKey';
import { reasonOf } from './reasonOf';

/** Words failures for the shopper, in their language. */
export async function explainFailure<Answer>(
  step: Promise<Answer>,
  unknownReason: TextKey = 'checkOut:basketNotChanged',
): Promise<Answer> {
  try {
    return await step;
  } catch (error) {
    const { details, apiError } = error as Partial<ApiClientError>;
    const message = reasonOf(error, unknownReason);
    const failure = new ApiClientError(message, details && { ...details, message });
    failure.apiError = apiError;
    throw failure;
  }
}
