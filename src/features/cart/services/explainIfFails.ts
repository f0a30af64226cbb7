import { ApiClientError } from '@/api/ApiClientError';
import type { TextKey } from '@/i18n/TextKey';
import { describeError } from './describeError';

/** Words failures for the shopper, in their language. */
export async function explainIfFails<Answer>(
  step: Promise<Answer>,
  fallbackText: TextKey = 'checkOut:basketNotChanged',
): Promise<Answer> {
  try {
    return await step;
  } catch (error) {
    const { details, apiError } = error as Partial<ApiClientError>;
    const message = describeError(error, fallbackText);
    const failure = new ApiClientError(message, details && { ...details, message });
    failure.apiError = apiError;
    throw failure;
  }
}
