import type { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpStatusCode';
import { reasonForShopper } from '@/api/messageForShopper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { isMissingCart } from '../missingCart';

/** A refusal brings its own text. After a server error, the fallback is shown. */
export function describeError(error: unknown, fallbackText: TextKey): string {
  if (isMissingCart(error)) return I18nService.t('checkOut:basketGone');
  const { statusCode } = (error as Partial<ApiClientError>).details ?? {};
  // Status is 0 without an answer, and missing where the app itself refused.
  const isServerFailure = statusCode === 0 || Number(statusCode) >= HttpStatusCode.InternalServerError;
  return isServerFailure ? I18nService.t(fallbackText) : reasonForShopper(error);
}
