import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { isHybris } from '@/root';
import { ApiClientError } from './ApiClientError';
import { DEFAULT_ERROR_MESSAGE } from './HttpConstants';

/** Matches codes such as "loyalty.missing.mobile.number" or "PAYMENT_REFUSED". */
const ERROR_CODE = /^[a-z]+([._][a-z\d]+)+$/i;

/**
 * The text that a shopper reads in place of an error message. Error codes get their configured text, or the general
 * one; in the Broadleaf root the API client's own message is meant for the log.
 */
export function shownError(message: string): string {
  const configured = ConfigHelper.getApiErrorMessagesByError(message);
  if (configured) return configured;
  if (!isHybris && message === DEFAULT_ERROR_MESSAGE) return I18nService.t('checkOut:oops');
  return ERROR_CODE.test(message) ? I18nService.t('common:genericError') : message;
}

/** The reason why a shopper's request failed. */
export const shownReason = (error: unknown): string =>
  shownError(error instanceof Error ? error.message : '') || I18nService.t('common:genericError');

/** The reason in the back end's answer, a code or a text; empty without an answer. */
export function answeredReason(error: unknown): string {
  if (!(error instanceof ApiClientError)) return '';
  const { original, errors = [] } = error.details;
  return (original as { title?: string } | undefined)?.title || errors[0]?.message || '';
}
