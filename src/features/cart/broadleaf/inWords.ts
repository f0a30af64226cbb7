import { ApiClientError } from '@/api/ApiClientError';
import type { TextKey } from '@/i18n/TextKey';
import { getAddtoBasketError } from './getAddtoBasketError';

/** These services' own messages are for developers. */
export async function inWords<Answer>(
  step: Promise<Answer>,
  unknownReason: TextKey = 'checkOut:oops',
): Promise<Answer> {
  try {
    return await step;
  } catch (error) {
    const { details } = error as Partial<ApiClientError>;
    throw new ApiClientError(getAddtoBasketError(error, unknownReason), details);
  }
}
