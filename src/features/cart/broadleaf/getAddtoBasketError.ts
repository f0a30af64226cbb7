import { ApiClientError } from '@/api/ApiClientError';
import { isOffline } from '@/api/isOffline';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';

interface Refusal {
  dependentItemConfigErrors?: unknown;
  globalConfigErrors?: { errorCode?: string; errorMessage?: string }[];
  globalErrors?: { code?: string }[];
}

/** One reason has no Arabic text of its own. */
const SAME_REASON: Partial<Record<string, string>> = { 'sku.limit.exceeded': 'product.threshold.error.msg' };

const textOf = (code: string | undefined): string =>
  code ? ConfigHelper.getApiErrorMessagesByError(code) || textOf(SAME_REASON[code]) : '';

/** Why the basket did not take something, in the shopper's words. */
export function getAddtoBasketError(
  error: unknown,
  unknownReason: TextKey = 'discovery:failedToAddCart',
): string {
  const { dependentItemConfigErrors, globalConfigErrors, globalErrors } = ((error as Partial<ApiClientError>)
    ?.response?.data ?? {}) as Refusal;
  const [configError] = globalConfigErrors ?? [];
  const text =
    textOf(globalErrors?.[0]?.code) ||
    textOf(configError?.errorCode) ||
    (dependentItemConfigErrors ? I18nService.t('checkOut:dependantCartError') : configError?.errorMessage);
  if (text) return text;
  // The client has words for a phone without a connection.
  if (error instanceof ApiClientError && isOffline()) return error.message;
  return I18nService.t(unknownReason);
}
