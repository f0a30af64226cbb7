import type { ApiClientError } from '@/api/ApiClientError';
import { HttpStatusCode } from '@/api/HttpConstants';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { isRefused } from './unansweredAdds';

const { Unauthorized, RequestTimeout, TooManyRequests } = HttpStatusCode;
/** Refusals of the moment, not of the cart. */
const PASSING: readonly (number | undefined)[] = [Unauthorized, RequestTimeout, TooManyRequests];

/** Handles a failed merge: tells the shopper when it can never succeed, else throws the error for another try. */
export function leaveOutGuestCart(error: unknown): void {
  if (!isRefused(error) || PASSING.includes((error as ApiClientError).details.statusCode)) throw error;
  AlertHelper.error({ message: I18nService.t('checkOut:guestCartRefused') });
}
