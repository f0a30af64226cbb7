import { ApiClientError } from '@/api/ApiClientError';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';

interface ConfigError {
  errorCode?: string;
  errorMessage?: string;
}

interface Refusal {
  /** Why a code is not taken. */
  title?: string;
  dependentItemConfigErrors?: unknown;
  globalConfigErrors?: ConfigError[];
  globalErrors?: { code?: string }[];
}

/** One reason has no Arabic text of its own. */
const SAME_REASON: Partial<Record<string, string>> = { 'sku.limit.exceeded': 'product.threshold.error.msg' };

const textOf = (code: string | undefined): string =>
  code ? ConfigHelper.getApiErrorMessagesByError(code) || textOf(SAME_REASON[code]) : '';

/** What is wrong with a line that lies in the basket already; empty when nothing is. */
export const problemOf = ([error]: readonly ConfigError[] = []): string =>
  textOf(error?.errorCode) || error?.errorMessage || '';

/** Why the basket did not take something, in the shopper's words. */
export function getAddtoBasketError(
  error: unknown,
  unknownReason: TextKey = 'discovery:failedToAddCart',
): string {
  const { title, dependentItemConfigErrors, globalConfigErrors, globalErrors } = ((
    error as Partial<ApiClientError>
  )?.response?.data ?? {}) as Refusal;
  const [configError] = globalConfigErrors ?? [];
  const text =
    textOf(globalErrors?.[0]?.code) ||
    textOf(configError?.errorCode) ||
    (dependentItemConfigErrors ? I18nService.t('checkOut:dependantCartError') : configError?.errorMessage) ||
    textOf(title);
  if (text) return text;
  // What never reached the back end was refused in the app's own words.
  const isOwn = error instanceof ApiClientError && error.details.statusCode === undefined;
  return (isOwn && error.message) || I18nService.t(unknownReason);
}
