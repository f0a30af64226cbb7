import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { ApiClientError, MESSAGE_FOR_LOG } from './ApiClientError';
import { ErrorForShopper } from './ErrorForShopper';

/** Matches codes such as "loyalty.missing.mobile.number" or "PAYMENT_REFUSED". */
const ERROR_CODE = /^[a-z]+([._][a-z\d]+)+$/i;

const FOR_LOG = 'Error: ';

/** An error's message. Those written for the log are marked, because shoppers get another text. */
export function messageOf(error: unknown): string {
  if (!(error instanceof Error)) return String(error ?? '');
  const { message } = error;
  // A single word is a code, such as those of a list that is gone.
  return error instanceof ErrorForShopper || !message.includes(' ') ? message : FOR_LOG + message;
}

/** The text that a shopper reads in place of an error message. Codes get their configured text, or the general one. */
export function messageForShopper(message: string): string {
  const configuredText = ConfigHelper.getApiErrorMessagesByError(message);
  if (configuredText) return configuredText;
  if (message === MESSAGE_FOR_LOG) return I18nService.t('checkOut:oops');
  return ERROR_CODE.test(message) || message.startsWith(FOR_LOG)
    ? I18nService.t('common:genericError')
    : message;
}

/** The reason why a shopper's request failed. */
export const reasonForShopper = (error: unknown): string =>
  messageForShopper(error instanceof ErrorForShopper ? error.message : '') ||
  I18nService.t('common:genericError');

/** The reason in the back end's answer, a code or a text; empty without an answer. */
export function backEndReason(error: unknown): string {
  if (!(error instanceof ApiClientError)) return '';
  const { original, errors = [] } = error.details;
  return (original as { title?: string } | undefined)?.title || errors[0]?.message || '';
}
