import { I18nService } from '@/i18n/I18nService';
import { ApiClientError } from './ApiClientError';
import { HttpStatusCode } from './HttpConstants';

/** True when nobody knows what the back end did: the answer was lost, or a gateway answered in its place. */
export function isUnanswered(error: unknown): boolean {
  if (!(error instanceof ApiClientError)) return false;
  const { statusCode } = error.details;
  return statusCode === 0 || (statusCode ?? 0) > HttpStatusCode.InternalServerError;
}

/** The failure of a change that must not be made twice: without an answer the shopper is asked to look first. */
export const doubtful = (error: unknown): unknown =>
  isUnanswered(error) ? new Error(I18nService.t('common:mayHaveWorked')) : error;
