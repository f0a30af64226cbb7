import { ApiClientError } from '@/api/ApiClientError';
import { backEndReason } from '@/api/messageForShopper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';

interface ConfigError {
  errorCode?: string;
  errorMessage?: string;
}

export interface Refusal {
  type?: string;
  title?: string;
  dependentItemConfigErrors?: unknown;
  globalConfigErrors?: ConfigError[];
  globalErrors?: { code?: string }[];
}

/** Errors that share the Arabic text of another one. */
const CODE_WITH_SAME_TEXT: Partial<Record<string, string>> = {
  'sku.limit.exceeded': 'product.threshold.error.msg',
};

const translateErrorCode = (code: string | undefined): string =>
  code ? ConfigHelper.getApiErrorMessagesByError(code) || translateErrorCode(CODE_WITH_SAME_TEXT[code]) : '';

export const describeProblem = ([error]: readonly ConfigError[] = []): string =>
  translateErrorCode(error?.errorCode) || error?.errorMessage || '';

export function describeRefusal(error: unknown, fallbackText: TextKey): string {
  const { dependentItemConfigErrors, globalConfigErrors, globalErrors } = ((error as Partial<ApiClientError>)
    ?.details?.original ?? {}) as Refusal;
  const [configError] = [globalConfigErrors ?? []].flat();
  const text =
    translateErrorCode(globalErrors?.[0]?.code) ||
    translateErrorCode(configError?.errorCode) ||
    (dependentItemConfigErrors ? I18nService.t('checkOut:dependantCartError') : configError?.errorMessage) ||
    translateErrorCode(backEndReason(error));
  if (text) return text;
  // Errors of requests that were never sent carry the app's own text.
  const isOwn = error instanceof ApiClientError && error.details.statusCode === undefined;
  return (isOwn && error.message) || I18nService.t(fallbackText);
}
